import {service} from '@/data/repositories/testing/service'
import {screen, waitFor} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {
  DEFAULT_CONTENT_FILTERING,
  useContentFilterStore,
} from '@/data/repositories/contentFiltering'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ClustersTab} from './ClustersTab'

const collection = (name: string, notSafeForWorkStatus: string | null) => ({
  __typename: 'Cluster',
  id: name,
  name,
  owner: {__typename: 'UserPublicProfile', id: 'ines', username: 'ines'},
  cover: {__typename: 'StaticImage', url: 'https://media.test/cover', notSafeForWorkStatus},
})

it.each([
  ['shows what comes after pages of hidden collections', 3, 'Harbours'],
  ['gives up after many of them', Infinity, 'No collections found'],
])('%s', async (_, hiddenPages, text) => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useContentFilterStore.setState({settings: {...DEFAULT_CONTENT_FILTERING, explicit: 'Hide'}})
  service.answers({
    SearchClusters: ({meta}) => {
      const page = Number(meta.pageCursor ?? 0)
      const isHidden = page < hiddenPages
      const ownerless = {...collection('Lost', null), owner: null}
      const items = isHidden
        ? [collection(`${page}`, 'EXPLICIT')]
        : [ownerless, collection('Harbours', null)]
      const nextPageCursor = isHidden ? `${page + 1}` : null
      return {searchClusters: {items, meta: {nextPageCursor}}}
    },
  })

  renderScreen('Search', () => (
    <ClustersTab searchTerm={text} bottomInset={0} onClusterPress={() => {}} />
  ))
  await waitFor(() => expect(screen.getByText(text)).toBeTruthy())
})
