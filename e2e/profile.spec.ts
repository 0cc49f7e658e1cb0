import {expect, type Locator, type Page, test} from '@playwright/test'
import {button, drag, goBack, inSheet, openHome, tab} from './phone'

test.beforeEach(({page}) => openHome(page))

const scrollTop = (page: Page, list: string) =>
  page.getByTestId(list).evaluate(element => element.scrollTop)
const headerTop = async (page: Page) =>
  (await page.getByTestId('profile-header').boundingBox())?.y ?? NaN

test('the header stays where it is while the lists change beneath it', async ({page}) => {
  await page.getByRole('tab', {name: 'Profile'}).tap()
  await expect(page.getByTestId('profile-elements').locator('img').first()).toBeVisible()
  const start = await headerTop(page)

  await drag(page, {x: 200, y: 600}, {y: -150})
  await expect.poll(() => scrollTop(page, 'profile-collections')).toBeGreaterThan(100)
  await page.waitForTimeout(300)
  const offset = await scrollTop(page, 'profile-elements')
  expect(await scrollTop(page, 'profile-collections')).toBeCloseTo(offset, 0)
  expect(start - (await headerTop(page))).toBeCloseTo(offset, 0)

  await drag(page, {x: 350, y: 600}, {x: -300})
  await expect(page.getByTestId('profile-collections')).toBeInViewport({ratio: 0.9})
  expect(start - (await headerTop(page))).toBeCloseTo(offset, 0)

  // A single collection, and still the header can be scrolled away.
  for (let i = 0; i < 2; i++) await drag(page, {x: 200, y: 700}, {y: -500})
  const barHeight = 48
  const tab = page.getByRole('button', {name: 'Collections'})
  await expect.poll(async () => (await tab.boundingBox())?.y).toBeCloseTo(barHeight, 0)
})

test('works are organized where they are, and the header stays', async ({page}) => {
  await page.getByRole('tab', {name: 'Profile'}).tap()
  await expect(page.getByTestId('profile-elements').locator('img').first()).toBeVisible()
  await drag(page, {x: 200, y: 600}, {y: -150})
  await expect.poll(() => scrollTop(page, 'profile-elements')).toBeGreaterThan(100)
  await page.waitForTimeout(300)
  const offset = await scrollTop(page, 'profile-elements')
  const top = await headerTop(page)

  await drag(page, {x: 60, y: 500}, {}, {holdMs: 400})
  await expect(page.getByTestId('organize-grid')).toBeInViewport({ratio: 0.9})
  expect(await scrollTop(page, 'organize-grid')).toBeCloseTo(offset, 0)
  expect(await headerTop(page)).toBeCloseTo(top, 0)

  await expect
    .poll(async () => {
      await page.getByTestId('organize-grid').evaluate(grid => grid.scrollBy(0, -20))
      return (await headerTop(page)) - top
    })
    .toBeGreaterThan(30)
  const newOffset = await scrollTop(page, 'organize-grid')
  await page.getByRole('button', {name: 'Done'}).tap()
  await expect(page.getByTestId('organize-grid')).toHaveCount(0)
  expect(await scrollTop(page, 'profile-elements')).toBeCloseTo(newOffset, 0)
})

test('a collection that is made of several works has a cover at once', async ({page}) => {
  await tab(page, 'Profile').tap()
  await expect(page.getByTestId('profile-elements').locator('img').first()).toBeVisible()
  await drag(page, {x: 60, y: 500}, {}, {holdMs: 400})
  await page.getByRole('checkbox', {checked: false}).first().tap()
  await button(page, 'Move').tap()
  await page.getByRole('textbox', {name: 'Search'}).fill('Trip')
  await button(page, 'Create “Trip”').tap()
  await expect(page.getByText('Moved to collection')).toBeVisible()

  await button(page, 'Collections').tap()
  await expect(button(page, 'Trip')).toHaveText(/2 elements/)
  await expect(button(page, 'Trip').locator('img')).toBeVisible()
})

test('a card flies to its profile and home again, also when called back on its way', async ({
  page,
}) => {
  await page.getByRole('tab', {name: 'Community'}).tap()
  await page.getByRole('button', {name: 'Spotlight'}).tap()
  const card = page.getByRole('button', {name: 'noor.haddad'})
  const box = page.getByTestId('flying-box')
  const place = await card.boundingBox()

  await card.tap()
  await expect(page.getByTestId('profile-elements')).toBeVisible()
  // Not the flying copy's as well.
  await expect(page.getByRole('button', {name: 'Message'})).toHaveCount(1)
  await page.keyboard.press('Escape')
  await expect(box).toHaveCount(0)
  expect(await card.boundingBox()).toEqual(place)

  await card.tap()
  await expect.poll(async () => (await box.boundingBox())?.width).toBeGreaterThan(300)
  await page.keyboard.press('Escape')
  await expect(box).toHaveCount(0)
  await expect(page.getByTestId('profile-elements')).toHaveCount(0)
  await expect(card).toBeVisible()
})

test('the collections can be chosen while the card still flies', async ({page}) => {
  await tab(page, 'Community').tap()
  await button(page, 'Spotlight').tap()
  await button(page, 'noor.haddad').tap()
  await button(page, 'Collections').tap()
  await expect(page.getByTestId('profile-collections')).toBeInViewport({ratio: 0.9})
  await expect(button(page, 'Collections')).toHaveAttribute('aria-selected', 'true')
})

test('who was blocked has no card any more', async ({page}) => {
  await tab(page, 'Community').tap()
  await button(page, 'Spotlight').tap()
  const card = button(page, 'noor.haddad')
  await card.tap()
  await expect(page.getByTestId('profile-elements')).toBeVisible()
  await button(page, 'More').tap()
  await inSheet(page, 'Block').tap()
  await inSheet(page, 'Block').tap()
  await expect(button(page, 'Unblock')).toBeVisible()
  await goBack(page)
  await expect(button(page, 'hana.iwata').first()).toBeVisible()
  await expect(card).toHaveCount(0)
})

test('a cover grows with its texts instead of lifting them under the buttons above', async ({
  page,
}) => {
  await page.setViewportSize({width: 320, height: 560})
  await page.getByRole('tab', {name: 'Community'}).tap()
  await page.getByRole('button', {name: 'Spotlight'}).tap()
  await page.getByRole('button', {name: 'noor.haddad'}).tap()
  await expect(page.getByTestId('profile-elements')).toBeVisible()

  const place = async (part: Locator) => (await part.boundingBox())!
  const followers = page.getByRole('button', {name: /followers/})
  const back = await place(page.getByRole('button', {name: 'Back'}))
  const before = await place(followers)
  const nameHeight = 44
  expect(before.y - nameHeight).toBeGreaterThan(back.y + back.height)

  // As when the other half of a split screen is closed.
  const name = page.getByText('Noor Haddad').nth(1)
  await page.setViewportSize({width: 320, height: 800})
  await expect.poll(async () => (await place(followers)).y).toBeGreaterThan(before.y)
  await expect
    .poll(async () => (await place(followers)).y - (await place(name)).y)
    .toBeLessThan(2 * nameHeight)
})

test('a new collection opens above the own profile, from where one gets home', async ({page}) => {
  await button(page, 'Upload').tap()
  await inSheet(page, 'Create new collection').tap()
  await page.getByRole('textbox', {name: 'Collection name'}).fill('Trip')
  await inSheet(page, 'Create Collection').tap()
  await button(page, 'Skip and create collection').tap()
  await expect(page.getByRole('heading', {name: 'Trip'})).toBeVisible()

  await goBack(page)
  await expect(tab(page, 'Profile')).toHaveAttribute('aria-selected', 'true')
  await goBack(page)
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true')
})

test('what is taken off the profile is no longer found there', async ({page}) => {
  await tab(page, 'Profile').tap()
  await button(page, 'Search, wren').tap()
  await page.getByRole('textbox', {name: 'Search, wren'}).fill('interior')
  await page.keyboard.press('Enter')
  const found = page.getByTestId('found-elements').getByRole('button', {name: 'Video', exact: true})
  await found.tap()

  await button(page, 'More').tap()
  await inSheet(page, 'More').tap()
  await inSheet(page, 'Remove').tap()
  await inSheet(page, 'Remove').tap()
  await expect(page.getByText('Removed from profile')).toBeVisible()
  await goBack(page)
  await expect(page.getByTestId('found-elements').getByRole('button').first()).toBeVisible()
  await expect(found).toHaveCount(0)
})

test('the statistics know no collection that was deleted from there', async ({page}) => {
  await button(page, 'Menu').tap()
  await inSheet(page, 'My stats').tap()
  const ranked = button(page, /^1 h h x g j/)
  await ranked.tap()
  await button(page, 'More').tap()
  await inSheet(page, 'Delete collection').tap()
  await inSheet(page, 'Delete').tap()
  await expect(page.getByText('Create collections to see their stats here')).toBeVisible()
  await expect(ranked).toHaveCount(0)
})
