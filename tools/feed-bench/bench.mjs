// Scrolls 5,000 tiles as fast as a strong thumb, on a phone four times slower than this machine,
// and beside them the list library's own example with bare pictures.
//
//   npm run bench:feed                   five rounds of each, taking turns
//   npm run bench:feed -- 9 --no-build   nine rounds of what was built before
import {execFileSync} from 'node:child_process'
import {cpSync} from 'node:fs'
import {fileURLToPath} from 'node:url'
import {chromium as browserType} from '@playwright/test'
import {chromium} from '../../scripts/browser.mjs'
import {serve} from '../../scripts/serve.mjs'
import {scrollFast} from './scrollFast.mjs'

const here = fileURLToPath(new URL('.', import.meta.url))
const root = fileURLToPath(new URL('../..', import.meta.url))
const output = `${root}/dist-bench`
const rounds = Number(process.argv.slice(2).find(argument => /^\d+$/.test(argument)) ?? 5)

if (!process.argv.includes('--no-build')) {
  execFileSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', output], {
    cwd: here,
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  cpSync(`${root}/assets/images/mock`, `${output}/pictures`, {recursive: true})
}

const server = await serve(output)
const origin = `http://127.0.0.1:${server.address().port}`
const browser = await browserType.launch(await chromium())
const results = {tiles: [], plain: []}
for (let round = 0; round < rounds; round++) {
  for (const page of Object.keys(results)) results[page].push(await measure(page))
}
await browser.close()
server.close()

console.log(`Medians of ${rounds} rounds, 10 s each, at 4x throttling`)
console.table(
  Object.fromEntries(Object.entries(results).map(([page, runs]) => [page, medians(runs)])),
)
const wins = results.tiles.filter(
  (run, round) => run['frames dropped, %'] < results.plain[round]['frames dropped, %'],
)
console.log(`Our tiles dropped fewer frames in ${wins.length} of ${rounds} rounds.`)

async function measure(bench) {
  const context = await browser.newContext({
    viewport: {width: 400, height: 800},
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
  })
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  await page.goto(`${origin}/?bench=${bench}`)
  await page.waitForSelector('img')
  await page.waitForTimeout(500)
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: 4})

  await page.evaluate(scrollFast, 1_000)
  const heapBefore = await heapSize(devtools)
  await devtools.send('Performance.enable', {timeDomain: 'threadTicks'})
  const workBefore = await mainThreadWork(devtools)
  const figures = await page.evaluate(scrollFast, 10_000)
  const work = (await mainThreadWork(devtools)) - workBefore
  await devtools.send('Emulation.setCPUThrottlingRate', {rate: 1})
  const heapAfter = await heapSize(devtools)

  await context.close()
  return {...figures, 'main thread, s': work, 'heap growth, MB': (heapAfter - heapBefore) / 1e6}
}

/** In seconds of its own time, which other programs on the machine do not lengthen. */
async function mainThreadWork(devtools) {
  const {metrics} = await devtools.send('Performance.getMetrics')
  return metrics.find(({name}) => name === 'TaskDuration').value
}

async function heapSize(devtools) {
  await devtools.send('HeapProfiler.collectGarbage')
  return (await devtools.send('Runtime.getHeapUsage')).usedSize
}

function medians(runs) {
  return Object.fromEntries(
    Object.keys(runs[0]).map(figure => {
      const sorted = runs.map(run => run[figure]).toSorted((one, other) => one - other)
      return [figure, Number(sorted[Math.floor(sorted.length / 2)].toFixed(1))]
    }),
  )
}
