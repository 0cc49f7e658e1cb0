import {service} from '@/data/repositories/testing/service'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {AllElementsScreen} from './AllElementsScreen'

const meta = {__typename: 'ListMetadata', count: 0, nextPageCursor: null}
const POT = {__typename: 'MediaElementTile', id: 'pot', aspectRatio: 1}

it('holds what was found last until the next search is answered', async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
  service.answers({
    GetAllElementsUser: {allElements: {__typename: 'List', items: [], meta}},
    SearchProfileElementTiles: ({searchTerm}) =>
      searchTerm === 'pot'
        ? {
            searchElements: {
              __typename: 'List',
              results: [{__typename: 'Found', element: POT}],
              meta,
            },
          }
        : new Promise(() => {}),
  })
  renderScreen('AllElements', AllElementsScreen)
  const search = (term: string) =>
    act(async () => {
      const field = screen.getByPlaceholderText('Search')
      fireEvent.change(field, {target: {value: term}})
      fireEvent.keyDown(field, {key: 'Enter'})
    })
  const asked = () => service.sent().filter(name => name === 'SearchProfileElementTiles').length

  await act(async () => fireEvent.click(screen.getByRole('button', {name: 'Search'})))
  await search('pot')
  expect(await screen.findByTestId('found-elements')).toBeTruthy()

  await search('')
  expect(screen.queryByTestId('found-elements')).toBeNull()
  expect(asked()).toBe(1)

  await search('cup')
  await waitFor(() => expect(asked()).toBe(2))
  expect(screen.getByTestId('found-elements')).toBeTruthy()
})
