import {useSharedValue, withDelay, withTiming} from 'react-native-reanimated'
import {HERO_NAME_CENTER_FROM_BOTTOM_ESTIMATE, HERO_NAME_ROW_HEIGHT} from '@/ui/cover'

const GLIDE_MS = 300

/**
 * The name of a profile has one place on the hero and on its way there. It glides out of the way of
 * the rows below it as soon as these have loaded, and then they show.
 */
export function useHeroRows(heroHeight: number) {
  const nameCenter = useSharedValue(heroHeight - HERO_NAME_CENTER_FROM_BOTTOM_ESTIMATE)
  const rowsOpacity = useSharedValue(0)

  function followRows(top: number) {
    nameCenter.set(withTiming(top + HERO_NAME_ROW_HEIGHT / 2, {duration: GLIDE_MS}))
    if (rowsOpacity.get() === 0)
      rowsOpacity.set(withDelay(GLIDE_MS / 2, withTiming(1, {duration: GLIDE_MS / 2})))
  }
  return {nameCenter, rowsOpacity, followRows}
}
