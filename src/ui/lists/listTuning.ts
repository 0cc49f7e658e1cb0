import {useWindowDimensions} from 'react-native'

const DEFAULT_END_REACHED_THRESHOLD = 0.5
const MINIMUM_END_REACHED_THRESHOLD = 1
const DEFAULT_MINIMUM_DRAW_DISTANCE_VIEWPORTS = 1

/** Lists keep their offset when items are added above, instead of the content in view. */
export const MVCP_DISABLED = {disabled: true} as const

/** In visible lengths. Masonry grids load early, as their columns end at different heights. */
export function resolveEndReachedThreshold(
  threshold = DEFAULT_END_REACHED_THRESHOLD,
  isMasonry = false,
): number {
  return isMasonry ? Math.max(threshold, MINIMUM_END_REACHED_THRESHOLD) : threshold
}

type MasonryTuning = {
  drawDistance?: number
  minimumDrawDistanceViewports?: number
  removeClippedSubviews?: boolean
}

export function useMasonryListProps({
  drawDistance = 0,
  minimumDrawDistanceViewports = DEFAULT_MINIMUM_DRAW_DISTANCE_VIEWPORTS,
  removeClippedSubviews = true,
}: MasonryTuning = {}) {
  const {height} = useWindowDimensions()
  return {
    drawDistance: Math.max(drawDistance, height * minimumDrawDistanceViewports),
    removeClippedSubviews,
  }
}
