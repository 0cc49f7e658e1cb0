import {service} from '@/data/repositories/testing/service'
import {renderHook, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {getGraphQLClient} from '@/data/client/graphqlClient'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {useExploreSearchElements} from './useExploreSearch'

it('finds elements by colour alone, and only those that were asked for', async () => {
  useSessionStore.getState().signIn(aUser('ines'))
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  const asked: object[] = []
  service.answers({
    SearchGlobalElementTiles(variables) {
      asked.push(variables)
      const results = [{element: {__typename: 'MediaElementTile', id: 'vase'}}]
      return {searchElements: {results, meta: {nextPageCursor: null}}}
    },
  })
  const {result, rerender} = renderHook(useExploreSearchElements, {
    initialProps: {searchTerm: ' ', searchColor: 'reddish'},
    wrapper: ({children}: {children: ReactNode}) => (
      <Provider value={getGraphQLClient()}>{children}</Provider>
    ),
  })
  expect(result.current.fetching).toBe(false)

  const choices = {sourceOption: 'following', elementType: 'videos', sortBy: 'latest'} as const
  rerender({searchTerm: ' ', searchColor: '#e63946', ...choices})
  await waitFor(() => expect(result.current.elements).toMatchObject([{id: 'vase'}]))
  expect(asked).toEqual([
    {
      searchTerm: '',
      searchColor: 'E63946',
      followerId: 'ines',
      contentType: 'VIDEO',
      order: 'LATEST',
      origin: 'SEARCH_BOX',
      viewerId: 'ines',
      meta: {pageSize: 120},
    },
  ])
})
