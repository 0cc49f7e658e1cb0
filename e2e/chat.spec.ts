import {expect, test} from '@playwright/test'
import {drag, openRoom} from './phone'

test('whoever sends a message sees it, also from far up', async ({page}) => {
  await openRoom(page, 'chat')
  const newest = page.getByText(/^9999 /)
  await expect(newest).toBeInViewport()
  for (let swipe = 0; swipe < 3; swipe++) await drag(page, {x: 200, y: 150}, {y: 450})
  await expect(newest).not.toBeInViewport()

  await page.getByPlaceholder('Message…').fill('Straight from the kiln')
  await page.getByRole('button', {name: 'Send', exact: true}).tap()
  await expect(page.getByText('Straight from the kiln')).toBeInViewport()
})
