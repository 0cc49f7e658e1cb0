import {expect, type Page, test} from '@playwright/test'
import {button, drag, openHome, type Point} from './phone'
import {setFaults, signInToService} from './service'

test('held tiles go into a new collection, and then into the same one', async ({page}, {
  project,
}) => {
  if (project.name === 'service') await signInToService(page)
  await openHome(page)
  await expect(page.getByTestId('element-grid').locator('img').first()).toBeVisible()

  await hold(page, {x: 100, y: 300})
  await page.getByRole('textbox', {name: 'Search'}).fill(' Trip ')
  await button(page, 'Create “Trip”').tap()
  await expect(page.getByText('Saved to Trip')).toBeVisible()

  await hold(page, {x: 300, y: 300})
  await expect(button(page, 'Trip')).toContainText('1 element')
  await button(page, 'Trip').tap()
  await expect(page.getByText('Saved to Trip')).toBeVisible()

  await hold(page, {x: 300, y: 300})
  await expect(button(page, 'Trip')).toContainText('2 elements')
})

test('a collection that nothing could be put into is there for the next try', async ({page}, {
  project,
}) => {
  test.skip(project.name !== 'service', 'The built-in backend never fails to save one.')
  await signInToService(page)
  await openHome(page)
  await hold(page, {x: 100, y: 300})
  await expect(button(page, 'h h x g j')).toBeVisible()

  await setFaults({
    status: 503,
    operations: ['EditElementsConnectionsToClusters', 'UserClusters'],
  })
  await page.getByRole('textbox', {name: 'Search'}).fill('Walk')
  await button(page, 'Create “Walk”').tap()
  await expect(page.getByText('Could not save')).toBeVisible()
  await hold(page, {x: 300, y: 300})
  await expect(button(page, 'Walk')).toBeVisible()

  await setFaults()
  await button(page, 'Walk').tap()
  await expect(page.getByText('Saved to Walk')).toBeVisible()
})

test('a note survives its sheet and a service that fails', async ({page}, {project}) => {
  test.skip(project.name !== 'service', 'The built-in backend never fails to save one.')
  await signInToService(page)
  await openHome(page)
  const add = button(page, 'Add note')

  await openNote(page)
  await expect(add).toBeDisabled()
  await page.keyboard.type('x<3 and y>2')
  await button(page, 'Close').tap()

  await openNote(page)
  await setFaults({status: 500, operations: ['CreateElementFromText']})
  await add.tap()
  await expect(page.getByText('Failed to create element')).toBeVisible()
  await setFaults()

  await openNote(page)
  await expect(page.getByRole('paragraph')).toHaveText('x<3 and y>2')
  await add.tap()
  await expect(page.getByText('Element created')).toBeVisible()
  await openNote(page)
  await expect(add).toBeDisabled()
})

test('a link that the service refuses is there again to be corrected', async ({page}, {
  project,
}) => {
  test.skip(project.name !== 'service', 'The built-in backend never fails to save one.')
  await signInToService(page)
  await openHome(page)
  const address = page.getByRole('dialog').getByRole('textbox')

  await openForm(page, 'Link')
  await address.fill('example.com/lamp')
  await setFaults({status: 500, operations: ['CreateElementFromUrl']})
  await button(page, 'Add URL').tap()
  await expect(page.getByText('Failed to create element')).toBeVisible()
  await setFaults()

  await openForm(page, 'Link')
  await expect(address).toHaveValue('example.com/lamp')
  await button(page, 'Add URL').tap()
  await expect(page.getByText('Element created')).toBeVisible()
  await openForm(page, 'Link')
  await expect(address).toHaveValue('')
})

async function hold(page: Page, point: Point) {
  await expect(page.getByRole('dialog')).toBeHidden()
  await drag(page, point, {}, {holdMs: 400})
  await expect(page.getByRole('dialog', {name: 'Save'})).toBeVisible()
}

async function openForm(page: Page, name: 'Link' | 'Note') {
  await expect(page.getByRole('dialog')).toBeHidden()
  await button(page, 'Upload').tap()
  await page.getByRole('dialog').getByRole('button', {name}).tap()
}

async function openNote(page: Page) {
  await openForm(page, 'Note')
  await expect(page.getByRole('toolbar')).toBeVisible()
}
