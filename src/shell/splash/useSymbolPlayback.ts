import type {AnimationObject} from 'lottie-react-native'
import {useEffect, useRef, useState} from 'react'
import type {AnimationHandle} from '@/ui/vector-animation'
import {checkpointFrame, segmentTimeout} from './symbolTimeline'

const LAUNCH_CHECKPOINT_PAUSE_MS = 100

type Phase = 'checkpoint' | 'pause' | 'tail' | 'fallback'

/**
 * Plays the symbol up to its checkpoint, pauses, and goes on to its end. From the pause on the
 * splash may leave; an animation that fails or stalls never holds it.
 */
export function useSymbolPlayback(symbol: AnimationObject, isPlaying: boolean) {
  const animation = useRef<AnimationHandle>(null)
  const [phase, setPhase] = useState<Phase>('checkpoint')
  const [isLoaded, setLoaded] = useState(false)
  const [mayLeave, setMayLeave] = useState(false)

  useEffect(() => {
    if (!isPlaying || phase === 'fallback') return

    function enter(next: Phase) {
      setMayLeave(true)
      setPhase(next)
    }
    if (phase === 'pause') {
      const pause = setTimeout(() => enter('tail'), LAUNCH_CHECKPOINT_PAUSE_MS)
      return () => clearTimeout(pause)
    }

    const middle = checkpointFrame(symbol)
    const segment = phase === 'checkpoint' ? ([0, middle] as const) : ([middle, symbol.op] as const)
    if (isLoaded) animation.current?.play(...segment)
    const watchdog = setTimeout(() => enter('fallback'), segmentTimeout(segment, symbol))
    return () => clearTimeout(watchdog)
  }, [symbol, isPlaying, phase, isLoaded])

  return {
    mayLeave,
    isLoaded,
    pause: () => animation.current?.pause(),
    viewProps: {
      ref: animation,
      // Waits for a slow start in an endless loop.
      loop: phase === 'fallback',
      autoPlay: phase === 'fallback',
      onLoaded: () => setLoaded(true),
      onFinished() {
        if (phase === 'checkpoint') setPhase('pause')
        if (phase === 'tail') setMayLeave(true)
      },
      onFailed() {
        setMayLeave(true)
        setPhase('fallback')
      },
    },
  }
}
