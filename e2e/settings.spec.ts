import {expect, test} from '@playwright/test'
import {button, drag, openHome, pinch} from './phone'

test.beforeEach(async ({page}) => {
  await openHome(page)
  await page.getByRole('button', {name: 'Menu'}).first().tap()
  await page.getByRole('button', {name: 'Settings'}).tap()
})

test('turns the wheels to a birthday and keeps it', async ({page}) => {
  await page.getByRole('button', {name: 'Account details'}).tap()
  const birthday = page.getByRole('button', {name: 'Date of Birth'})
  await birthday.tap()
  const year = page.getByRole('slider').nth(2)
  const before = Number(await year.getAttribute('aria-valuenow'))
  const {x, y, width, height} = (await year.boundingBox())!
  await drag(page, {x: x + width / 2, y: y + height / 2}, {y: -88})
  await expect(year).not.toHaveAttribute('aria-valuenow', `${before}`)
  const chosen = await year.getAttribute('aria-valuenow')

  // After a fast drag, Chromium swallows taps for a moment.
  await page.getByRole('button', {name: 'OK'}).click()
  await page.getByRole('button', {name: 'Save'}).tap()
  await page.getByRole('button', {name: 'Account details'}).tap()
  await expect(birthday.locator('input')).toHaveValue(new RegExp(`${chosen}$`))
})

test('speaks another language at once, and leaves nothing of the user behind', async ({page}) => {
  await page.getByRole('button', {name: 'Language'}).tap()
  // Many people tap twice.
  await page.getByRole('button', {name: 'Deutsch'}).dblclick()
  await page.getByRole('button', {name: 'Zurück', exact: true}).last().tap()
  await page.getByRole('button', {name: 'Abmelden'}).dblclick()
  await page.getByRole('button', {name: 'Abmelden'}).last().tap()

  await expect(page.getByRole('button', {name: 'Start'})).toBeVisible()
  const kept = await page.evaluate(() => JSON.stringify(localStorage))
  expect(kept).toContain('"preferences\\\\preferredLanguage":"de"')
  expect(kept).not.toContain('wren')
})

test('the part chosen for a profile picture is still the chosen one when the phone is folded', async ({
  page,
}) => {
  await button(page, 'Edit profile').tap()
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Edit profile').tap()
  await (await chooser).setFiles('docs/tavik.jpg')
  await expect(button(page, 'Save')).toBeEnabled()
  const release = await pinch(page, {x: 200, y: 400}, {from: 60, to: 180})
  await release()
  await drag(page, {x: 100, y: 300}, {x: 250})

  const leftEdge = async () => (await page.locator('img[src^="blob:"]').last().boundingBox())!.x
  await expect.poll(leftEdge).toBeCloseTo(16, 0)
  await page.setViewportSize({width: 320, height: 640})
  await expect(button(page, 'Save')).toHaveCSS('width', '288px')
  await expect.poll(leftEdge).toBeCloseTo(16, 0)

  // In half a screen, nothing lies under the button.
  await page.setViewportSize({width: 400, height: 400})
  await expect.poll(leftEdge).toBeGreaterThan(16)
  await page.getByText('Move and scale to crop').click({trial: true})
})
