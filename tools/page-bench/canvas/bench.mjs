// Pans, flings and pinches a world of 10,000 elements, on a phone four times slower than this
// machine, and beside it the same world drawn the plain way.
//
//   npm run bench:canvas                   five rounds of each, taking turns
//   npm run bench:canvas -- 9 --no-build   nine rounds of what was built before
import {comparePages, heapSize, throttle, withMainThreadTime} from '../comparePages.mjs'
import {touchAround} from './touches.mjs'
import {watchFrames} from './watchFrames.mjs'

await comparePages({
  bench: 'canvas',
  pages: ['ours', 'plain'],
  title: 'Wandering for 10 s',
  measure,
})

async function measure({page, devtools, address}) {
  await page.goto(address)
  await page.waitForTimeout(3_000)
  await throttle(devtools)

  await touchAround(devtools, 3_000)
  const heapBefore = await heapSize(devtools)
  const figures = await withMainThreadTime(devtools, async () => {
    const watching = page.evaluate(watchFrames, 10_000)
    await touchAround(devtools, 10_000)
    return watching
  })
  await throttle(devtools, 1)
  await page.waitForTimeout(500)
  return {...figures, 'heap growth, MB': ((await heapSize(devtools)) - heapBefore) / 1e6}
}
