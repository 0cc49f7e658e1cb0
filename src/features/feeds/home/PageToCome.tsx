import {useState} from 'react'
import {useWindowDimensions} from 'react-native'
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {MasonrySkeleton} from '@/ui/feed'

type PageToComeProps = {
  index: number
  pagerOffset: SharedValue<number>
  headerHeight: number
  /** The page itself is being drawn. */
  isDue: boolean
}

/** Costs nothing until a finger or a tap brings the page into view, then as little as it can. */
export function PageToCome({index, pagerOffset, headerHeight, isDue}: PageToComeProps) {
  const {width} = useWindowDimensions()
  const [isInView, setInView] = useState(false)

  useAnimatedReaction(
    () => Math.abs(pagerOffset.get() / width - index) < 1,
    (isNowInView, before) => {
      if (isNowInView !== before) scheduleOnRN(setInView, isNowInView)
    },
  )
  return isDue || isInView ? <MasonrySkeleton topInset={headerHeight} /> : null
}
