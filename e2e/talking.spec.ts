import {type Browser, expect, type Page, test} from '@playwright/test'
import {button, choose, inSheet} from './phone'
import {logIn, setFaults} from './service'

test('two people whose line keeps breaking end with the same conversation', async ({browser}, {
  project,
}) => {
  test.skip(project.name !== 'service', 'The built-in backend has one user.')
  test.setTimeout(90_000)
  await setFaults({streamLifeMs: 3000})
  const [wren, ines] = await Promise.all([
    openLatestChat(browser, 'wren'),
    openLatestChat(browser, 'ines.calder'),
  ])

  for (const number of [1, 2, 3]) {
    await Promise.all([say(wren, `Clay ${number}`), say(ines, `Glaze ${number}`)])
  }
  await choose(ines, 'Clay 1', 'Reply')
  await say(ines, 'That one')
  await choose(wren, 'Clay 2', 'Edit')
  await expect(wren.getByPlaceholder('Message…')).toHaveValue('Clay 2')
  await wren.getByPlaceholder('Message…').fill('Porcelain 2')
  await wren.getByRole('button', {name: 'Edit', exact: true}).tap()
  await choose(ines, 'Glaze 3', 'Unsend')
  await choose(wren, 'That one', '❤️')
  await choose(wren, 'Glaze 1', 'Forward')
  await inSheet(wren, 'Ines Calder').tap()

  const said = ['Clay 1', 'Clay 3', 'Porcelain 2', 'Glaze 1'].map(text => `Wren: ${text}`)
  const answered = ['Glaze 1', 'Glaze 2', 'That one'].map(text => `Ines Calder: ${text}`)
  await expect.poll(() => transcript(wren)).toHaveLength(7)
  const whole = await transcript(wren)
  expect(new Set(whole)).toEqual(new Set([...said, ...answered]))
  await expect.poll(() => transcript(ines), {timeout: 10_000}).toEqual(whole)

  await button(ines, 'More').tap()
  await inSheet(ines, 'Block').tap()
  await expect(ines.getByText('Block @').first()).toBeVisible()
  await inSheet(ines, 'Block').tap()
  await ines.getByRole('button', {name: 'Glaze 1'}).tap()
  await expect(ines.getByText('You blocked this user')).toBeVisible()
  await ines.reload()
  await ines.getByRole('tab', {name: 'Chat'}).tap()
  await ines.getByRole('button', {name: 'Glaze 1'}).tap()
  await expect(ines.getByText('You blocked this user')).toBeVisible()
  await say(wren, 'Are you there?')
  await expect(wren.getByText('Failed to send')).toBeVisible()
  await setFaults()
})

async function openLatestChat(browser: Browser, username: string) {
  const page = await (await browser.newContext()).newPage()
  await logIn(page, username)
  await page.getByRole('tab', {name: 'Chat'}).tap()
  await page.getByRole('button', {name: '晚点整理好'}).tap()
  await expect(page.getByPlaceholder('Message…')).toBeVisible()
  return page
}

async function say(page: Page, text: string) {
  await page.getByPlaceholder('Message…').fill(text)
  await button(page, 'Send').tap()
}

/** Who said what, the newest first. Other tests may have given Wren another name. */
async function transcript(page: Page) {
  const labels = await page
    .getByLabel(/: (Clay|Porcelain|Glaze|That one)/)
    .evaluateAll(texts => texts.map(text => text.getAttribute('aria-label') ?? ''))
  return labels.map(label => label.replace(/^(?!Ines)[^:]+/, 'Wren'))
}
