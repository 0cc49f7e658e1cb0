import {readFile} from 'node:fs/promises'
import {expect, type Page, test} from '@playwright/test'
import {openRoom} from './phone'

test.beforeEach(({page}) => openRoom(page, 'share-cards'))

// A sheet as high as its content measures an invisible copy of it.
const shown = ':not([inert] *)'
const card = (page: Page) => page.locator(`canvas${shown}`).first()
const download = (page: Page) =>
  page.getByRole('button', {name: 'Download'}).and(page.locator(shown)).tap()

test('saves the card that is shown as a PNG of its full size', async ({page}) => {
  await page.getByRole('button', {name: 'Japanese'}).tap()
  await expect(card(page)).toBeVisible()
  const [file] = await Promise.all([page.waitForEvent('download'), download(page)])

  const png = await readFile(await file.path())
  expect([png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([716, 1296])
  await expect(page.getByRole('alert')).toHaveText('Saved to camera roll')
})

test('offline, the sheet stays usable, and the card comes with the network', async ({
  page,
  context,
}) => {
  await context.setOffline(true)
  await page.getByRole('button', {name: 'Japanese'}).tap()
  await download(page)
  await expect(page.getByRole('alert')).toHaveText('No media available to save')

  await context.setOffline(false)
  await expect(card(page)).toBeVisible()
})
