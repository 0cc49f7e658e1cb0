import {readFileSync} from 'node:fs'
import {expect, type Page, test} from '@playwright/test'
import {openRoom} from './phone'

/** A camera held upright stores the photo lying on its side, with a note to turn it. */
function turnedPhoto() {
  const jpeg = readFileSync('assets/images/mock/mock-2.jpg')
  const turn =
    'ffe10022457869660000' + '4d4d002a00000008' + '0001011200030000000100060000' + '00000000'
  return Buffer.concat([jpeg.subarray(0, 2), Buffer.from(turn, 'hex'), jpeg.subarray(2)])
}

async function choosePhoto(page: Page, buffer: Buffer) {
  await openRoom(page, 'photos')
  const chooser = page.waitForEvent('filechooser')
  await page.getByText('choose a photo').tap()
  await (await chooser).setFiles({name: 'photo.jpg', mimeType: 'image/jpeg', buffer})
}

/** How much the colors of two pictures differ on average, of 255. */
async function difference(page: Page, screenshot: Buffer, uri: string) {
  const uris = [`data:image/png;base64,${screenshot.toString('base64')}`, uri]
  return page.evaluate(async addresses => {
    const [shown, held] = await Promise.all(
      addresses.map(async address => createImageBitmap(await (await fetch(address)).blob())),
    )
    const {width, height} = shown!
    const [one, other] = [shown!, held!].map(picture => {
      const context = new OffscreenCanvas(width, height).getContext('2d')!
      context.imageSmoothingQuality = 'high'
      context.drawImage(picture, 0, 0, width, height)
      return context.getImageData(0, 0, width, height).data
    })
    return (
      one!.reduce((sum, level, index) => sum + Math.abs(level - other![index]!), 0) / one!.length
    )
  }, uris)
}

test('the published file looks like the preview, and stands upright', async ({page}) => {
  await choosePhoto(page, turnedPhoto())
  for (const [crop, filter, width, height] of [
    ['original', 'Vivid', 557, 640],
    ['9:16', 'Vintage', 360, 640],
    ['1:1', 'Mono', 557, 557],
  ] as const) {
    await page.getByText(crop, {exact: true}).tap()
    await page.getByText(filter, {exact: true}).tap()
    await page.getByText('render', {exact: true}).tap()
    const file = JSON.parse((await page.getByTestId('file').textContent()) ?? '')
    const preview = await page.getByTestId('photo').locator('> div').screenshot()

    expect(file).toMatchObject({width, height})
    // Without the filter, it would be 8 and more.
    expect(await difference(page, preview, file.uri)).toBeLessThan(4)
  }
})

const CLEAR_PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAAC0lEQVR4nGNgAAIAAAUAAXpeqz8AAAAASUVORK5CYII='

test('what a picture lets see through becomes white, not black', async ({page}) => {
  await choosePhoto(page, Buffer.from(CLEAR_PIXEL, 'base64'))
  await page.getByText('Vivid', {exact: true}).tap()
  await page.getByText('render', {exact: true}).tap()
  const file = JSON.parse((await page.getByTestId('file').textContent()) ?? '')

  const color = await page.evaluate(async uri => {
    const context = new OffscreenCanvas(1, 1).getContext('2d')!
    context.drawImage(await createImageBitmap(await (await fetch(uri)).blob()), 0, 0)
    return [...context.getImageData(0, 0, 1, 1).data]
  }, file.uri)
  expect(color).toEqual([255, 255, 255, 255])
})
