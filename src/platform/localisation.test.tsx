import {act, render, screen} from '@testing-library/react'
import {useTranslation} from 'react-i18next'
import type {TextKey} from '@/i18n/texts'
import {WEBSITE_ORIGIN} from './config'
import {i18n} from './localisation'

beforeEach(() => i18n.changeLanguage('en'))

describe('the start language', () => {
  it.each([
    {stored: undefined, language: 'zh'},
    {stored: 'ko', language: 'ko'},
    {stored: 'pt-BR', language: 'zh'},
    {stored: 'EN', language: 'zh'},
  ])('is $language when $stored is stored', ({stored, language}) => {
    jest.isolateModules(() => {
      const {getStorage} = jest.requireActual<typeof import('./storage')>('./storage')
      if (stored) getStorage('preferences').set('preferredLanguage', stored)

      const fresh = jest.requireActual<typeof import('./localisation')>('./localisation')

      expect(fresh.i18n.language).toBe(language)
    })
  })
})

it.each([
  {language: 'en', count: 0, text: '0 Collections'},
  {language: 'en', count: 1, text: '1 Collection'},
  {language: 'fr', count: 0, text: '0 collection'},
  {language: 'fr', count: 1_000_000, text: '1000000 collections'},
  {language: 'zh', count: 1, text: '1 个合集'},
])('says $text in $language', async ({language, count, text}) => {
  await i18n.changeLanguage(language)

  expect(i18n.t('common.clusterCount', {count})).toBe(text)
})

it('finds a singular under the bare key', () => {
  expect(i18n.t('cluster.elementCount', {count: 1})).toBe('1 element')
  expect(i18n.t('cluster.elementCount', {count: 3})).toBe('3 elements')
})

it('shows an empty text as nothing, a missing one in English, an unknown one as its key', async () => {
  await i18n.changeLanguage('ja')

  expect(i18n.t('activity.followedCollectionLeading')).toBe('')
  expect(i18n.t('common.close')).toBe('Close')
  const unknown = 'home.channels.{{name}}: new'
  expect(i18n.t(unknown as TextKey, {name: 'x'})).toBe(unknown)
})

it('puts values in as they were typed', () => {
  expect(i18n.t('toast.savedToCluster', {name: '<b> & {{count}} $t(common.ok)'})).toBe(
    'Saved to <b> & {{count}} $t(common.ok)',
  )
  expect(i18n.t('settings.buildNumber', {buildNumber: 12})).toBe('Build (12)')
})

it('changes the texts on screen with the language', async () => {
  render(<SaveLabel />)
  expect(screen.getByText('Save')).toBeTruthy()

  await act(() => i18n.changeLanguage('zh'))

  expect(screen.getByText('保存')).toBeTruthy()
})

it('shows the address that its links open', () => {
  expect(`https://${i18n.t('settings.websitePlaceholder')}`).toBe(WEBSITE_ORIGIN)
})

function SaveLabel() {
  const {t} = useTranslation()
  return <span>{t('common.save')}</span>
}
