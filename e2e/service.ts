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
  // A key and two tokens. Who leaves the page before they are stored is signed out.
  await expect.poll(() => page.evaluate(countSecrets)).toBe(3)
}

async function countSecrets(): Promise<number> {
  const opening = indexedDB.open('secure-store')
  await new Promise(resolve => (opening.onsuccess = resolve))
  const counting = opening.result.transaction('items').objectStore('items').count()
  await new Promise(resolve => (counting.onsuccess = resolve))
  opening.result.close()
  return counting.result
}

/** As anybody of the mock world. */
export async function logIn(page: Page, username: string) {
  await page.addInitScript(() => localStorage.setItem('preferences\\preferredLanguage', 'en'))
  await page.goto('/')
  await passIntro(page, username)
}

/** From the intro through the login page. */
export async function passIntro(page: Page, username: string) {
  const press = (name: string) => page.getByRole('button', {name, exact: true}).tap()
  const last = page.getByRole('button', {name: 'Get started', exact: true})
  await expect(async () => {
    if (await last.isHidden()) await press('Start')
    await expect(last).toBeVisible({timeout: 500})
  }).toPass()
  await last.tap()
  await press('Log In')
  await page.getByPlaceholder('Email or username').fill(username)
  await page.getByPlaceholder('Password').fill('a long secret')
  await press('Sign In')
  await expect(page.getByLabel('Home', {exact: true})).toBeVisible()
}
