import {StyleSheet, View} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import type {Size} from '@/platform/geometry'
import {useHasSettled} from '@/platform/useHasSettled'
import {SwipeUpCoachmark, useCoachmarkCompleted, useScreenReaderOn} from '@/ui/coachmarks'

type SwipeUpHintProps = {
  /** Of the media that it lies on. */
  size: Size
  contentBob: SharedValue<number>
}

/** Shows new users once how to get to the similar elements; whoever has scrolled there knows. */
export function SwipeUpHint({size, contentBob}: SwipeUpHintProps) {
  const isCompleted = useCoachmarkCompleted('swipeUpForSimilar')
  const isScreenReaderOn = useScreenReaderOn()
  const hasSettled = useHasSettled()
  if (isCompleted || isScreenReaderOn || !hasSettled) return null

  return (
    <View style={styles.place}>
      <View style={[styles.media, size]}>
        <SwipeUpCoachmark contentBob={contentBob} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  media: {overflow: 'hidden', borderRadius: 20},
})
