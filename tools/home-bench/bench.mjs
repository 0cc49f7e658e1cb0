// The home screen on a phone four times slower than this machine, beside the least that the same
// bundle can show: how soon the saved feed has a picture, how it scrolls, how channels switch, and
// how soon a picture opens.
//
//   npm run bench:home                   five rounds of each, taking turns
//   npm run bench:home -- 9 --no-build   nine rounds of what was built before
import {execFileSync} from 'node:child_process'
import {fileURLToPath} from 'node:url'
import {chromium as browserType} from '@playwright/test'
import {chromium} from '../../scripts/browser.mjs'
import {serve} from '../../scripts/serve.mjs'
import {provideCountFrames} from '../page-bench/countFrames.mjs'
import {scrollFast} from '../page-bench/feed/scrollFast.mjs'
import {noteFirstPicture, timeChannelSwitch, timeOpening} from './inPage.mjs'

const here = fileURLToPath(new URL('.', import.meta.url))
const root = fileURLToPath(new URL('../..', import.meta.url))
const output = `${root}/dist-bench-home`
const rounds = Number(process.argv.slice(2).find(argument => /^\d+$/.test(argument)) ?? 5)
const ELEMENTS = 5_000
const PAGE = 40
/** None next to the one before, whose page would be there already. */
const CHANNELS = ['Photography', 'Outfits', 'Film & TV', 'Outdoors', 'For You']

if (!process.argv.includes('--no-build')) {
  execFileSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', output], {
    cwd: here,
    stdio: ['ignore', 'ignore', 'inherit'],
  })
}

const server = await serve(output)
const origin = `http://127.0.0.1:${server.address().port}`
const browser = await browserType.launch(await chromium())
const context = await browser.newContext({
  viewport: {width: 400, height: 800},
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
})
await context.addInitScript(() => {
  const user = {id: 'u-me', username: 'wren', fullName: 'Wren', avatar: null}
  localStorage.setItem('vellix-session\\user', JSON.stringify(user))
  localStorage.setItem('preferences\\preferredLanguage', 'en')
})
await context.addInitScript(noteFirstPicture)
await provideCountFrames(context)

await measureStart()
await measureChannels()
await measureOpening()
if (!process.argv.includes('--quick')) await measureScrolling()
await browser.close()
server.close()

async function measureStart() {
  // The first visit leaves a feed behind, and a warm cache for both.
  const page = await openThrottled('/')
  await page.waitForTimeout(8_000)
  await page.close()

  const runs = {home: [], picture: []}
  const splash = []
  for (let round = 0; round < rounds; round++) {
    for (const shown of Object.keys(runs)) {
      const visit = await openThrottled(`/?show=${shown}`)
      await visit.waitForFunction(() => globalThis.firstPictureAt !== undefined)
      runs[shown].push(await visit.evaluate(() => globalThis.firstPictureAt))
      if (shown === 'home') {
        await visit.waitForFunction(() => globalThis.splashLeftAt !== undefined)
        splash.push(await visit.evaluate(() => globalThis.splashLeftAt))
      }
      await visit.close()
    }
  }
  const ratios = runs.home.map((time, round) => time / runs.picture[round])
  console.log(
    `First picture of a saved feed: ${median(runs.home)} ms after navigation (wanted: before the splash leaves, at ${median(splash)} ms)`,
  )
  console.log(
    `One bare picture, which needs next to none of the app's modules: ${median(runs.picture)} ms; ratio: ${median(ratios, 2)}`,
  )
}

async function measureChannels() {
  const page = await openThrottled('/')
  await page.waitForFunction(() => globalThis.splashLeftAt !== undefined)
  await page.waitForTimeout(3_000)
  const times = {new: [], seen: []}
  const seen = new Set(['For You'])
  for (const name of [...CHANNELS, ...CHANNELS]) {
    const tab = page.getByRole('button', {name, exact: true})
    await tab.scrollIntoViewIfNeeded()
    await page.waitForTimeout(500)
    const {x, y} = await tab.boundingBox()
    const time = page.evaluate(timeChannelSwitch)
    await press(page, {x: x + 20, y: y + 10})
    times[seen.has(name) ? 'seen' : 'new'].push(await time)
    seen.add(name)
    await page.waitForTimeout(2_000)
  }
  console.log(
    `From the finger's lift to a frame with the new channel: ${median(times.new)} ms at first, ${median(times.seen)} ms later`,
  )
  await page.close()
}

async function measureOpening() {
  const page = await openThrottled('/')
  await page.waitForFunction(() => globalThis.splashLeftAt !== undefined)
  await page.waitForTimeout(3_000)
  const times = []
  for (let round = 0; round < 2 * rounds; round++) {
    const tile = page.getByTestId('element-grid').first().getByRole('button').nth(round)
    await tile.evaluate(element => element.scrollIntoView({block: 'center'}))
    await page.waitForTimeout(1_000)
    const {x, y, width, height} = await tile.boundingBox()
    const time = page.evaluate(timeOpening)
    await press(page, {x: x + width / 2, y: y + height / 2})
    times.push(await time)
    await page.waitForTimeout(2_000)
    await page.getByRole('button', {name: 'Back'}).tap()
    await page.waitForTimeout(1_000)
  }
  const [first, ...others] = times
  console.log(
    `From the finger's lift to a frame with the viewer's picture: ${median([first])} ms at first, ${median(others)} ms later (wanted: under 100)`,
  )
  await page.close()
}

/** As long as a finger does, so that its lift finds the app at rest. */
async function press(page, point) {
  const touches = await context.newCDPSession(page)
  await touches.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [point]})
  await page.waitForTimeout(100)
  await touches.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
}

async function measureScrolling() {
  const home = await openThrottled('/', 1)
  await home.waitForFunction(() => globalThis.splashLeftAt !== undefined)
  const grid = home.getByTestId('element-grid').first()
  for (let count = 24; count < ELEMENTS; count += PAGE) {
    const height = await grid.evaluate(element => {
      element.scrollTop = element.scrollHeight
      return element.scrollHeight
    })
    await home.waitForFunction(
      before => document.querySelector('[data-testid=element-grid]').scrollHeight > before,
      height,
    )
  }
  const bare = await openThrottled('/?show=grid', 1)
  await bare.waitForSelector('img')

  const runs = {home: [], bare: []}
  for (let round = 0; round < rounds; round++) {
    for (const [name, page] of [
      ['home', home],
      ['bare', bare],
    ]) {
      await page.bringToFront()
      await page
        .getByTestId('element-grid')
        .first()
        .evaluate(element => element.scrollTo(0, 0))
      await page.waitForTimeout(500)
      await throttle(page, 4)
      await page.evaluate(scrollFast, 1_000)
      runs[name].push(await page.evaluate(scrollFast, 10_000))
      await throttle(page, 1)
    }
  }
  console.log(`Scrolling For You with ${ELEMENTS} elements, and the bare grid with as many`)
  const figures = Object.keys(runs.home[0])
  console.table(
    Object.fromEntries(
      Object.entries(runs).map(([name, results]) => [
        name,
        Object.fromEntries(
          figures.map(figure => [
            figure,
            median(
              results.map(run => run[figure]),
              1,
            ),
          ]),
        ),
      ]),
    ),
  )
  const shown = run => 100 - run['frames dropped, %']
  const ratios = runs.home.map((run, round) => shown(run) / shown(runs.bare[round]))
  console.log(
    `Frames shown, by those of the bare grid: ${median(ratios, 2)} (wanted: at least 0.9)`,
  )
}

async function openThrottled(address, rate = 4) {
  const page = await context.newPage()
  await throttle(page, rate)
  await page.goto(origin + address)
  return page
}

async function throttle(page, rate) {
  const devtools = await context.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', {rate})
}

function median(values, digits = 0) {
  const sorted = values.toSorted((one, other) => one - other)
  return Number(sorted[Math.floor(sorted.length / 2)].toFixed(digits))
}
