import {expect, test} from '@playwright/test'
import {openHome} from './phone'

const MIDDLE = {x: 200, y: 400}

test('makes a world around each tapped picture, finds the way back, and opens the viewer', async ({
  page,
}) => {
  await openHome(page)
  await page.getByRole('button', {name: 'Search', exact: true}).tap()
  await page.getByRole('button', {name: 'Canvas', exact: true}).tap()
  const seeds = page.getByRole('button', {name: /^Canvas, /})
  const tapUntil = async (x: number, seedCount: number) =>
    expect(async () => {
      // Between two pictures there is nothing to tap.
      await page.touchscreen.tap(x, MIDDLE.y + Math.random() * 40)
      await expect(seeds).toHaveCount(seedCount, {timeout: 500})
    }).toPass()

  await tapUntil(MIDDLE.x, 1)
  await tapUntil(360, 2)
  const back = (await seeds.first().boundingBox())!
  await page.touchscreen.tap(back.x + 15, back.y + 20)

  // The seed stands in the middle: a tap goes near, the next one opens it.
  const viewer = page.getByRole('button', {name: 'More', exact: true})
  await expect(async () => {
    await page.touchscreen.tap(MIDDLE.x, MIDDLE.y)
    await expect(viewer).toBeVisible({timeout: 700})
  }).toPass()
  await page.getByRole('button', {name: 'Back'}).last().tap()
  await expect(viewer).toBeHidden()
  await expect(seeds.last()).toBeInViewport()
})
