import {useEffect} from 'react'
import {useTranslation} from 'react-i18next'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated'
import {useReducedMotion} from '@/platform/reducedMotion'
import {GesturePointer} from './GesturePointer'
import {Scrim} from './Scrim'
import {contentOffsetAt, fingerAt, SWIPE_ROUND_MS} from './swipeUpMotion'
import {useRounds} from './useRounds'

const POINTER_SIZE = 44

type SwipeUpCoachmarkProps = {
  /** The vertical offset of the content that this lies in: it rises with the finger. */
  contentBob: SharedValue<number>
}

export function SwipeUpCoachmark({contentBob}: SwipeUpCoachmarkProps) {
  const {t} = useTranslation()
  const isStill = useReducedMotion()
  const moment = useRounds(!isStill, SWIPE_ROUND_MS)

  useAnimatedReaction(
    () => contentOffsetAt(moment.get()),
    offset => contentBob.set(offset),
  )
  useEffect(() => () => contentBob.set(0), [contentBob])

  const pressed = useDerivedValue<number>(() =>
    !isStill && fingerAt(moment.get()).isPressed ? 1 : 0,
  )
  const pointerStyle = useAnimatedStyle(() => {
    if (isStill) return {opacity: 1, transform: []}
    const {opacity, x, y, rotation} = fingerAt(moment.get())
    return {
      opacity,
      transform: [
        {translateX: x},
        // The finger keeps its path although the content carries it.
        {translateY: y - contentBob.get()},
        {rotate: `${rotation}deg`},
      ],
    }
  })

  return (
    <Scrim
      pointer={
        <Animated.View style={pointerStyle}>
          <GesturePointer progress={pressed} size={POINTER_SIZE} />
        </Animated.View>
      }
      label={t('coachmarks.swipeUpForSimilar')}
      labelLines={3}
      maxWidth="92%"
    />
  )
}
