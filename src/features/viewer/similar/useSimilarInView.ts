import {useState} from 'react'
import {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {completeCoachmark} from '@/ui/coachmarks'

/** By now a finger means to scroll, in points. */
const LEARNED_DISTANCE = 12

/** Whether the elements below fill more of the screen than the one above them. */
export function useSimilarInView(viewerHeight: number) {
  const [isSimilarInView, setInView] = useState(false)
  const scrollOffset = useSharedValue(0)
  const scrollHandler = useAnimatedScrollHandler(event => {
    scrollOffset.set(event.contentOffset.y)
  })

  useAnimatedReaction(
    () => scrollOffset.get() > viewerHeight / 2,
    (isInView, before) => {
      if (isInView !== (before ?? false)) scheduleOnRN(setInView, isInView)
    },
  )
  useAnimatedReaction(
    () => scrollOffset.get() >= LEARNED_DISTANCE,
    (hasLearned, before) => {
      if (hasLearned && !before) scheduleOnRN(completeCoachmark, 'swipeUpForSimilar')
    },
  )
  return {isSimilarInView, scrollOffset, scrollHandler}
}
