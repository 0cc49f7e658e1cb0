import {makeMutable, type SharedValue} from 'react-native-reanimated'
import {mixHex, REFLECTION_FALLBACK} from './reflectionColors'

export const REFLECTION_TOP_ALPHA = 0.25
export const REFLECTION_DISSOLVE_DURATION_MS = 400

/** Where a page tells in which colour its sellers shine, and how much of them is in view. */
export type ReflectionSlot = {
  color: SharedValue<string>
  visibility: SharedValue<number>
  /** The colour before, while one dissolves into the other. */
  dissolveFrom: SharedValue<string>
  dissolveProgress: SharedValue<number>
}

export function createReflectionSlot(visibility = 1): ReflectionSlot {
  return {
    color: makeMutable(REFLECTION_FALLBACK),
    visibility: makeMutable(visibility),
    dissolveFrom: makeMutable(REFLECTION_FALLBACK),
    dissolveProgress: makeMutable(1),
  }
}

/** The colour that shows at the moment. */
export function getSlotColor({dissolveFrom, color, dissolveProgress}: ReflectionSlot): string {
  'worklet'
  return mixHex(dissolveFrom.get(), color.get(), dissolveProgress.get())
}
