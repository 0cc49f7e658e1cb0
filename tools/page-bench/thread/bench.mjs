// Flings through 10,000 messages on a phone four times slower than this machine, and sends one. Ours
// takes turns with React Native's own inverted list.
//
//   npm run bench:thread                   five rounds of each
//   npm run bench:thread -- 3 --no-build   three rounds of what was built before
import {comparePages, throttle, withMainThreadTime} from '../comparePages.mjs'
import {fling, send} from './inPage.mjs'

await comparePages({
  bench: 'thread',
  pages: ['ours', 'plain'],
  title: 'Three seconds of flinging, and a message sent',
  measure,
})

async function measure({page, devtools, address}) {
  await page.goto(address)
  await page.waitForTimeout(1_000)
  await throttle(devtools)

  const sent = await page.evaluate(send)
  await page.waitForTimeout(500)
  const flung = await withMainThreadTime(devtools, () => page.evaluate(fling, 3_000))
  return {...flung, ...sent}
}
