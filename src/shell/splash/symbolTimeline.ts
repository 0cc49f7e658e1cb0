import type {AnimationObject} from 'lottie-react-native'

export const LAUNCH_SYMBOL_SPEED = 1.25
const LAUNCH_CHECKPOINT_FRACTION = 0.4
const LAUNCH_SEGMENT_SLACK_MS = 500

type Frames = Pick<AnimationObject, 'fr' | 'op'>

/** The frame at which the app may take over. */
export function checkpointFrame({op}: Frames): number {
  return Math.round(op * LAUNCH_CHECKPOINT_FRACTION)
}

export function framesToMs(frames: number, {fr}: Frames): number {
  return (frames / fr / LAUNCH_SYMBOL_SPEED) * 1000
}

/** After this long, a segment that has not reported its end never will. */
export function segmentTimeout([from, to]: readonly [number, number], symbol: Frames): number {
  return framesToMs(to - from, symbol) + LAUNCH_SEGMENT_SLACK_MS
}
