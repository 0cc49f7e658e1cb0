// Scrolls 5,000 tiles as fast as a strong thumb, on a phone four times slower than this machine,
// and beside them the list library's own example with bare pictures.
//
//   npm run bench:feed                   five rounds of each, taking turns
//   npm run bench:feed -- 9 --no-build   nine rounds of what was built before
import {comparePages, heapSize, throttle, withMainThreadTime} from '../comparePages.mjs'
import {scrollFast} from './scrollFast.mjs'

const {tiles, plain} = await comparePages({
  bench: 'feed',
  pages: ['tiles', 'plain'],
  title: 'Scrolling for 10 s',
  measure,
})
const wins = tiles.filter(
  (run, round) => run['frames dropped, %'] < plain[round]['frames dropped, %'],
)
console.log(`Our tiles dropped fewer frames in ${wins.length} of ${tiles.length} rounds.`)

async function measure({page, devtools, address}) {
  await page.goto(address)
  await page.waitForSelector('img')
  await page.waitForTimeout(500)
  await throttle(devtools)

  await page.evaluate(scrollFast, 1_000)
  const heapBefore = await heapSize(devtools)
  const figures = await withMainThreadTime(devtools, () => page.evaluate(scrollFast, 10_000))
  await throttle(devtools, 1)
  return {...figures, 'heap growth, MB': ((await heapSize(devtools)) - heapBefore) / 1e6}
}
