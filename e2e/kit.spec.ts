import {expect, type Page, test} from '@playwright/test'
import {openRoom} from './phone'

// A sheet as high as its content measures an invisible copy of it.
const button = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).and(page.locator(':not([inert] *)'))

/** Notes, frame by frame, which sheets and dialogs lie above the page, by their first button. */
async function watchSurfaces(page: Page) {
  await page.evaluate(() => {
    const seen: string[] = []
    Object.assign(globalThis, {seenSurfaces: seen})
    function look() {
      const surfaces = document.querySelectorAll('[data-vaul-drawer], [aria-modal="true"]')
      const names = [...surfaces]
        .filter(surface => surface.getBoundingClientRect().top < innerHeight - 1)
        .map(surface => surface.querySelector('[aria-label]:not([aria-label=Close])')?.ariaLabel)
      const shown = names.join(' + ')
      if (shown && shown !== seen.at(-1)) seen.push(shown)
      requestAnimationFrame(look)
    }
    look()
  })
  return () => page.evaluate(() => (globalThis as unknown as {seenSurfaces: string[]}).seenSurfaces)
}

test('the gallery opens with all its rooms', async ({page}) => {
  await page.goto('/?gallery')
  await expect(page.getByRole('heading', {name: 'uploads', exact: true})).toBeAttached()
})

test('sheets, menus and alerts raised from each other come one after another', async ({page}) => {
  await openRoom(page, 'sheets')
  const seenSurfaces = await watchSurfaces(page)

  await button(page, 'bare').tap()
  await button(page, 'Go on to the menu').tap()
  await button(page, 'Open another sheet').tap()
  await button(page, 'Cancel').tap()
  await expect(page.getByText('open sheets: 0')).toBeVisible()
  await button(page, 'menu').tap()
  await button(page, 'Delete').tap()
  await button(page, 'Cancel').tap()
  await expect(button(page, 'Cancel')).toBeHidden()

  expect(await seenSurfaces()).toEqual([
    'Go on to the menu',
    'Open another sheet',
    'Cancel',
    'Open another sheet',
    'Cancel',
  ])
})

test('a menu that comes back while it still leaves can be used again', async ({page}) => {
  await openRoom(page, 'sheets')
  await button(page, 'menu').tap()
  await button(page, 'Show a toast').tap()
  await page.waitForTimeout(350)
  await button(page, 'menu').tap()
  await button(page, 'Open another sheet').tap()
  await expect(button(page, 'Cancel')).toBeVisible()
})

test('the keyboard begins at the title of what opens, stays there, and returns', async ({page}) => {
  await openRoom(page, 'sheets')
  const opener = button(page, 'bare')
  await opener.press('Enter')
  await expect(page.getByRole('dialog', {name: 'Ways on'})).toBeFocused()
  for (const name of [
    'Go on to the menu',
    'Show a toast above',
    'Ask above',
    'Go on to the menu',
  ]) {
    await page.keyboard.press('Tab')
    await expect(button(page, name)).toBeFocused()
  }

  const asking = button(page, 'Ask above')
  await asking.press('Enter')
  await expect(page.getByRole('dialog', {name: 'Delete'})).toBeVisible()
  await expect(page.getByRole('heading', {name: 'Delete'})).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(asking).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(opener).toBeFocused()
})

test('a toast is seen above an open sheet', async ({page}) => {
  await openRoom(page, 'sheets')
  await button(page, 'tall').tap()
  await page.keyboard.press('Escape')
  await button(page, 'bare').tap()
  await button(page, 'Show a toast above').tap()

  const toast = page.getByRole('alert')
  await expect(toast).toHaveText('Link copied')
  const isOnTop = await toast.evaluate(element => {
    const {x, y, width, height} = element.getBoundingClientRect()
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2))
  })
  expect(isOnTop).toBe(true)
})

test('a pressed button gives way, and grows back', async ({page}) => {
  await openRoom(page, 'buttons')
  const save = button(page, 'Save').first()
  const width = async () => (await save.boundingBox())?.width ?? 0
  const fullWidth = await width()

  await save.hover()
  await page.mouse.down()
  await expect.poll(width).toBeCloseTo(fullWidth * 0.97, 1)
  await page.mouse.up()
  await expect.poll(width).toBe(fullWidth)
})

test('a search field takes a tap near its edge', async ({page}) => {
  await openRoom(page, 'inputs')
  const field = page.getByRole('textbox').first()
  await field.locator('..').tap({position: {x: 200, y: 3}})

  await expect(field).toBeFocused()
})

/** Moves a finger in small steps, as a phone reports it, from the list's middle. */
async function dragList(page: Page, list: string, distance: number) {
  const box = await page.getByTestId(list).boundingBox()
  const x = 200
  const start = (box?.y ?? 0) + (box?.height ?? 0) / 2
  const touches = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove', y: number) =>
    touches.send('Input.dispatchTouchEvent', {type, touchPoints: [{x, y}]})

  await touch('touchStart', start)
  for (let step = 1; step <= 15; step++) await touch('touchMove', start + (distance * step) / 15)
  await touches.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
}

test('a list pulled far enough refreshes, and otherwise just returns', async ({page}) => {
  await openRoom(page, 'refresh')

  await dragList(page, 'refreshed-list', 160)
  await dragList(page, 'refreshed-list', 180)
  await expect(page.getByText('Row 1, refreshed 1 times')).toBeVisible()
})

test('a header makes room while its list scrolls on, and returns on the way back', async ({
  page,
}) => {
  await openRoom(page, 'header')
  const title = page.getByText('Hides while you scroll on')
  const top = async () => (await title.boundingBox())?.y ?? 0
  const shownAt = await top()

  await dragList(page, 'list-under-header', -190)
  await expect.poll(top).toBe(shownAt - 72)
  await dragList(page, 'list-under-header', 150)
  await expect.poll(top).toBe(shownAt)
})
