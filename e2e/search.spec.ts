import {expect, test} from '@playwright/test'
import {drag, openHome} from './phone'

test.beforeEach(async ({page}) => {
  await openHome(page)
  await page.getByRole('button', {name: 'Search', exact: true}).click()
})

test('leads from a few letters to elements, collections and people, and remembers the way', async ({
  page,
}) => {
  const field = page.getByPlaceholder('Start with a search')
  await field.pressSequentially('lam')
  // With a mouse, which takes the cursor along before the press counts.
  await page.getByRole('button', {name: 'lam lamp'}).click()
  await expect(field).toHaveValue('lam lamp')
  await expect(page.getByTestId('search-elements').locator('img').first()).toBeVisible()

  await field.fill('spaces')
  await field.press('Enter')
  await page.getByText('Profiles', {exact: true}).tap()
  await expect(page.getByText('@spaces')).toBeInViewport()

  await field.fill('')
  await expect(page.getByRole('button', {name: 'lam lamp'})).toBeVisible()
  const forget = page.getByRole('button', {name: 'Remove'}).first()
  await forget.press('Enter')
  await expect(page.getByRole('button', {name: 'spaces'})).toBeHidden()
  // Keys go on at the next one.
  await expect(forget).toBeFocused()
  await page.getByRole('button', {name: 'lam lamp'}).tap()
  await expect(field).toHaveValue('lam lamp')
})

test('suggestions stay when they are scrolled, which puts the keyboard away', async ({page}) => {
  await page.setViewportSize({width: 320, height: 400})
  const field = page.getByPlaceholder('Start with a search')
  await field.pressSequentially('s')
  const last = page.getByRole('button', {name: 'Charcoal portraits'})
  await expect(last).toBeAttached()
  await expect(last).not.toBeInViewport()
  await drag(page, {x: 160, y: 300}, {y: -200})
  await expect(last).toBeInViewport()
  await expect(field).not.toBeFocused()
})
