import {expect, test} from '@playwright/test'
import {openRoom} from './phone'

test('a tile tells a tap from a finger that rests', async ({page}) => {
  await openRoom(page, 'tiles')
  const photo = page.getByRole('button', {name: 'Photo', exact: true}).first()

  await photo.tap()
  await expect(page.getByText('touched: picture', {exact: false})).toBeVisible()
  await photo.click({delay: 500})
  await expect(page.getByText('touched: picture, for long')).toBeVisible()
})

test('a tile is as high as its picture asks, and a site has a footer', async ({page}) => {
  await openRoom(page, 'tiles')
  const boxOf = async (name: string) =>
    (await page.getByRole('button', {name, exact: true}).first().boundingBox()) ?? {
      x: 0,
      y: 0,
      width: 0,
      height: 0,
    }
  const photo = await boxOf('Photo')
  const site = await boxOf('kiln.example')

  expect(photo.height).toBeCloseTo(photo.width / 0.8, 0)
  expect(site.height).toBeCloseTo(site.width + 24, 0)
  expect(site.x).toBe(photo.x)
})
