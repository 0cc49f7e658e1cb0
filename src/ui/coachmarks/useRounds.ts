import {useEffect} from 'react'
import {
  cancelAnimation,
  Easing,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'

const ROUNDS = 10

/** Runs from 0 to `duration` ms ten times over while `isRunning`; stands at 0 otherwise. */
export function useRounds(isRunning: boolean, duration: number) {
  const moment = useSharedValue(0)

  useEffect(() => {
    if (!isRunning) return
    moment.set(withRepeat(withTiming(duration, {duration, easing: Easing.linear}), ROUNDS))
    return () => {
      cancelAnimation(moment)
      moment.set(0)
    }
  }, [isRunning, duration, moment])

  return moment
}
