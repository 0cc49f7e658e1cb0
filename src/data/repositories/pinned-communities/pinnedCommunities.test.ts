import {act, renderHook} from '@testing-library/react'
import {getStorage} from '@/platform/storage'
import type {Community} from '../records/communities'
import {repositories} from '../repositories'
import {useSessionStore} from '../session/sessionStore'
import {aCommunity} from '../testing/aCommunity'
import {aUser} from '../testing/aUser'
import {
  notePinnedMembership,
  syncPinnedCommunities,
  usePinnedCommunities,
} from './pinnedCommunities'

const listCommunities = jest.fn<Promise<Community[]>, []>()
const joined = {viewerIsMember: true}
const own = {viewerIsMember: true, viewerIsOwner: true}

function open() {
  const {result} = renderHook(usePinnedCommunities)
  const ids = (list: 'mine' | 'others') => result.current[list].map(({id}) => id).join(' ')
  return {
    shown: () => `${ids('mine')} | ${ids('others')}`,
    ready: () => result.current.ready,
    sync: (...answer: Community[]) => {
      listCommunities.mockResolvedValueOnce(answer)
      return act(syncPinnedCommunities)
    },
    note: (community: Community, isMember: boolean) =>
      act(() => notePinnedMembership(community, isMember)),
  }
}

beforeEach(() => {
  jest.replaceProperty(repositories, 'communities', {...repositories.communities, listCommunities})
  useSessionStore.getState().signIn(aUser('ada'))
})
afterEach(() => {
  act(() => useSessionStore.getState().signOut())
  jest.restoreAllMocks()
})

it('follows the service, but leaves what is known in its place', async () => {
  const {shown, sync} = open()
  const list = [aCommunity('film', joined), aCommunity('tents'), aCommunity('mine', own)]
  await sync(...list)
  expect(shown()).toBe('mine film | tents')

  await sync(aCommunity('new'), ...list.toReversed())
  expect(shown()).toBe('mine film | tents new')

  // Left on another phone; the own one is missing from the answer.
  await sync(aCommunity('film'), aCommunity('tents', joined))
  expect(shown()).toBe('mine tents | new film')
})

it('shows a change of membership at once, and never an answer that may be older', async () => {
  const {shown, sync, note} = open()
  await sync(aCommunity('film', joined), aCommunity('tents'))
  const {promise, resolve} = Promise.withResolvers<Community[]>()
  listCommunities.mockReturnValueOnce(promise)
  listCommunities.mockResolvedValueOnce([aCommunity('film', joined), aCommunity('tents', joined)])
  const underWay = syncPinnedCommunities()
  note(aCommunity('tents', joined), true)
  expect(shown()).toBe('film tents | ')
  await act(async () => {
    resolve([aCommunity('film', joined), aCommunity('tents')])
    await underWay
  })
  expect(shown()).toBe('film tents | ')

  note(aCommunity('own', own), true)
  note(aCommunity('film'), false)
  expect(shown()).toBe('own tents | film')
})

it('is ready once something is known, be it nothing at all, and asks again by itself until then', async () => {
  jest.useFakeTimers()
  const {ready} = open()
  listCommunities.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce([])
  void syncPinnedCommunities()
  await act(() => jest.advanceTimersByTimeAsync(1_000))
  expect(ready()).toBe(false)
  await act(() => jest.advanceTimersByTimeAsync(1_000))
  expect(ready()).toBe(true)
  jest.useRealTimers()
})

it('knows the communities at the next start, and forgets them with their user', async () => {
  const {shown, sync} = open()
  await sync(aCommunity('film', joined), aCommunity('tents'))
  expect(communitiesAtNextStart()).toMatchObject({
    mine: [{id: 'film'}],
    others: [{id: 'tents'}],
    ready: true,
  })

  act(() => useSessionStore.getState().signOut())
  expect(shown()).toBe(' | ')
  expect(getStorage('community-picker').getAllKeys()).toEqual([])
})

function communitiesAtNextStart() {
  let communities: unknown
  jest.isolateModules(() => {
    // With a React of its own.
    const {renderHook: render} = require('@testing-library/react/pure') as {
      renderHook: typeof renderHook
    }
    const pinned = require('./pinnedCommunities') as typeof import('./pinnedCommunities')
    communities = render(pinned.usePinnedCommunities).result.current
  })
  return communities
}
