import {readFileSync} from 'node:fs'
import {expect, type Page, test} from '@playwright/test'
import {button, inSheet, openHome} from './phone'
import {setFaults, signInToService} from './service'

const textbox = (page: Page, name: string) => page.getByRole('textbox', {name})

test('five edited photos become one post with its words, though the network fails', async ({page}, {
  project,
}) => {
  const isService = project.name === 'service'
  if (isService) await signInToService(page)
  await openHome(page)
  await choosePhotos(page, [1, 2, 4, 5, 6])
  await page.getByText('Mono').tap()
  await page.getByRole('tab', {name: 'Crop'}).tap()
  await button(page, '9:16').tap()
  // "Post" comes where many people tap a second time.
  const {x, y} = (await button(page, 'Next').boundingBox())!
  for (const offset of [20, 21]) await page.touchscreen.tap(x + offset, y + offset)

  await textbox(page, 'Add a title').fill('Five quiet things')
  await textbox(page, 'Add text').tap()
  await page.keyboard.type('For a slow day #qui')
  await button(page, /qui/).first().tap()
  await expect(textbox(page, 'Add text')).toHaveValue('For a slow day #qui ')

  if (isService) await setFaults({connection: 'drop', operations: ['CreateUpload']})
  await button(page, 'Post').tap()
  await expect(page.getByText('Posting… it will show up on your profile')).toBeVisible()
  await page.touchscreen.tap(356, 752)
  if (isService) {
    await expect(button(page, 'Retry')).toBeVisible()
    const newestPicture = page.getByTestId('profile-elements').locator('img').first()
    const address = await newestPicture.getAttribute('src')
    await setFaults()
    await button(page, 'Retry').tap()
    await expect(page.getByText('Elements uploaded')).toBeVisible()
    await expect(newestPicture).not.toHaveAttribute('src', address!)
  }

  await page.getByTestId('profile-elements').getByRole('button').first().tap()
  await button(page, 'More').tap()
  await expect(page.getByText('Five quiet things')).toBeVisible()
  await expect(page.getByRole('link', {name: '#qui'})).toBeVisible()
})

test('photos and videos of the computer come into the album, and a broken one is told', async ({
  page,
}, {project}) => {
  test.skip(project.name === 'service', 'Nothing is sent.')
  await openHome(page)
  await button(page, 'Upload').tap()
  await inSheet(page, 'Photos').tap()
  const messages: string[] = []
  page.on('dialog', dialog => {
    messages.push(dialog.message())
    void dialog.accept()
  })

  const chooser = page.waitForEvent('filechooser')
  await page.getByText('Manage').tap()
  const photo = {name: 'a', mimeType: 'image/jpeg', buffer: readFileSync('docs/tavik.jpg')}
  const video = {
    name: 'b.mp4',
    mimeType: 'video/mp4',
    buffer: readFileSync('assets/videos/mock-element-video.mp4'),
  }
  const broken = {...photo, buffer: Buffer.from('no picture')}
  await (await chooser).setFiles([photo, broken, video])
  await expect(page.getByRole('checkbox').locator('img[src^="blob:"]')).toHaveCount(1)
  await expect(page.getByRole('checkbox').locator('video[src^="blob:"]')).toHaveCount(1)
  expect(messages).toEqual(['Unsupported file format'])
})

test('a title has room for every Chinese or Japanese word that fits, and not for more', async ({
  page,
}, {project}) => {
  test.skip(project.name === 'service', 'Nothing is sent.')
  await openHome(page)
  await choosePhotos(page, [0])
  await button(page, 'Next').tap()
  const title = textbox(page, 'Add a title')
  const keyboard = await page.context().newCDPSession(page)
  async function compose(...steps: string[]) {
    for (const text of steps) {
      const end = text.length
      await keyboard.send('Input.imeSetComposition', {text, selectionStart: end, selectionEnd: end})
    }
  }
  const finish = (text: string) => keyboard.send('Input.insertText', {text})

  const ofLength = (length: number) => '春'.repeat(length)
  await title.fill(ofLength(17))
  await compose('n', 'ni', "ni'h", "ni'ha", "ni'hao")
  await finish('你好')
  await expect(title).toHaveValue(`${ofLength(17)}你好`)
  await title.press('Home')
  await compose('k', 'か', 'かn', 'かん', 'かんj', 'かんじ')
  await finish('字')
  await expect(title).toHaveValue(`字${ofLength(17)}你好`)

  await title.fill(ofLength(19))
  await compose('n', 'ni', "ni'h", "ni'ha", "ni'hao")
  await expect(title).toHaveValue(`${ofLength(19)}ni'hao`)
  await expect(page.getByText('-5', {exact: true})).toBeVisible()
  await textbox(page, 'Add text').tap()
  await expect(title).toHaveValue(`${ofLength(19)}n`)
  await title.fill(`${ofLength(18)}かんじ漢字`)
  await expect(title).toHaveValue(`${ofLength(18)}かん`)
})

test('what is being written outlives the page, and a tap beside the question', async ({page}, {
  project,
}) => {
  test.skip(project.name === 'service', 'Drafts stay on the phone.')
  await openHome(page)
  await choosePhotos(page, [0])
  await button(page, 'Next').tap()
  await textbox(page, 'Add text').fill('Half a sen')
  await page.reload()

  await button(page, 'Menu').tap()
  await page.getByText('Drafts').tap()
  await page.getByText('Half a sen').tap()
  await textbox(page, 'Add text').fill('Half a sentence')
  await button(page, 'Back').tap()
  await expect(page.getByText('Save as draft?')).toBeVisible()
  await page.touchscreen.tap(200, 60)
  await expect(page.getByText('Save as draft?')).toBeHidden()
  await expect(textbox(page, 'Add text')).toHaveValue('Half a sentence')
})

test('a draft saved on the way out of the album has the photos picked there by then', async ({
  page,
}, {project}) => {
  test.skip(project.name === 'service', 'Drafts stay on the phone.')
  await openHome(page)
  await choosePhotos(page, [0])
  await button(page, 'Next').tap()
  await textbox(page, 'Add a title').fill('Two lamps')
  await button(page, 'Back').tap()
  await button(page, 'Back').last().tap()
  await page.getByRole('checkbox').nth(1).tap()
  await expect(button(page, 'Next (2/20)')).toBeVisible()
  await button(page, 'Close').tap()
  await inSheet(page, 'Save draft').tap()

  await button(page, 'Menu').tap()
  await button(page, 'Drafts').tap()
  await page.getByText('Two lamps').tap()
  await expect(button(page, 'Photo 2')).toBeVisible()
})

test('keys go on at the next photo and the next draft when one is removed', async ({page}, {
  project,
}) => {
  test.skip(project.name === 'service', 'Drafts stay on the phone.')
  await page.addInitScript(() => {
    const drafts = ['First', 'Second', 'Third'].map(title => ({
      draftId: title,
      savedAt: 0,
      kind: 'text',
      title,
      target: {},
    }))
    localStorage.setItem('publish-drafts\\drafts:u-me', JSON.stringify(drafts))
  })
  await openHome(page)
  await button(page, 'Menu').tap()
  await page.getByText('Drafts').tap()
  const remove = button(page, 'Delete')
  await remove.nth(1).press('Enter')
  await inSheet(page, 'Delete').press('Enter')
  await expect(remove).toHaveCount(2)
  await expect(remove.nth(1)).toBeFocused()
  await button(page, 'Back').tap()

  await button(page, 'Upload').tap()
  await inSheet(page, 'Photos').tap()
  for (const place of [0, 1, 2]) await page.getByRole('checkbox').nth(place).tap()
  await button(page, 'Remove, 2').press('Enter')
  await expect(button(page, 'Remove, 3')).toHaveCount(0)
  await expect(button(page, 'Remove, 2')).toBeFocused()
})

async function choosePhotos(page: Page, places: number[]) {
  await button(page, 'Upload').tap()
  await page.getByRole('dialog').getByRole('button', {name: 'Photos'}).tap()
  for (const place of places) await page.getByRole('checkbox').nth(place).tap()
  await button(page, /^Next/).tap()
  await expect(page.getByTestId('photo-stage').locator('img')).toBeVisible()
}
