import {useEffect} from 'react'
import {
  cancelAnimation,
  Easing,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import {useSheetStore} from '@/ui/sheets'

const ROUNDS = 10

/** Runs from 0 to `duration` ms ten times over while `isRunning`; stands at 0 otherwise. */
export function useRounds(isRunning: boolean, duration: number) {
  const moment = useSharedValue(0)
  // Below a sheet nobody wants to be taught.
  const hasSheetAbove = useSheetStore(({openSheetCount}) => openSheetCount > 0)

  useEffect(() => {
    if (!isRunning) return
    const round = (ms: number) => withTiming(duration, {duration: ms, easing: Easing.linear})
    if (hasSheetAbove) {
      moment.set(round(duration - moment.get()))
    } else {
      moment.set(0)
      moment.set(withRepeat(round(duration), ROUNDS))
    }
  }, [isRunning, hasSheetAbove, duration, moment])

  useEffect(() => {
    if (!isRunning) return
    return () => {
      cancelAnimation(moment)
      moment.set(0)
    }
  }, [isRunning, moment])

  return moment
}
