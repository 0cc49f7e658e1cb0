/** Runs inside the page. `onFrame` may look at the window as the frame before left it. */
async function countFrames(duration, onFrame = () => {}) {
  const FRAME = 1000 / 60
  const start = performance.now()
  let last = start
  let frames = 0
  let longest = 0
  while (last - start < duration) {
    const now = await new Promise(requestAnimationFrame)
    if (frames > 0) longest = Math.max(longest, now - last)
    frames++
    onFrame({frames, elapsed: now - start, sinceLast: now - last})
    last = now
  }
  return {
    'frames dropped, %': Math.max(0, 100 - (frames / (duration / FRAME)) * 100),
    'longest frame, ms': longest,
  }
}

/** Lets everything that runs inside the context's pages call `countFrames`. */
export async function provideCountFrames(context) {
  await context.addInitScript({content: `globalThis.countFrames = ${countFrames}`})
}
