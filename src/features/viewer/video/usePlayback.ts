import {useState} from 'react'
import {Easing, makeMutable, withTiming} from 'react-native-reanimated'
import {scheduleOnUI} from 'react-native-worklets'

/** Where a video is. Lives on the UI thread; times are in seconds. */
export type Playback = ReturnType<typeof createPlayback>

function createPlayback() {
  return {
    /** From 0 to 1. */
    progress: makeMutable(0),
    /** 0 while it is unknown. */
    duration: makeMutable(0),
    lastTime: makeMutable(0),
    /** A finger moves the video, which lags behind. */
    isScrubbing: makeMutable(false),
  }
}

export function usePlayback() {
  const [playback] = useState(createPlayback)

  return {
    playback,
    onLoad: (duration: number) => playback.duration.set(finite(duration)),
    onProgress(time: number, duration: number) {
      scheduleOnUI(follow, playback, {time, duration: finite(duration)})
    },
  }
}

const finite = (duration: number) => (Number.isFinite(duration) ? Math.max(duration, 0) : 0)

/** Goes on smoothly, though the player tells its time only now and then. */
function follow(playback: Playback, now: {time: number; duration: number}) {
  'worklet'
  const {progress, duration, lastTime, isScrubbing} = playback
  if (isScrubbing.get()) return
  if (now.duration > 0) duration.set(now.duration)
  const ratio = duration.get() > 0 ? now.time / duration.get() : 0
  const passed = Math.min(Math.max(now.time - lastTime.get(), 0), 1)
  lastTime.set(now.time)
  // The loop begins anew.
  if (ratio < progress.get()) progress.set(ratio)
  else progress.set(withTiming(ratio, {duration: passed * 1000, easing: Easing.linear}))
}
