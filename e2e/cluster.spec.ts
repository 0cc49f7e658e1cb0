import {expect, type Page, test} from '@playwright/test'
import {drag, goBack, inSheet, openHome, pictureUnder} from './phone'

test.beforeEach(async ({page}) => {
  await openHome(page)
  await page.getByRole('tab', {name: 'Profile'}).tap()
  await page.getByText('Collections', {exact: true}).tap()
  await page.getByText('h h x g j').tap()
  await expect(heading(page, 'h h x g j')).toBeVisible()
})

const heading = (page: Page, name: string) => page.getByRole('heading', {name, exact: true})

async function press(page: Page, name: string) {
  const button = page.getByRole('button', {name, exact: true}).last()
  await expect(button).not.toHaveAttribute('aria-busy')
  await button.tap()
}

test('a collection stays as its owner has arranged it', async ({page}) => {
  const first = {x: 100, y: 420}
  const second = {x: 300, y: 420}
  await expect.poll(async () => (await pictureUnder(page, second)).address).toBeTruthy()
  const moved = await pictureUnder(page, first)

  await drag(page, first, {}, {holdMs: 400})
  await expect(page.getByRole('checkbox', {checked: true})).toHaveCount(1)
  await drag(page, first, {x: 200, y: 20}, {holdMs: 200, restMs: 300})
  await expect.poll(() => pictureUnder(page, second)).toEqual(moved)

  await press(page, 'Remove')
  await press(page, 'Remove')
  await expect(page.getByText('9 elements').last()).toBeVisible()
  await expect.poll(() => pictureUnder(page, second)).not.toEqual(moved)
  // The bar says that they are gone, and then has its buttons back.
  await press(page, 'Done')
  await expect(page.getByRole('checkbox')).toHaveCount(0)
})

test('a nested collection is edited, set free and deleted', async ({page}) => {
  await press(page, 'Palette')
  await expect(page.getByRole('link', {name: 'h h x g j'})).toBeVisible()

  await press(page, 'More')
  await press(page, 'Edit collection')
  await page.getByLabel('Collection name').fill('  Quiet colours ')
  await press(page, 'Change cover')
  await page.getByTestId('cover-choices').getByRole('button').nth(1).tap()
  await press(page, 'Save')
  await expect(page.getByLabel('Collection name')).toHaveValue('  Quiet colours ')
  await press(page, 'Done')
  await expect(heading(page, 'Quiet colours')).toBeVisible()

  await press(page, 'More')
  await press(page, 'Remove from h h x g j')
  await expect(page.getByRole('link', {name: 'h h x g j'})).toBeHidden()

  await press(page, 'More')
  await press(page, 'Delete collection')
  await press(page, 'Delete')
  await expect(heading(page, 'h h x g j')).toBeVisible()
  await expect(page.getByText('Quiet colours')).toBeHidden()
})

test('what is taken out of a collection is no longer found there, nor ticked', async ({page}) => {
  await press(page, 'Organize')
  await page.getByRole('checkbox').first().tap()
  await press(page, 'Search')
  await page.getByRole('textbox', {name: 'Search'}).fill('interior')
  const found = page.getByRole('button', {name: 'Photo, moodfeed.example'})
  await found.last().tap()

  await press(page, 'More')
  await inSheet(page, 'More').tap()
  await inSheet(page, 'Remove').tap()
  await inSheet(page, 'Remove').tap()
  await expect(page.getByText('Removed from collection')).toBeVisible()
  await goBack(page)
  await expect(page.getByRole('button', {name: 'Cancel'})).toBeVisible()
  await expect(found).toHaveCount(0)
  await press(page, 'Cancel')
  const move = page.getByRole('button', {name: 'Move', exact: true})
  await expect(move).toHaveAttribute('aria-disabled', 'true')
})
