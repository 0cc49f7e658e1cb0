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

/** Costs nothing until the pager moves towards it, then as little as it can. */
export function PageToCome({index, pagerOffset, headerHeight, isDue}: PageToComeProps) {
  const {width} = useWindowDimensions()
  const [isNear, setNear] = useState(false)

  useAnimatedReaction(
    () => {
      const distance = Math.abs(pagerOffset.get() / width - index)
      // Begun a page ahead, it is there before a quick finger. Next to a resting page it stays.
      return distance === 1 ? null : distance < 2
    },
    (isNearNow, before) => {
      if (isNearNow !== null && isNearNow !== before) scheduleOnRN(setNear, isNearNow)
    },
  )
  return isDue || isNear ? <MasonrySkeleton topInset={headerHeight} /> : null
}
