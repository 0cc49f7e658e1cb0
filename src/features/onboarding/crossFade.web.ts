import {flushSync} from 'react-dom'

/** For a change that swaps all screens: where it can, the browser fades between them. */
export async function crossFade(change: () => void) {
  const isMotionReduced = matchMedia('(prefers-reduced-motion: reduce)').matches
  if (isMotionReduced || !('startViewTransition' in document)) return change()
  await document.startViewTransition(() => flushSync(change)).updateCallbackDone
}
