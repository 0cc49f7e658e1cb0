import {expect, type Locator, type Page, test} from '@playwright/test'
import {button, drag, goBack, inSheet, openHome, pinch, tab} from './phone'

// Each leads through half of the app.
test.describe.configure({timeout: 60_000})
test.beforeEach(({page}) => openHome(page))

test('from one picture to the next, into a talk, into a new collection, and out again', async ({
  page,
}) => {
  await page.getByTestId('element-grid').first().getByRole('button').first().tap()
  await button(page, 'More').tap()
  await inSheet(page, 'Reply').tap()
  await page.keyboard.type('So true')
  await button(page, 'Send').tap()
  await expect(page.getByText('So true')).toBeVisible()
  await goBack(page)

  const similar = page.getByTestId('similar-elements')
  await similar.getByRole('button', {name: 'Photo'}).first().tap()
  await expect(similar).toHaveCount(2)
  const release = await pinch(page, {x: 200, y: 400}, {from: 100, to: 250})
  await release()
  await button(page, 'Save').tap()
  await page.getByRole('textbox', {name: 'Search'}).fill('Trip')
  await button(page, 'Create “Trip”').tap()
  await expect(button(page, 'Saved')).toBeVisible()

  await button(page, 'Back').tap()
  await expect(similar).toHaveCount(1)
  await goBack(page)
  await tab(page, 'Profile').tap()
  await button(page, /^Collections/).tap()
  await expect(button(page, 'Trip')).toContainText('1 element')
  await button(page, 'Trip').tap()
  await button(page, /^Photo/).tap()
  await expect(button(page, 'Saved')).toBeVisible()
  await button(page, 'More').tap()
  await inSheet(page, 'More').tap()
  await inSheet(page, 'Remove').tap()
  await inSheet(page, 'Remove').tap()
  await expect(button(page, 'Save')).toBeVisible()
  await button(page, 'Back').tap()
  await expect(page.getByText('0 elements').last()).toBeInViewport()
  await goBack(page)
  await expect(button(page, 'Trip')).toContainText('0 elements')
})

test('whom the user follows or blocks in one place, all others know at once', async ({page}) => {
  await tab(page, 'Community').tap()
  await button(page, 'Explore').tap()
  const posts = button(page, '@olivearchive')
  await expect(posts.first()).toBeVisible()

  await tab(page, 'Chat').tap()
  await button(page, /^Ines Calder/).tap()
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Send photo').tap()
  await (await chooser).setFiles('docs/tavik.jpg')
  const theirs = await steadyPlace(page.getByLabel(/^Ines Calder: 晚点/))
  await drag(page, {x: theirs!.x + 20, y: theirs!.y + 10}, {}, {holdMs: 400})
  await inSheet(page, 'Reply').tap()
  await page.getByPlaceholder('Message…').fill('Like this one')
  await button(page, 'Send').tap()
  await expect(page.getByLabel('Wren: Like this one')).toBeVisible()

  await button(page, 'Ines Calder').first().tap()
  await button(page, /followers/).tap()
  await button(page, 'Follow, Tomas').tap()
  await button(page, 'Tomas, @tomas').tap()
  await button(page, 'Following').tap()
  await expect(button(page, 'Follow')).toBeVisible()
  await goBack(page)
  await expect(button(page, 'Follow, Tomas')).toBeVisible()
  await button(page, 'Follow, Olive').tap()

  await button(page, 'Olive, @olivearchive').tap()
  await button(page, 'More').tap()
  await inSheet(page, 'Block').tap()
  await inSheet(page, 'Block').tap()
  await expect(button(page, 'Unblock')).toBeVisible()
  await goBack(page)
  await expect(button(page, 'Tomas, @tomas')).toBeVisible()
  await expect(button(page, 'Olive, @olivearchive')).toHaveCount(0)

  await tab(page, 'Community').tap()
  await expect(button(page, /^@/).first()).toBeVisible()
  await expect(posts).toHaveCount(0)
  await tab(page, 'Profile').tap()
  await expect(button(page, /1 following/)).toBeVisible()
})

test('the back button leads out of the depth, and every page is as it was left', async ({page}) => {
  await button(page, 'Search').tap()
  await page.getByRole('textbox').fill('stu')
  await button(page, 'Studio').tap()
  await button(page, /^Collections/).tap()
  await drag(page, {x: 200, y: 600}, {y: -300})
  const collections = await steadyPlace(button(page, 'Evening gloves'))
  await button(page, 'Evening gloves').tap()
  const pictures = page
    .getByTestId('element-grid')
    .last()
    .getByRole('button', {name: /^Photo/})
  await expect(pictures.first()).toBeVisible()
  await drag(page, {x: 200, y: 600}, {y: -400})
  const collection = await steadyPlace(pictures.nth(8))

  await button(page, 'More').tap()
  await inSheet(page, 'View canvas').tap()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(pictures.first()).toBeHidden()
  const seeds = button(page, /^Canvas, /)
  for (const [index, x] of [200, 360, 40, 360, 40].entries()) {
    await tapUntil(page, x, () => expect(seeds).toHaveCount(index + 1, {timeout: 500}))
  }
  const more = button(page, 'More')
  await tapUntil(page, 200, () => expect(more).toBeVisible({timeout: 700}))
  // Not every picture was saved by somebody; a tap at the edge turns the page.
  const people = button(page, 'Saved by')
  await expect(async () => {
    if (await people.isHidden()) await page.touchscreen.tap(20, 400)
    await expect(people).toBeVisible({timeout: 700})
  }).toPass()
  // A tap by name would pull a page that is still coming into view.
  const {x, y} = (await steadyPlace(people))!
  await page.touchscreen.tap(x + 10, y + 10)
  await button(page, /, @/).first().tap()
  await button(page, 'Message').tap()
  await expect(page.getByPlaceholder('Message…')).toBeVisible()

  await goBack(page)
  await expect(button(page, 'Message')).toBeVisible()
  await goBack(page)
  await expect(people).toBeVisible()
  await goBack(page)
  await expect(seeds).toHaveCount(5)
  await goBack(page)
  expect(await steadyPlace(pictures.nth(8))).toEqual(collection)
  await goBack(page)
  expect(await steadyPlace(button(page, 'Evening gloves'))).toEqual(collections)
  await goBack(page)
  await expect(page.getByRole('textbox')).toHaveValue('stu')
  await expect(button(page, 'Studio')).toBeVisible()
  await goBack(page)
  await expect(page.getByRole('heading', {name: 'TAVIK'})).toBeInViewport()
})

/** Between two pictures of a canvas there is nothing to tap. */
async function tapUntil(page: Page, x: number, hasWorked: () => Promise<void>) {
  await expect(async () => {
    await page.touchscreen.tap(x, 380 + Math.random() * 60)
    await hasWorked()
  }).toPass()
}

/** Where something is once it has come to rest. */
async function steadyPlace(target: Locator) {
  let place = await target.boundingBox()
  await expect(async () => {
    const before = place
    await target.page().waitForTimeout(100)
    place = await target.boundingBox()
    expect(place).toEqual(before)
  }).toPass({intervals: [0]})
  return place
}
