import {expect, type Page, test} from '@playwright/test'
import {button, goBack, inSheet, openHome, tab} from './phone'
import {passIntro, setFaults, signInToService} from './service'

test.describe.configure({timeout: 90_000})
const NO_SERVICE = 'The built-in backend has one user and no network.'

test('ten photos arrive once wherever they belong, though an answer was lost, and go from everywhere', async ({
  page,
}, {project}) => {
  test.skip(project.name !== 'service', NO_SERVICE)
  await signInToService(page)
  await openHome(page)
  await tab(page, 'Community').tap()
  await button(page, 'More communities').tap()
  await inSheet(page, '胶片摄影').tap()
  await button(page, 'Join').tap()
  await expect(button(page, 'Joined')).toBeVisible()
  await goBack(page)

  await tab(page, 'Profile').tap()
  await button(page, /^Collections/).tap()
  await button(page, 'h h x g j').tap()
  const before = await collectionSize(page)
  await button(page, 'Add').last().tap()
  await inSheet(page, 'Photos').tap()
  for (let photo = 0; photo < 10; photo++) await page.getByRole('checkbox').nth(photo).tap()
  await button(page, /^Next/).tap()
  await button(page, 'Vivid').tap()
  await button(page, 'Photo 2').tap()
  await tab(page, 'Crop').tap()
  await button(page, '9:16').tap()
  await button(page, 'Next').tap()
  await page.getByRole('textbox', {name: 'Add a title'}).fill('Ten quiet things')
  await button(page, /^Community/).tap()
  await inSheet(page, '胶片摄影').tap()

  await setFaults({connection: 'lose', operations: ['CreateElementsFromImages']})
  await button(page, 'Post').tap()
  await expect(button(page, 'Retry')).toBeVisible({timeout: 20_000})
  await setFaults()
  await button(page, 'Retry').tap()
  await expect.poll(() => collectionSize(page)).toBe(before + 10)
  await goBack(page)
  await tab(page, 'Community').tap()
  await expect(shown(page, '1/10')).toHaveCount(1)

  await tab(page, 'Home').tap()
  await button(page, 'Menu').tap()
  await inSheet(page, 'All Elements').tap()
  const uploaded = button(page, /^Photo/).filter({has: page.locator('img[src*="/uploads/"]')})
  await uploaded.first().tap()
  await button(page, 'More').tap()
  await inSheet(page, 'More').tap()
  await inSheet(page, 'Delete').tap()
  await inSheet(page, 'Delete').tap()
  await expect(page.getByText('Element deleted')).toBeVisible()
  await tab(page, 'Community').tap()
  await expect(shown(page, '1/9')).toHaveCount(1)
  await tab(page, 'Profile').tap()
  await button(page, 'h h x g j').tap()
  await expect.poll(() => collectionSize(page)).toBe(before + 9)
})

async function collectionSize(page: Page) {
  const about = await page
    .getByText(/ \d+ elements$/)
    .last()
    .innerText()
  return Number(about.split(' ').at(-2))
}

/** Without the pages beside, which may show the same posts. */
const shown = (page: Page, text: string) =>
  page.locator(`div:text-is("${text}"):not([aria-hidden="true"] *)`)

test('who signs out while photos are on their way finds them later, and nobody else does', async ({
  page,
}, {project}) => {
  test.skip(project.name !== 'service', NO_SERVICE)
  await signInToService(page)
  await openHome(page)
  await tab(page, 'Profile').tap()
  const works = button(page, 'Profile')
  await expect(works).toContainText(/\d/)
  const before = Number((await works.innerText()).replace(/\D/g, ''))

  await setFaults({latencyMs: 60_000, operations: ['CreateUpload']})
  await button(page, 'Add').tap()
  await inSheet(page, 'Photos').tap()
  for (let photo = 11; photo < 14; photo++) await page.getByRole('checkbox').nth(photo).tap()
  await button(page, /^Next/).tap()
  await button(page, 'Next').tap()
  await button(page, 'Post').tap()
  await expect(page.getByText('+03 uploading')).toBeVisible()

  await button(page, 'Settings').tap()
  await button(page, /^Appearance/).tap()
  await page.getByRole('radio', {name: 'Dark'}).tap()
  await button(page, /^Language/).tap()
  await button(page, /^Deutsch/).tap()
  await expect(page.getByRole('heading', {name: 'Sprache'})).toBeVisible()
  await button(page, /^English/).tap()
  await goBack(page)
  await signOut(page)

  await passIntro(page, 'ines.calder')
  await setFaults()
  await tab(page, 'Profile').tap()
  await expect(page.getByText('@ines.calder').last()).toBeVisible()
  await expect(page.getByText(/uploading/)).toHaveCount(0)
  await expect(works).toContainText('0')
  await button(page, 'Settings').tap()
  await signOut(page)

  await passIntro(page, 'wren')
  await tab(page, 'Profile').tap()
  await expect(works).toContainText(String(before + 3))
})

/** From the settings. */
async function signOut(page: Page) {
  await button(page, 'Sign out').tap()
  await inSheet(page, 'Sign out').tap()
}
