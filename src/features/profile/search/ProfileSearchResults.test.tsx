import {service} from '@/data/repositories/testing/service'
import {act, screen, waitFor} from '@testing-library/react'
import {useEffect, useState} from 'react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {DEFAULT_PROFILE_SEARCH_FILTERS} from '@/data/repositories/records/users'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ProfileSearchResults} from './ProfileSearchResults'

let search: (term: string) => void

function Page() {
  const [term, setTerm] = useState('')
  useEffect(() => {
    search = setTerm
  }, [])
  return (
    <ProfileSearchResults
      userId="ben"
      username="ben"
      searchTerm={term}
      filters={DEFAULT_PROFILE_SEARCH_FILTERS}
      onCollectionPress={() => {}}
    />
  )
}

it('shows what was found before, and what follows it, though a search for it anew has failed', async () => {
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
  let isBusy = false
  const pages: (string | undefined)[] = []
  service.answers({
    ProfileSearchClusters: {clusters: {items: [], meta: {}}},
    SearchProfileElementTiles({searchTerm, meta: {pageCursor}}) {
      pages.push(pageCursor)
      if (isBusy && !pageCursor) return {errors: [{message: 'Busy'}]}
      const element = {__typename: 'MediaElementTile', id: searchTerm + pageCursor, aspectRatio: 1}
      const nextPageCursor = pageCursor ? null : 'next'
      return {searchElements: {results: [{element}], meta: {nextPageCursor}}}
    },
  })
  renderScreen('Profile', Page)
  async function findWithAllPages(term: string) {
    pages.length = 0
    act(() => search(term))
    await waitFor(() => expect(pages).toEqual([undefined, 'next']))
    expect(await screen.findByTestId('found-elements')).toBeTruthy()
  }
  await findWithAllPages('pot')
  await findWithAllPages('cup')
  isBusy = true
  await findWithAllPages('pot')
})
