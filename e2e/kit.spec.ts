import {expect, type Page, test} from '@playwright/test'

async function openRoom(page: Page, room: string) {
  await page.addInitScript(() => localStorage.setItem('preferences\\preferredLanguage', 'en'))
  await page.goto(`/?gallery=${room}`)
}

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

test('a list pulled far enough refreshes, and otherwise just returns', async ({page}) => {
  await openRoom(page, 'refresh')
  const list = await page.getByTestId('refreshed-list').boundingBox()
  const start = {x: 200, y: (list?.y ?? 0) + 20}
  const touches = await page.context().newCDPSession(page)

  async function pull(distance: number) {
    const touch = (type: 'touchStart' | 'touchMove', y: number) =>
      touches.send('Input.dispatchTouchEvent', {type, touchPoints: [{x: start.x, y}]})
    await touch('touchStart', start.y)
    for (let moved = 0; moved <= distance; moved += 10) await touch('touchMove', start.y + moved)
    await touches.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
  }

  await pull(160)
  await pull(180)
  await expect(page.getByText('Row 1, refreshed 1 times')).toBeVisible()
})
