import {expect, test} from '@playwright/test'
import {choose, drag, goBack, openHome, openRoom, pictureUnder, pinch} from './phone'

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

test('a message that is held can be answered, and one is read once it was seen', async ({page}) => {
  await openHome(page)
  const chatTab = page.getByRole('tab', {name: 'Chat'})
  await expect(chatTab).toContainText('2')
  await chatTab.tap()
  await page.getByRole('button', {name: 'Ines Calder'}).first().tap()

  await choose(page, 'Ines Calder: 晚点', 'Reply')
  await expect(page.getByPlaceholder('Message…')).toBeFocused()
  await page.keyboard.type('Take your time')
  await page.getByRole('button', {name: 'Send', exact: true}).tap()
  await expect(page.getByRole('button', {name: /^Ines Calder 晚点/})).toBeInViewport()
  await expect(page.getByText('Replying to')).toHaveCount(0)

  await page.getByRole('button', {name: 'Back'}).first().tap()
  await expect(chatTab).not.toContainText('2')
})

test('a message that was found is found no more once it was unsent', async ({page}) => {
  await openHome(page)
  await page.getByRole('tab', {name: 'Chat'}).tap()
  await page.getByPlaceholder('Search').fill('哪里')
  await page.getByRole('button', {name: /哪里/}).tap()
  await choose(page, 'Wren: 真的', 'Unsend')
  await expect(page.getByText('You unsent a message')).toBeVisible()
  await goBack(page)
  await expect(page.getByText('No matching messages')).toBeVisible()
})

test('a begun reply waits, with its quote, for whoever leaves or changes older words', async ({
  page,
}) => {
  await openHome(page)
  await page.getByRole('tab', {name: 'Chat'}).tap()
  const openChat = () => page.getByRole('button', {name: 'Ines Calder'}).first().tap()
  const field = page.getByPlaceholder('Message…')
  const answer = page.getByText('Replying to Ines Calder')
  await openChat()
  await field.fill('Dusk')
  await page.getByRole('button', {name: 'Send', exact: true}).tap()
  await choose(page, 'Ines Calder: 晚点', 'Reply')
  await expect(answer).toBeVisible()
  await field.fill('Half a thought')
  await goBack(page)
  await expect(field).toHaveCount(0)

  await openChat()
  await expect(answer).toBeVisible()
  await choose(page, 'Wren: Dusk', 'Edit')
  await expect(field).toHaveValue('Dusk')
  await expect(answer).toHaveCount(0)
  await field.fill('Dawn')
  await page.getByRole('button', {name: 'Edit', exact: true}).tap()
  await expect(page.getByLabel('Wren: Dawn')).toBeVisible()
  await expect(field).toHaveValue('Half a thought')
  await expect(answer).toBeVisible()
})

test('words wait for whoever leaves a new conversation, which is listed once one was sent', async ({
  page,
}) => {
  await openHome(page)
  await page.getByRole('tab', {name: 'Chat'}).tap()
  const field = page.getByPlaceholder('Message…')
  const openNewChat = async () => {
    await page.getByRole('button', {name: 'New message'}).tap()
    await page.getByPlaceholder('Search people').fill('studio')
    await page.getByText('@studio', {exact: true}).tap()
  }
  await openNewChat()
  await field.fill('Half a thought')
  await goBack(page)
  await expect(field).toHaveCount(0)
  await expect(page.getByText('No messages yet')).toHaveCount(0)

  await openNewChat()
  await expect(field).toHaveValue('Half a thought')
  await page.getByRole('button', {name: 'Send', exact: true}).tap()
  await goBack(page)
  await expect(page.getByText('You: Half a thought')).toBeVisible()
  await openNewChat()
  await expect(field).toHaveValue('')
})

test('words that were sent from the same conversation further up no longer wait below', async ({
  page,
}) => {
  await openHome(page)
  await page.getByRole('tab', {name: 'Chat'}).tap()
  await page.getByRole('button', {name: 'Ines Calder'}).first().tap()
  const field = page.getByPlaceholder('Message…')
  await field.fill('Said once')
  await page.getByRole('button', {name: 'More'}).last().tap()
  await page.getByRole('button', {name: 'View profile'}).tap()
  await page.getByRole('button', {name: 'Message', exact: true}).tap()
  await expect(field.last()).toHaveValue('Said once')
  await page.getByRole('button', {name: 'Send', exact: true}).last().tap()

  await goBack(page)
  await expect(field).toHaveCount(1)
  await goBack(page)
  await expect(field).toHaveValue('')
})

test('whoever wants to see all suggested people does not have to look for them', async ({page}) => {
  await openHome(page)
  await page.getByRole('tab', {name: 'Chat'}).tap()
  await page.getByRole('button', {name: 'See all'}).tap()
  await expect(page.getByRole('heading', {name: 'Suggestions'})).toBeInViewport()
})

test('a picture grows with each quick pinch, which is no tap', async ({page}) => {
  await openHome(page)
  await page.getByRole('tab', {name: 'Chat'}).tap()
  await page.getByRole('button', {name: 'Ines Calder'}).first().tap()
  await page.getByRole('button', {name: 'Ines Calder: Photo'}).tap()
  const middle = {x: 200, y: 400}
  await expect.poll(async () => (await pictureUnder(page, middle)).width).toBe(400)

  for (let time = 0; time < 2; time++) {
    const release = await pinch(page, middle, {from: 80, to: 170})
    await release()
  }
  // Two taps would act at once, one after a moment.
  await page.waitForTimeout(500)
  expect((await pictureUnder(page, middle)).width).toBeGreaterThan(600)
})

test('the conversations come into view where they stay', async ({page}) => {
  await openHome(page)
  const firstPlace = page.evaluate(async () => {
    for (;;) {
      const row = [...document.querySelectorAll('[role=button]')].find(
        ({textContent, clientHeight}) => textContent?.startsWith('Ines Calder') && clientHeight > 0,
      )
      if (row) return row.getBoundingClientRect().y
      await new Promise(requestAnimationFrame)
    }
  })
  await page.getByRole('tab', {name: 'Chat'}).tap()
  const row = page.getByRole('button', {name: 'Ines Calder'}).first()
  await expect(page.getByRole('button', {name: 'See all'})).toBeVisible()
  expect((await row.boundingBox())?.y).toBe(await firstPlace)
})
