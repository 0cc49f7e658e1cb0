import {execFileSync} from 'node:child_process'
import {cpSync} from 'node:fs'
import {fileURLToPath} from 'node:url'
import {chromium as browserType} from '@playwright/test'
import {chromium} from '../../scripts/browser.mjs'
import {serve} from '../../scripts/serve.mjs'
import {provideCountFrames} from './countFrames.mjs'

const here = fileURLToPath(new URL('.', import.meta.url))
const root = fileURLToPath(new URL('../..', import.meta.url))
const output = `${root}/dist-bench`

/** Measures several rounds of each page, which take turns, and prints their medians. */
export async function comparePages({bench, pages, title, measure}) {
  const rounds = Number(process.argv.slice(2).find(argument => /^\d+$/.test(argument)) ?? 5)
  if (!process.argv.includes('--no-build')) build()

  const server = await serve(output)
  const browser = await browserType.launch(await chromium())
  const results = Object.fromEntries(pages.map(shown => [shown, []]))
  for (let round = 0; round < rounds; round++) {
    for (const shown of pages) {
      const context = await browser.newContext({
        viewport: {width: 400, height: 800},
        deviceScaleFactor: 2,
        hasTouch: true,
        isMobile: true,
      })
      await provideCountFrames(context)
      const page = await context.newPage()
      const devtools = await context.newCDPSession(page)
      const address = `http://127.0.0.1:${server.address().port}/?bench=${bench}&show=${shown}`
      results[shown].push(await measure({page, devtools, address}))
      await context.close()
    }
  }
  await browser.close()
  server.close()

  console.log(`${title}: medians of ${rounds} rounds, at 4x throttling`)
  console.table(
    Object.fromEntries(Object.entries(results).map(([shown, runs]) => [shown, medians(runs)])),
  )
  return results
}

/** Makes the page as slow as on a phone; a rate of 1 ends that. */
export async function throttle(devtools, rate = 4) {
  await devtools.send('Emulation.setCPUThrottlingRate', {rate})
}

/** Adds the seconds of the main thread's own time, which other programs do not lengthen. */
export async function withMainThreadTime(devtools, work) {
  await devtools.send('Performance.enable', {timeDomain: 'threadTicks'})
  const before = await mainThreadTime(devtools)
  const figures = await work()
  return {...figures, 'main thread, s': (await mainThreadTime(devtools)) - before}
}

/** In bytes, without what nobody holds any longer. */
export async function heapSize(devtools) {
  await devtools.send('HeapProfiler.collectGarbage')
  return (await devtools.send('Runtime.getHeapUsage')).usedSize
}

function build() {
  execFileSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', output], {
    cwd: here,
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  cpSync(`${root}/assets/images/mock`, `${output}/pictures`, {recursive: true})
}

async function mainThreadTime(devtools) {
  const {metrics} = await devtools.send('Performance.getMetrics')
  return metrics.find(({name}) => name === 'TaskDuration').value
}

function medians(runs) {
  return Object.fromEntries(
    Object.keys(runs[0]).map(figure => {
      const sorted = runs.map(run => run[figure]).toSorted((one, other) => one - other)
      return [figure, Number(sorted[Math.floor(sorted.length / 2)].toFixed(1))]
    }),
  )
}
