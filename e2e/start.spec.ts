import {expect, type Page, test} from '@playwright/test'

async function openSignedIn(page: Page, preferences: Record<string, string> = {}) {
  const stored = Object.entries(preferences).map(([key, value]) => [`preferences\\${key}`, value])
  stored.push(['vellix-session\\user', JSON.stringify({id: 'ada', username: 'ada'})])
  await page.addInitScript(entries => {
    for (const [key, value] of entries) localStorage.setItem(key!, value!)
  }, stored)
  await page.goto('/')
  await expect(page.getByTestId('launch-symbol')).toBeHidden()
}

const background = (page: Page) =>
  page.evaluate(() => {
    let element = document.elementFromPoint(200, 20)
    while (element && getComputedStyle(element).backgroundColor.endsWith(', 0)')) {
      element = element.parentElement
    }
    return element && getComputedStyle(element).backgroundColor
  })

test('plays its symbol and makes way for the app', async ({page}) => {
  await page.goto('/')
  await expect(page.getByTestId('launch-symbol')).toBeVisible()
  await expect(page.getByTestId('launch-symbol')).toBeHidden()
})

test('speaks the chosen language, and Chinese when none was chosen', async ({page, context}) => {
  await openSignedIn(page)
  await expect(page.getByRole('button', {name: '上传'})).toBeVisible()

  const other = await context.newPage()
  await openSignedIn(other, {preferredLanguage: 'nl'})
  await expect(other.getByRole('button', {name: 'Uploaden'})).toBeVisible()
})

test('speaks English in the phone of a wide window, where a README leads', async ({page}) => {
  await page.setViewportSize({width: 1200, height: 900})
  await page.goto('/')
  const phone = page.frameLocator('iframe')
  await expect(phone.getByRole('button', {name: 'Start', exact: true})).toBeVisible()
})

test('follows the appearance of the system while it runs', async ({page}) => {
  await page.emulateMedia({colorScheme: 'light'})
  await openSignedIn(page)
  await expect.poll(() => background(page)).toBe('rgb(255, 255, 255)')

  await page.emulateMedia({colorScheme: 'dark'})
  await expect.poll(() => background(page)).toBe('rgb(20, 20, 20)')
})

test('keeps to the appearance that the user has chosen', async ({page}) => {
  await page.emulateMedia({colorScheme: 'light'})
  await openSignedIn(page, {preferredAppearance: 'dark'})
  await expect.poll(() => background(page)).toBe('rgb(20, 20, 20)')
})

test('goes back with the browser, not out of the app', async ({page}) => {
  await openSignedIn(page, {preferredLanguage: 'en'})
  await page.getByRole('button', {name: 'Search'}).tap()
  await expect(page.getByRole('textbox')).toBeVisible()

  await page.goBack()
  await expect(page.getByRole('textbox')).toBeHidden()
  await expect(page.getByRole('tablist')).toBeVisible()
})
