import {expect, test} from '@playwright/test'
import {button, drag, goBack, inSheet, openHome, openRoom, pinch} from './phone'

const MIDDLE = {x: 200, y: 400}

test('makes a world around each tapped picture, finds the way back, and opens the viewer', async ({
  page,
}) => {
  await openHome(page)
  await page.getByRole('button', {name: 'Search', exact: true}).tap()
  await page.getByRole('button', {name: 'Canvas', exact: true}).tap()
  const seeds = page.getByRole('button', {name: /^Canvas, /})
  // Between two pictures there is nothing to tap.
  const tapNear = (x: number) =>
    page.touchscreen.tap(x + Math.random() * 30, MIDDLE.y + Math.random() * 40)
  const tapUntil = async (x: number, seedCount: number) =>
    expect(async () => {
      await tapNear(x)
      await expect(seeds).toHaveCount(seedCount, {timeout: 500})
    }).toPass()

  await tapUntil(MIDDLE.x, 1)
  await tapUntil(350, 2)
  const back = (await seeds.first().boundingBox())!
  await page.touchscreen.tap(back.x + 15, back.y + 20)

  // The seed comes to the middle unless a tap stops it. One goes near, the next one opens it.
  const viewer = page.getByRole('button', {name: 'More', exact: true})
  await expect(async () => {
    await tapNear(MIDDLE.x)
    await expect(viewer).toBeVisible({timeout: 700})
  }).toPass()
  await page.getByRole('button', {name: 'Back'}).last().tap()
  await expect(viewer).toBeHidden()
  await expect(seeds.last()).toBeInViewport()
})

test('what was saved there is saved for the picture below, too', async ({page}) => {
  await openHome(page)
  await page.getByTestId('element-grid').first().getByRole('button').first().tap()
  await button(page, 'More').tap()
  await inSheet(page, 'View canvas').tap()
  await expect(page.getByRole('dialog')).toBeHidden()
  const collection = inSheet(page, 'Palette')
  await expect(async () => {
    await drag(page, MIDDLE, {}, {holdMs: 400})
    await expect(collection).toBeVisible({timeout: 700})
  }).toPass()
  await collection.tap()
  await expect(page.getByText('Saved to Palette')).toBeVisible()
  await goBack(page)
  await expect(button(page, 'Saved')).toBeVisible()
})

test('no picture lies on another once the phone is turned', async ({page}) => {
  await openHome(page)
  await button(page, 'Search').tap()
  await button(page, 'Canvas').tap()
  const countOverlaps = () =>
    page.evaluate(() => {
      const isPicture = (view: Element) => (view as HTMLElement).style.backgroundImage !== ''
      const views = [...document.querySelectorAll('[role="button"]')].filter(isPicture)
      const boxes = views.map(view => view.getBoundingClientRect())
      const pairs = boxes.flatMap((one, place) =>
        boxes
          .slice(place + 1)
          .filter(
            other =>
              Math.min(one.right, other.right) - Math.max(one.left, other.left) > 1 &&
              Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 1,
          ),
      )
      return boxes.length > 8 ? pairs.length : 'too few'
    })
  await expect.poll(countOverlaps).toBe(0)
  await page.setViewportSize({width: 800, height: 400})
  await page.waitForTimeout(1000)
  await expect.poll(countOverlaps).toBe(0)
})

test('stays in place while a finger of a pinch goes elsewhere, and takes it for no press', async ({
  page,
}) => {
  await openRoom(page, 'canvas')
  const picture = page.getByRole('button', {name: 'Photo'}).first()
  // The canvas comes from afar.
  await expect.poll(async () => (await picture.boundingBox())?.width).toBe(98)
  const touches = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', id: number, x: number, y = 400) =>
    touches.send('Input.dispatchTouchEvent', {type, touchPoints: [{x, y, id}]})

  await touch('touchStart', 0, 100)
  await touch('touchStart', 1, 200)
  for (let x = 210; x <= 300; x += 10) await touch('touchMove', 1, x)
  await touch('touchEnd', 1, 300)
  await page.waitForTimeout(250)
  const {x, y} = (await picture.boundingBox())!
  await touch('touchStart', 1, 300, 700)
  await page.waitForTimeout(250)
  await touch('touchMove', 1, 300, 701)

  const after = (await picture.boundingBox())!
  expect(Math.hypot(after.x - x, after.y - y)).toBeLessThan(3)
  await expect(page.getByText('last: nothing')).toBeVisible()
})

test('offers to open what comes late, and does not move as keys pass it over', async ({page}) => {
  const network = Promise.withResolvers<void>()
  await page.route(/\.jpg/, async route => {
    await network.promise
    await route.continue()
  })
  await openRoom(page, 'canvas')
  const picture = page.getByRole('button', {name: 'Photo'}).first()
  await expect.poll(async () => (await picture.boundingBox())?.width).toBe(98)
  const release = await pinch(page, MIDDLE, {from: 80, to: 360})
  await release()
  const opener = page.getByRole('button', {name: 'Open', exact: true})
  await expect(opener).toHaveCount(0)
  network.resolve()
  await expect(opener.first()).toBeVisible()

  const before = await opener.first().boundingBox()
  for (let press = 0; press < 10; press++) await page.keyboard.press('Tab')
  expect(await opener.first().boundingBox()).toEqual(before)
})
