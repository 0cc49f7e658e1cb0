import {expect, type Page} from '@playwright/test'

/** The app of a signed-in user who knows its gestures, once the splash has gone. */
export async function openHome(page: Page, {language = 'en', textSize = 1} = {}) {
  await page.addInitScript(code => {
    const user = {id: 'u-me', username: 'wren', fullName: 'Wren', avatar: null}
    localStorage.setItem('vellix-session\\user', JSON.stringify(user))
    localStorage.setItem('preferences\\preferredLanguage', code)
    for (const hint of ['holdToSave', 'swipeUpForSimilar'])
      localStorage.setItem(`feature-discovery\\coachmarks.completed.${hint}`, 'true')
  }, language)
  await page.goto(`/?text=${textSize}`)
  await expect(page.getByTestId('launch-symbol')).toBeHidden()
}

export async function openRoom(page: Page, room: string) {
  await page.addInitScript(() => localStorage.setItem('preferences\\preferredLanguage', 'en'))
  await page.goto(`/?gallery=${room}`)
}

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true})

export const tab = (page: Page, name: string) => page.getByRole('tab', {name})

/** What can be pressed in the sheet or the question that is open. */
export const inSheet = (page: Page, name: string | RegExp) =>
  page.getByRole('dialog').getByRole('button', {name, exact: true}).first()

/** With the phone's own button. */
export const goBack = (page: Page) => page.keyboard.press('Escape')

export type Point = {x: number; y: number}

/** One finger that goes in a straight line, and may rest before and after. */
export async function drag(
  page: Page,
  from: Point,
  by: Partial<Point>,
  {holdMs = 0, restMs = 0} = {},
) {
  const touches = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove', share: number) => {
    const point = {x: from.x + (by.x ?? 0) * share, y: from.y + (by.y ?? 0) * share}
    return touches.send('Input.dispatchTouchEvent', {type, touchPoints: [point]})
  }
  await touch('touchStart', 0)
  await page.waitForTimeout(holdMs)
  for (let step = 1; step <= 20; step++) await touch('touchMove', step / 20)
  await page.waitForTimeout(restMs)
  await touches.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
}

/** From the menu that opens when something is held. */
export async function choose(page: Page, label: string, action: string) {
  await expect(page.getByRole('dialog')).toHaveCount(0)
  const box = await page.getByLabel(label).boundingBox()
  if (!box) throw new Error(`${label} is not on screen`)
  await drag(page, {x: box.x + 20, y: box.y + 10}, {}, {holdMs: 400})
  await inSheet(page, action).tap()
}

/** Two fingers beside each other that move apart or together. `release` lets go. */
export async function pinch(page: Page, {x, y}: Point, {from, to}: {from: number; to: number}) {
  const touches = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove', distance: number) => {
    const touchPoints = [-1, 1].map((side, id) => ({x: x + (side * distance) / 2, y, id}))
    return touches.send('Input.dispatchTouchEvent', {type, touchPoints})
  }
  await touch('touchStart', from)
  for (let step = 1; step <= 10; step++) await touch('touchMove', from + ((to - from) * step) / 10)
  return () => touches.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []})
}

/** The topmost picture at a point of the screen, and how wide it is drawn. */
export function pictureUnder(page: Page, {x, y}: Point) {
  return page.evaluate(
    point => {
      const picture = document
        .elementsFromPoint(point.x, point.y)
        .find(element => element instanceof HTMLImageElement)
      return {
        address: picture?.getAttribute('src'),
        width: Math.round(picture?.getBoundingClientRect().width ?? 0),
      }
    },
    {x, y},
  )
}
