import {useState} from 'react'
import {useWindowDimensions} from 'react-native'
import {useAnimatedScrollHandler, useDerivedValue, useSharedValue} from 'react-native-reanimated'
import {collapseAt, getHeroHeight, HERO_CARD_INSET, stickyProgressAt} from '@/ui/cover'

/** How solid the bar over the hero is, while the list below it scrolls. */
export function useHeroBar(barHeight: number) {
  const {height} = useWindowDimensions()
  const [heroHeight, setHeroHeight] = useState(() => getHeroHeight(height))
  /** 0 where a list that failed has left the hero out. */
  const heroPresence = useSharedValue(1)
  const scrollY = useSharedValue(0)
  const followScroll = useAnimatedScrollHandler(event => scrollY.set(event.contentOffset.y))

  // The hero's bottom edge is then at that of the bar.
  const collapsedAt = HERO_CARD_INSET + heroHeight - barHeight
  const progress = useDerivedValue(() =>
    heroPresence.get() === 0
      ? 1
      : stickyProgressAt(collapseAt(scrollY.get(), collapsedAt), collapsedAt),
  )
  return {progress, followScroll, heroPresence, setHeroHeight}
}
