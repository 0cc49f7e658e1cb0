import {expect, type Locator, test} from '@playwright/test'
import {button, drag, openRoom, pictureUnder, type Point} from './phone'

test.beforeEach(({page}) => openRoom(page, 'arranging'))

test('a held print goes where the finger takes it, and both grids stay at one place', async ({
  page,
}) => {
  const below = page.getByTestId('element-grid')
  const table = page.getByTestId('organize-grid')
  const offsetOf = (grid: Locator) => grid.evaluate(({scrollTop}) => scrollTop)
  await below.evaluate(grid => {
    grid.scrollTop = 3000
  })
  const first = {x: 100, y: 400}
  await expect.poll(() => pictureUnder(page, first)).toMatchObject({address: expect.any(String)})
  await drag(page, first, {}, {holdMs: 400})

  await expect(page.getByText('ticked: 1')).toBeVisible()
  expect(await offsetOf(table)).toBe(3000)

  const print = page.getByRole('checkbox', {checked: true})
  const second = {x: 300, y: 560}
  await drag(page, first, {x: 200, y: 160}, {holdMs: 200})
  await expect(page.getByText('last move: none')).toBeHidden()
  await expect.poll(() => isUnder(print, second)).toBe(true)

  await drag(page, second, {y: 130}, {holdMs: 200, restMs: 700})
  await page.getByRole('button', {name: 'done'}).click()
  await expect(table).toBeHidden()
  expect(await offsetOf(below)).toBeGreaterThan(3200)
})

test('a held thumbnail changes its slot, a tapped one opens', async ({page}) => {
  const strip = page.getByTestId('media-strip')
  await strip.scrollIntoViewIfNeeded()
  const {y} = (await strip.boundingBox()) ?? {y: 0}
  const third = {x: 223, y: y + 50}

  await page.touchscreen.tap(third.x, third.y)
  await expect(page.getByText('opened: 3')).toBeVisible()

  const picture = await pictureUnder(page, third)
  await drag(page, third, {x: -172}, {holdMs: 400})
  await expect.poll(() => pictureUnder(page, {x: 51, y: y + 50})).toEqual(picture)
  await expect(page.getByText('opened: 3')).toBeVisible()
})

test('a mouse pulls the strip along, unless it holds a thumbnail', async ({page}) => {
  const strip = page.getByTestId('media-strip')
  await strip.scrollIntoViewIfNeeded()
  const {y} = (await strip.boundingBox()) ?? {y: 0}
  async function pull({holdMs}: {holdMs: number}) {
    await page.mouse.move(250, y + 50)
    await page.mouse.down()
    await page.waitForTimeout(holdMs)
    await page.mouse.move(150, y + 50, {steps: 5})
    await page.mouse.up()
    return strip.evaluate(({scrollLeft}) => scrollLeft)
  }

  expect(await pull({holdMs: 0})).toBe(100)
  await expect(page.getByText('opened: none')).toBeVisible()
  expect(await pull({holdMs: 400})).toBe(100)
})

test('an arrow key moves a thumbnail, whose new place is read aloud', async ({page}) => {
  await button(page, 'Photo 3').press('ArrowLeft')
  await expect(button(page, 'Photo 2')).toBeFocused()
  await expect(page.getByRole('status')).toHaveText(/^2 /)
})

async function isUnder(print: Locator, {x, y}: Point) {
  const place = await print.boundingBox()
  if (!place) return false
  const isAcross = place.x <= x && x <= place.x + place.width
  return isAcross && place.y <= y && y <= place.y + place.height
}
