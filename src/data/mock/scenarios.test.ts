import {useContentFilterStore} from '@/data/repositories/contentFiltering'
import {withContentFilter} from './contentFilter'
import {withScenario} from './scenarios'
import {soon} from './testing/mockSession'

const likes: string[] = []
const repository = {
  name: 'pictures',
  count: () => 3,
  like: async (id: string) => void likes.push(id),
  getMe: async () => ({id: 'u-me'}),
  list: async () => ({
    items: [{id: 'calm'}, {id: 'bare', nsfw: 'EXPLICIT'}, {id: 'drawn', aiGenerated: true}],
    nextCursor: '1',
  }),
}

it('leaves out what the user hides, and keeps the page going', async () => {
  const settings = {explicit: 'Hide', suggestive: 'Blur', aiGenerated: 'Blur'} as const
  useContentFilterStore.setState({settings})

  expect(await withContentFilter(repository).list()).toEqual({
    items: [{id: 'calm'}, {id: 'drawn', aiGenerated: true}],
    nextCursor: '1',
  })
})

it('fails after the fact in the failing world, except for who I am', async () => {
  const failing = withScenario(repository, 'activity', 'error')

  await expect(failing.like('calm')).rejects.toMatchObject({
    name: 'MockScenarioError',
    message: '[mock:error] activity.like 模拟失败',
  })
  expect(likes).toEqual(['calm'])
  expect(await failing.getMe()).toEqual({id: 'u-me'})
  expect(failing.count()).toBe(3)
})

it('lets one sign in to the failing world', async () => {
  jest.resetModules()
  jest.useFakeTimers()
  process.env.EXPO_PUBLIC_MOCK_SCENARIO = 'error'
  const {repositories} = jest.requireActual<typeof import('@/data/repositories/repositories')>(
    '@/data/repositories/repositories',
  )
  const {useSessionStore} = jest.requireActual<
    typeof import('@/data/repositories/session/sessionStore')
  >('@/data/repositories/session/sessionStore')
  const {auth, feed} = repositories

  expect(await soon(auth.login({identifier: 'wren', password: 'long enough'}))).toEqual({ok: true})
  useSessionStore.getState().signIn(await soon(feed.getMe()))
  await soon(feed.getMyLandingProfile())
  await expect(soon(feed.getForYouFeed(null))).rejects.toThrow('模拟失败')
  jest.useRealTimers()
})

it('has empty pages in the empty world', async () => {
  const empty = withScenario(repository, 'shop', 'empty')

  expect(await empty.list()).toEqual({items: [], nextCursor: null})
})
