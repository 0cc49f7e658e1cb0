import {expect, test} from '@playwright/test'
import {button, drag, openHome, pictureUnder, tab} from './phone'

test.beforeEach(({page}) => openHome(page))

test('a finger moves the pictures of a post, and the page only beside them', async ({page}) => {
  await page.getByRole('tab', {name: 'Community'}).tap()
  const explore = page.getByRole('button', {name: 'Explore'})
  await explore.tap()
  const counter = page.getByText('1/3').first()
  await counter.scrollIntoViewIfNeeded()
  const {x, y} = (await counter.boundingBox())!
  const place = {x: x - 60, y}

  const first = await pictureUnder(page, place)
  await drag(page, place, {x: -250})
  await expect(page.getByText('2/3')).toBeVisible()
  await expect.poll(async () => (await pictureUnder(page, place)).address).not.toBe(first.address)
  await expect(explore).toHaveAttribute('aria-current', 'true')

  const {address} = await pictureUnder(page, place)
  await page.touchscreen.tap(place.x, place.y)
  await expect(page.getByRole('button', {name: 'Back'})).toBeVisible()
  await expect.poll(async () => (await pictureUnder(page, {x: 200, y: 400})).address).toBe(address)
})

test('a mouse moves the pictures of a post, and opens none', async ({page}) => {
  async function pull(x: number, y: number, by: number) {
    await page.mouse.move(x, y)
    await page.mouse.down()
    await page.mouse.move(x + by, y, {steps: 5})
    await page.mouse.up()
  }
  await tab(page, 'Community').click()
  // Tabs that all have room stay where they are, so an unsteady hand presses them.
  const explore = (await button(page, 'Explore').boundingBox())!
  await pull(explore.x + 10, explore.y + 10, 15)
  const counter = page.getByText('1/3').first()
  await counter.scrollIntoViewIfNeeded()
  const {y} = (await counter.boundingBox()) ?? {y: 0}

  await pull(300, y + 100, -100)
  await expect(page.getByText('2/3')).toBeVisible()
  await expect(page.getByRole('tablist')).toBeVisible()
})

test('keys lead from seller to seller, and past them to the posts', async ({page}) => {
  await tab(page, 'Community').tap()
  await button(page, 'Spotlight').tap()
  await button(page, 'noor.haddad').focus()
  await page.keyboard.press('Tab')
  await page.keyboard.press('ArrowLeft')
  await expect(page.getByRole('slider')).toHaveAttribute('aria-valuetext', 'marlow')

  await page.keyboard.press('Shift+Tab')
  await expect(button(page, 'marlow').first()).toBeFocused()
  await page.keyboard.press('Tab')
  await page.keyboard.press('Tab')
  await expect(page.getByRole('button', {name: /^@/}).first()).toBeFocused()

  await tab(page, 'Home').press(' ')
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
})
