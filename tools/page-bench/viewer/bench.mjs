// Pages through 1,500 elements on a phone four times slower than this machine, beside the home
// screen's pager and a plain list with the same pages.
//
//   npm run bench:viewer                   five rounds of each, taking turns
//   npm run bench:viewer -- 9 --no-build   nine rounds of what was built before
import {comparePages, throttle, withMainThreadTime} from '../comparePages.mjs'

const SWIPES = 8
const SWIPE_MS = 600

await comparePages({
  bench: 'viewer',
  pages: ['track', 'list', 'pager'],
  title: `${SWIPES} swipes`,
  measure,
})

async function measure({page, devtools, address}) {
  await throttle(devtools)
  await page.goto(address)
  await page.waitForSelector('img')
  const opened = await page.evaluate(() => performance.measure('', 'opening').duration)
  await page.waitForTimeout(1_500)

  const figures = await withMainThreadTime(devtools, async () => {
    const counting = page.evaluate(duration => countFrames(duration), SWIPES * SWIPE_MS)
    for (let swipe = 0; swipe < SWIPES; swipe++) {
      const start = Date.now()
      await swipeLeft(devtools)
      await page.waitForTimeout(Math.max(SWIPE_MS - (Date.now() - start), 0))
    }
    return counting
  })
  const views = await page.evaluate(() => document.querySelectorAll('*').length)
  return {'first frame, ms': opened, ...figures, 'page elements': views}
}

/** Below the pictures, so that it always leads to another element. */
async function swipeLeft(devtools) {
  const touch = (type, x) =>
    devtools.send('Input.dispatchTouchEvent', {type, touchPoints: x ? [{x, y: 80}] : []})
  await touch('touchStart', 330)
  for (let x = 310; x > 130; x -= 20) {
    await touch('touchMove', x)
    await new Promise(resolve => setTimeout(resolve, 12))
  }
  await touch('touchEnd')
}
