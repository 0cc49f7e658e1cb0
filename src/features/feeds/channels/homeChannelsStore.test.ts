import {act, renderHook} from '@testing-library/react'
import type {HomeChannelsInfo} from '@/data/repositories/records/account'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {getStorage} from '@/platform/storage'
import {setOnline} from '@/platform/testing/setOnline'
import {syncHomeChannels, useHomeChannels} from './homeChannelsStore'

const service = {
  getHomeChannels: jest.fn<Promise<HomeChannelsInfo>, []>(),
  setHomeChannels: jest.fn(async (channels: string[]) => channels),
}
const FIXED = ['forYou', 'following']
const answer = (mine: string[] | null) => ({catalog: [], mine, communities: []})

function open() {
  const {result} = renderHook(useHomeChannels)
  return {
    mine: () => result.current.mine.slice(FIXED.length),
    choose: (...keys: string[]) => act(async () => result.current.setMine(keys)),
    sync: () => act(syncHomeChannels),
  }
}

beforeEach(() => {
  jest.replaceProperty(repositories, 'account', {...repositories.account, ...service})
  useSessionStore.getState().signIn(aUser('ada'))
})
afterEach(() => {
  act(() => useSessionStore.getState().signOut())
  jest.restoreAllMocks()
})

it('sends quick changes in order, and a refusal takes back none but its own', async () => {
  const {mine, choose} = open()
  await choose('art', 'film')
  const refuseFirst: (() => void)[] = []
  service.setHomeChannels.mockImplementationOnce(
    () => new Promise((_resolve, reject) => refuseFirst.push(() => reject(new Error('busy')))),
  )
  await choose('art')
  await choose('film')
  expect(service.setHomeChannels.mock.lastCall).toEqual([[...FIXED, 'art']])

  await act(async () => refuseFirst[0]?.())
  expect(mine()).toEqual(['film'])
  expect(service.setHomeChannels.mock.lastCall).toEqual([[...FIXED, 'film']])

  service.setHomeChannels.mockRejectedValueOnce(new Error('busy'))
  await choose('campus')
  expect(mine()).toEqual(['film'])
  expect(getStorage('home-channels').getString('order')).toBe('["forYou","following","film"]')
})

it('shows what the service has when an answer gets lost, if need be once it can be asked', async () => {
  const {mine, choose} = open()
  service.setHomeChannels.mockRejectedValueOnce(new Error('cut'))
  service.getHomeChannels.mockResolvedValueOnce(answer([...FIXED, 'art']))
  await choose('art')
  expect(mine()).toEqual(['art'])

  setOnline(false)
  service.setHomeChannels.mockRejectedValueOnce(new Error('offline'))
  service.getHomeChannels.mockRejectedValueOnce(new Error('offline'))
  await choose('film')
  expect(mine()).toEqual(['art'])
  service.getHomeChannels.mockResolvedValueOnce(answer([...FIXED, 'film']))
  await act(async () => setOnline(true))
  expect(mine()).toEqual(['film'])
})

it('takes over what the service knows, but not past a newer choice', async () => {
  const {mine, choose, sync} = open()
  service.getHomeChannels.mockResolvedValueOnce(answer([...FIXED, 'film']))
  await sync()
  expect(mine()).toEqual(['film'])

  service.getHomeChannels.mockImplementationOnce(async () => {
    await choose('art')
    return answer([...FIXED, 'film'])
  })
  await sync()
  expect(mine()).toEqual(['art'])
})

it('tells the service the choice if it has none', async () => {
  const {choose, sync} = open()
  await choose('art')
  service.setHomeChannels.mockClear()
  service.getHomeChannels.mockResolvedValueOnce(answer(null))
  await sync()
  expect(service.setHomeChannels).toHaveBeenCalledWith([...FIXED, 'art'])
})

it('starts the next user on this phone with all channels', async () => {
  const {mine, choose} = open()
  await choose('art')
  act(() => useSessionStore.getState().signOut())
  expect(mine()).toHaveLength(6)
  expect(getStorage('home-channels').getAllKeys()).toEqual([])
})

it('sends a choice once more that was still on its way when the app was closed', async () => {
  service.setHomeChannels.mockReturnValueOnce(new Promise(() => {}))
  await open().choose('art')
  service.setHomeChannels.mockClear()
  service.getHomeChannels.mockResolvedValueOnce(answer([...FIXED, 'film']))

  await jest.isolateModulesAsync(async () => {
    const data = require('@/data/repositories/repositories')
    jest.replaceProperty(data.repositories, 'account', service)
    await require('./homeChannelsStore').syncHomeChannels()
  })
  expect(service.setHomeChannels).toHaveBeenCalledWith([...FIXED, 'art'])
  expect(getStorage('home-channels').getString('order')).toBe('["forYou","following","art"]')
})
