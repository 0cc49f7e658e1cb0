import {expect, type Page} from '@playwright/test'
import {openRoom} from './phone'

const SERVICE = `http://127.0.0.1:${process.env.SERVICE_PORT ?? '4010'}`

/** See tools/service/faults.ts; without any, all works again. */
export async function setFaults(faults: object = {}) {
  await fetch(`${SERVICE}/faults`, {method: 'PUT', body: JSON.stringify(faults)})
}

/** With tokens of the test service, and ends in the gallery's room of uploads. */
export async function signInToService(page: Page) {
  await openRoom(page, 'uploads')
  await page.getByRole('button', {name: 'Sign in'}).tap()
  await expect(page.getByRole('button', {name: 'Upload 12 pictures'})).toBeVisible()
}
