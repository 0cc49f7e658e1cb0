import {service} from '@/data/repositories/testing/service'
import {screen} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {
  DEFAULT_CONTENT_FILTERING,
  useContentFilterStore,
} from '@/data/repositories/contentFiltering'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {SelectClusterElementsScreen} from './SelectClusterElementsScreen'

it('offers no pictures that the user hides, and blurs those that are to be blurred', async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ada'))
  useContentFilterStore
    .getState()
    .setSettings({...DEFAULT_CONTENT_FILTERING, explicit: 'Hide', suggestive: 'Blur'})
  const picture = (id: string, notSafeForWorkStatus: string) => ({
    __typename: 'SearchElement',
    id,
    image: {__typename: 'ElementImage', url: `https://m.example/${id}.jpg`, aspectRatio: 1},
    notSafeForWorkStatus,
    generatedCaption: {text: id},
  })
  const items = [
    picture('nude', 'EXPLICIT'),
    picture('swim', 'SUGGESTIVE'),
    picture('sand', 'SAFE'),
  ]
  service.answers({SearchGlobalElementsUser: {search: {elements: {items, meta: {}}}}})
  renderScreen('SelectClusterElements', SelectClusterElementsScreen, {
    clusterId: 'beach',
    searchTerm: 'Beach',
  })

  const choices = await screen.findAllByRole('checkbox')
  const filters = choices.map(choice => choice.querySelector('img')?.style.filter)
  expect(filters).toEqual(['blur(40px)', ''])
})
