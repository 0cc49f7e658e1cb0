import {expect, type Locator, type Page, test} from '@playwright/test'
import {button, drag, openHome, tab} from './phone'

/** The grids of all channels lie side by side. */
const forYou = (page: Page) => page.getByTestId('element-grid').first()
const scrollTop = (grid: Locator) => grid.evaluate(element => element.scrollTop)

/** The pictures that show, from the top down. */
const picturesInView = (grid: Locator) =>
  grid.locator('img').evaluateAll(images =>
    images
      .map(image => ({
        address: image.getAttribute('src'),
        ...image.getBoundingClientRect().toJSON(),
      }))
      .filter(({top, bottom}) => bottom > 0 && top < innerHeight)
      .toSorted((one, other) => one.top - other.top || one.left - other.left)
      .map(({address}) => address),
  )
const firstPicture = async (grid: Locator) => (await picturesInView(grid))[0]

/** Scrolls on until the feed has grown by one page, with pictures all the way. */
async function readOnePage(page: Page) {
  const grid = forYou(page)
  const height = await grid.evaluate(element => element.scrollHeight)
  await expect(async () => {
    await grid.evaluate(element => element.scrollBy(0, element.clientHeight * 4))
    expect(await grid.evaluate(element => element.scrollHeight)).toBeGreaterThan(height)
  }).toPass()
  await expect.poll(async () => (await picturesInView(grid)).length).toBeGreaterThan(2)
}

test('the feed goes on for ten pages, refreshes, and is fresh after eleven minutes away', async ({
  page,
}) => {
  await page.clock.install()
  await openHome(page)
  const grid = forYou(page)
  for (let pages = 1; pages < 10; pages++) await readOnePage(page)

  const homeTab = page.getByRole('tab', {name: 'Home'})
  await homeTab.tap()
  await expect.poll(() => scrollTop(grid)).toBe(0)

  await expect.poll(() => firstPicture(grid)).toBeTruthy()
  const oldPicture = await firstPicture(grid)
  await drag(page, {x: 200, y: 200}, {y: 300})
  await expect.poll(() => firstPicture(grid)).not.toBe(oldPicture)

  await readOnePage(page)
  await page.getByRole('tab', {name: 'Chat'}).tap()
  await page.clock.fastForward('11:00')
  // It may go within less time than the test looks away.
  const skeleton = page.waitForFunction(() =>
    document.querySelector('[data-testid="masonry-skeleton"]')?.checkVisibility(),
  )
  await homeTab.tap()
  await skeleton
  await expect.poll(() => firstPicture(grid)).toBe(oldPicture)
  expect(await scrollTop(grid)).toBe(0)
})

test('a mouse opens the picture that it clicks, not the one that it pulls', async ({page}) => {
  await openHome(page)
  const save = page.getByRole('button', {name: 'Save', exact: true})
  await page.mouse.move(300, 500)
  await page.mouse.down()
  await page.mouse.move(300, 350, {steps: 10})
  await page.mouse.up()
  await page.waitForTimeout(500)
  await expect(save).toBeHidden()

  await page.mouse.click(300, 350)
  await expect(save).toBeVisible()
})

test('the header leaves with the thumb and returns with it', async ({page}) => {
  await openHome(page)
  const title = page.getByRole('heading', {name: 'TAVIK'})
  await drag(page, {x: 200, y: 600}, {y: -300})
  await expect(title).not.toBeInViewport()
  await drag(page, {x: 200, y: 300}, {y: 150})
  await expect(title).toBeInViewport({ratio: 1})
})

test('whoever flicks through the channels sees no empty page', async ({page}) => {
  await openHome(page)
  const longestBlank = page.evaluate(async () => {
    let longest = 0
    let blank = 0
    for (let frame = 0; frame < 120; frame++) {
      const pages = document.querySelectorAll(
        '[data-testid=element-grid], [data-testid=masonry-skeleton]',
      )
      const edge = innerWidth - 10
      const isFilled = [...pages].some(page => {
        const {left, right} = page.getBoundingClientRect()
        return left <= edge && edge <= right
      })
      blank = isFilled ? 0 : blank + 1
      longest = Math.max(longest, blank)
      await new Promise(requestAnimationFrame)
    }
    return longest
  })
  for (let swipe = 0; swipe < 4; swipe++) await drag(page, {x: 360, y: 400}, {x: -300})
  expect(await longestBlank).toBeLessThan(5)
})

test('a channel is taken off, put back, moved and opened on the pin board', async ({page}) => {
  await openHome(page)
  const panel = page.getByRole('dialog', {name: 'Channels'})
  const cell = (name: string) => panel.getByRole('button', {name, exact: true})

  await page.getByRole('button', {name: 'Channels'}).tap()
  await cell('Edit').tap()
  await cell('Outfits').tap()
  await expect(panel.getByText('More channels')).toBeVisible()
  // The cells glide to their new places.
  await expect.poll(async () => (await cell('Film & TV').boundingBox())!.x).toBe(16)
  const place = await cell('Film & TV').boundingBox()
  await drag(page, {x: place!.x + 20, y: place!.y + 20}, {x: 0, y: -110}, {holdMs: 400})
  await cell('Done').tap()
  await cell('Film & TV').tap()
  await expect(panel).toBeHidden()

  const bar = page.getByRole('button', {name: 'For You', exact: true}).locator('..')
  await expect(bar.getByRole('button', {name: 'Film & TV'})).toBeInViewport()
  const channels = 'For You, Following, Film & TV, Outdoors, Campus life, Art, Photography'
  await expect(bar.getByRole('button')).toHaveText(channels.split(', '))

  const middleOf = async (part: Locator) => {
    const {x, width} = (await part.boundingBox())!
    return x + width / 2
  }
  const underline = bar.getByTestId('top-tab-underline')
  const chosen = bar.getByRole('button', {name: 'Film & TV'})
  await expect
    .poll(async () => Math.abs((await middleOf(underline)) - (await middleOf(chosen))))
    .toBeLessThan(2)

  // The one that is open already only closes the board, and opens no picture below it.
  await page.getByRole('button', {name: 'Channels'}).tap()
  await cell('Film & TV').tap()
  await expect(panel).toBeHidden()
  await expect(chosen).toBeVisible()
})

test('the header follows the feed that takes the place of a channel taken off', async ({page}) => {
  await openHome(page)
  await page.getByRole('button', {name: 'Outfits'}).tap()
  await page.getByRole('button', {name: 'Channels'}).tap()
  const panel = page.getByRole('dialog', {name: 'Channels'})
  await panel.getByRole('button', {name: 'Edit'}).tap()
  await panel.getByRole('button', {name: 'Outfits'}).tap()
  await page.keyboard.press('Escape')
  await expect(panel).toBeHidden()

  // The first drag may still meet the feed that leaves.
  await expect(async () => {
    await drag(page, {x: 200, y: 600}, {y: -300})
    const header = page.getByRole('heading', {name: 'TAVIK'})
    await expect(header).not.toBeInViewport({timeout: 1000})
  }).toPass()
})

test('the drawer closes by the back button and by a tap beside it, and leads to its pages', async ({
  page,
}) => {
  await openHome(page)
  const menu = page.getByRole('button', {name: 'Menu'})
  const settings = page.getByRole('button', {name: 'Settings'})

  await menu.tap()
  await expect(settings).toBeInViewport({ratio: 1})
  await page.keyboard.press('Escape')
  await expect(settings).toBeHidden()

  await menu.tap()
  await expect(settings).toBeInViewport({ratio: 1})
  await page.touchscreen.tap(380, 300)
  await expect(settings).toBeHidden()
  await expect(page.getByText('ElementsViewer')).toBeHidden()

  await menu.tap()
  await settings.tap()
  await expect(page.getByRole('heading', {name: 'Settings'})).toBeInViewport()
  await expect(settings).toBeHidden()
})

test('a channel that loads while the header is away opens at its first row', async ({page}) => {
  await openHome(page)
  const grids = page.getByTestId('element-grid')
  await expect(grids).toHaveCount(2)
  const toNextChannel = () => drag(page, {x: 350, y: 500}, {x: -300})

  await toNextChannel()
  await expect(grids.nth(1)).toBeInViewport({ratio: 0.9})
  await drag(page, {x: 200, y: 700}, {y: -400})
  await expect(grids.nth(2).locator('img').first()).toBeAttached()

  await toNextChannel()
  await expect(grids.nth(2)).toBeInViewport({ratio: 0.9})
  expect(await scrollTop(grids.nth(2))).toBe(0)
})

/** What ends early, of all texts in view. */
const cutTexts = (part: Locator) =>
  part.locator('[dir=auto]').evaluateAll(texts =>
    texts
      .filter(text => text.checkVisibility({opacityProperty: true}))
      .filter(text => text.scrollWidth > text.clientWidth || text.scrollHeight > text.clientHeight)
      .map(text => text.textContent),
  )

test('with text at twice its size, a small phone still shows every word', async ({page}) => {
  await page.setViewportSize({width: 320, height: 640})
  await openHome(page, {language: 'de', textSize: 2})
  const title = page.getByRole('heading', {name: 'TAVIK'})
  await expect(title).toHaveCSS('font-size', '36px')
  expect(await cutTexts(title.locator('../../..'))).toEqual([])

  await page.getByRole('button', {name: 'Kanäle'}).tap()
  const channels = page.getByRole('dialog', {name: 'Kanäle'})
  await expect(channels.getByText('Campusleben').first()).toBeVisible()
  expect(await cutTexts(channels)).toEqual([])
  await page.keyboard.press('Escape')
  await expect(channels).toBeHidden()

  await page.getByRole('button', {name: 'Menü'}).tap()
  const drawer = page.getByRole('dialog', {name: 'Menü'})
  await expect(drawer.getByRole('heading')).toBeInViewport({ratio: 1})
  expect(await cutTexts(drawer)).toEqual([])
})

test('two quick taps lead no further than one', async ({page}) => {
  async function tapTwice(target: Locator) {
    await target.tap({trial: true})
    const {x, y} = (await target.boundingBox())!
    for (const offset of [10, 11]) await page.touchscreen.tap(x + offset, y + offset)
    await page.waitForTimeout(500)
  }
  await openHome(page)
  await tapTwice(button(page, 'Search'))
  await expect(button(page, 'Canvas')).toBeVisible()
  await tab(page, 'Chat').tap()
  await tapTwice(button(page, 'New message'))
  await expect(page.getByPlaceholder('Search people')).toBeVisible()
})
