import {expect, type Page, test} from '@playwright/test'
import {button, drag, inSheet, openHome, pictureUnder, pinch} from './phone'

const shownPicture = (page: Page) => pictureUnder(page, {x: 200, y: 400})

async function openElement(page: Page) {
  await openHome(page)
  const tile = page.getByTestId('element-grid').first().getByRole('button').nth(1)
  await expect(tile.locator('img')).toBeVisible()
  await tile.tap()
  await expect(page.getByRole('button', {name: 'Back'})).toBeVisible()
}

test('the viewer pages through the feed and leads back to it', async ({page}) => {
  await openElement(page)
  const first = await shownPicture(page)

  // Sooner, it would count as a second tap on the tile.
  await page.waitForTimeout(300)
  await page.mouse.click(370, 400)
  await expect.poll(async () => (await shownPicture(page)).address).not.toBe(first.address)
  await page.touchscreen.tap(30, 400)
  await expect.poll(async () => (await shownPicture(page)).address).toBe(first.address)

  await drag(page, {x: 340, y: 400}, {x: -260})
  await expect.poll(async () => (await shownPicture(page)).address).not.toBe(first.address)
  await page.touchscreen.tap(30, 400)
  await expect.poll(async () => (await shownPicture(page)).address).toBe(first.address)

  await page.keyboard.press('ArrowRight')
  await expect.poll(async () => (await shownPicture(page)).address).not.toBe(first.address)
  await page.keyboard.press('ArrowLeft')
  await expect.poll(async () => (await shownPicture(page)).address).toBe(first.address)

  // Faster than pages can be drawn.
  for (const x of [370, 370, 30, 370, 30, 30]) await page.touchscreen.tap(x, 400)
  await expect.poll(async () => (await shownPicture(page)).address).toBe(first.address)

  await page.getByRole('button', {name: 'Back'}).tap()
  await expect(page.getByRole('heading', {name: 'TAVIK'})).toBeInViewport()
})

test('a tap counts right after a quick swipe', async ({page}) => {
  await openElement(page)
  const similar = page.getByTestId('similar-elements').getByRole('button', {name: /^Photo/})
  await expect(similar.first()).toBeVisible()
  const more = (await button(page, 'More').boundingBox())!
  await drag(page, {x: 340, y: 400}, {x: -260})
  await page.touchscreen.tap(more.x + 20, more.y + 20)
  // It belongs to the picture that the swipe leads to.
  await expect(page.getByRole('dialog')).toContainText('Seen from a little further away')
})

test('an element stays on screen when its list gets a new one', async ({page}) => {
  await openHome(page)
  await page.getByRole('tab', {name: 'Profile'}).tap()
  const works = page.getByTestId('profile-elements').getByRole('button', {name: /^(Photo|Video)/})
  await works.nth(1).tap()
  const similar = page.getByTestId('similar-elements').getByRole('button', {name: /^Photo/})
  await expect(similar.first()).toBeVisible()
  const shown = await shownPicture(page)

  // A finger on a list that still moves would only stop it.
  await drag(page, {x: 200, y: 500}, {y: -200}, {restMs: 300})
  await drag(page, {x: 100, y: 660}, {}, {holdMs: 800})
  await inSheet(page, 'Saved').tap()
  await expect(page.getByText('Saved to profile')).toBeVisible()
  await drag(page, {x: 200, y: 300}, {y: 300})
  expect(await shownPicture(page)).toEqual(shown)
})

test('the next element is there at once when one was removed', async ({page}) => {
  await openHome(page)
  await page.getByRole('tab', {name: 'Profile'}).tap()
  const works = page.getByTestId('profile-elements').getByRole('button', {name: /^(Photo|Video)/})
  await works.nth(1).tap()
  await button(page, 'More').tap()
  await inSheet(page, 'More').tap()
  await inSheet(page, 'Remove').tap()
  const seen = page.getByTestId('similar-elements').evaluate(async viewer => {
    const pictures = new Set<string>()
    while (pictures.size < 2) {
      await new Promise(requestAnimationFrame)
      const shown = Array.from(viewer.querySelectorAll('img')).find(picture => {
        const {left, right, top, bottom} = picture.getBoundingClientRect()
        return left < 200 && right > 200 && top < 400 && bottom > 400
      })
      pictures.add(shown?.src ?? 'nothing')
    }
    return [...pictures]
  })
  await inSheet(page, 'Remove').tap()
  expect(await seen).not.toContain('nothing')
})

test('viewers that were opened from each other close together', async ({page}) => {
  await openElement(page)
  const similar = page.getByTestId('similar-elements').getByRole('button', {name: 'Photo'})
  await similar.first().tap()
  await expect(page.getByTestId('similar-elements')).toHaveCount(2)
  await similar.last().tap()
  await expect(page.getByTestId('similar-elements')).toHaveCount(3)

  await page.getByRole('button', {name: 'Close'}).tap()
  await expect(page.getByTestId('similar-elements')).toHaveCount(0)
  await expect(page.getByRole('heading', {name: 'TAVIK'})).toBeInViewport()

  // Above the tabs as well.
  await button(page, 'Menu').tap()
  await inSheet(page, 'History').tap()
  await page.getByTestId('element-grid').last().getByRole('button').first().tap()
  await similar.first().tap()
  await expect(page.getByTestId('similar-elements')).toHaveCount(2)
  await page.getByRole('button', {name: 'Close'}).tap()
  await expect(page.getByTestId('similar-elements')).toHaveCount(0)
  await expect(page.getByRole('heading', {name: 'History'})).toBeInViewport()
})

test('keys get to the buttons that float over endless pictures', async ({page}) => {
  await openElement(page)
  const withinReach = page.locator(':not([inert] *)')
  for (const name of ['Back', 'Save'])
    await expect(button(page, name).and(withinReach)).toBeVisible()
  await page.keyboard.press('Tab')
  await expect(button(page, 'Back')).toBeFocused()
  await page.keyboard.press('Shift+Tab')
  await expect(button(page, 'More')).toBeFocused()
})

test('two fingers enlarge a picture, which returns when they let go', async ({page}) => {
  await openElement(page)
  const {width} = await shownPicture(page)
  const release = await pinch(page, {x: 200, y: 400}, {from: 100, to: 200})
  await expect.poll(async () => (await shownPicture(page)).width).toBe(width * 2)
  await release()
  await expect.poll(async () => (await shownPicture(page)).width).toBe(width)
})

test('a comment is still there when its sheet opens again', async ({page}) => {
  await openElement(page)
  const more = page.getByRole('button', {name: 'More', exact: true})
  const comment = page.getByText('Lovely light')
  await more.tap()
  const field = page.getByPlaceholder('Add a comment…')
  // As browsers do with a field that is chosen while its sheet rises, which must not pull it up.
  await field.evaluate(element => element.scrollIntoView())
  await page.getByRole('button', {name: /^Like/}).last().focus()
  await page.keyboard.press('Tab')
  await expect(field).toBeFocused()
  await page.keyboard.type('Lovely light')
  await page.getByRole('button', {name: 'Send'}).tap()
  await expect(comment).toBeVisible()
  expect((await field.boundingBox())?.y).toBeGreaterThan(700)

  await page.touchscreen.tap(200, 60)
  await expect(comment).toBeHidden()
  await more.tap()
  await expect(comment).toBeVisible()
})
