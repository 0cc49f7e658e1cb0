import {expect, type Page, test} from '@playwright/test'
import {en} from '../src/i18n/en'
import {zh} from '../src/i18n/zh'

const languages = [
  {language: 'en', texts: en, reducedMotion: 'no-preference'},
  {language: 'zh', texts: zh, reducedMotion: 'reduce'},
] as const

for (const {language, texts, reducedMotion} of languages) {
  test(`signs a stranger up, in and in again (${language}, motion: ${reducedMotion})`, async ({
    page,
  }, {project}) => {
    test.setTimeout(90_000)
    await page.emulateMedia({reducedMotion})
    await page.addInitScript(
      code => localStorage.setItem('preferences\\preferredLanguage', code),
      language,
    )
    const {common, community, onboarding, onboardingInterests} = texts
    const home = page.getByLabel(community.tab.home, {exact: true})
    const press = (name: string) => page.getByRole('button', {name, exact: true}).click()
    const answer = async (question: string, text: string) => {
      await expect(page.getByRole('heading', {name: question})).toBeInViewport({ratio: 1})
      await page.getByRole('textbox').fill(text)
      await press(common.continue)
    }

    await page.goto('/')
    await passIntro(page, onboarding)
    await answer(onboarding.emailTitle, `nia.${language}@example.com`)
    await answer(onboarding.passwordTitle, 'a long secret')
    await answer(onboarding.phone.title, '+1 415 555 0123')
    if (project.name === 'service') {
      await expect(page.getByText(onboarding.phone.errors.sendCodeFailed)).toBeVisible()
      await press(common.skip)
    } else {
      await answer(onboarding.confirmCode.title, '908172')
    }
    await answer(onboarding.fullNameTitle, 'Nia Lark')
    await answer(onboarding.age.title, '30')
    await expect(page.getByRole('heading', {name: onboarding.gender.title})).toBeVisible()

    // Goes on where it stood.
    await page.reload()
    await press(onboarding.gender.nonBinary)
    await answer(onboarding.username.title, `nia.${language}`)
    await expect(page.getByRole('heading', {name: onboardingInterests.title})).toBeVisible()
    for (const topic of ['Painting', 'Posters', 'Street']) await press(topic)
    await page.getByRole('button', {name: '3 / 3'}).click()
    await expect(home).toBeVisible()

    // As after signing out: the next user starts with the intro and an empty form.
    // The app itself stores its user again as soon as it has read who that is.
    await page.goto('/favicon.ico')
    await page.evaluate(() => localStorage.removeItem('vellix-session\\user'))
    await page.goto('/')
    await passIntro(page, onboarding)
    await expect(page.getByRole('textbox')).toHaveValue('')
    const welcome = page.getByRole('heading', {name: onboarding.login.welcomeBackTitle})
    await press(common.login)
    await expect(welcome).toBeInViewport({ratio: 1})
    await press(common.back)
    await answer(onboarding.emailTitle, 'wren@tavik.example')
    await expect(welcome).toBeVisible()
    await page.getByPlaceholder(onboarding.login.identifierPlaceholder).fill('wren@tavik.example')
    await page.getByPlaceholder(common.password).fill('a long secret')
    await press(onboarding.login.signIn)
    await expect(home).toBeVisible()
  })
}

async function passIntro(page: Page, {start, getStarted}: {start: string; getStarted: string}) {
  const last = page.getByRole('button', {name: getStarted, exact: true})
  await expect(async () => {
    if (await last.isHidden()) await page.getByRole('button', {name: start, exact: true}).click()
    await expect(last).toBeVisible({timeout: 500})
  }).toPass()
  await last.click()
}
