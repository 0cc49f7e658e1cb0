import {DEFAULT_CONTENT_FILTERING} from '@/data/repositories/contentFiltering'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {getStorage} from '@/platform/storage'
import {mockChat} from '../chat/mockChat'
import {addComment, topComments} from '../comments/mockComments'
import {soon, startMockSession} from '../testing/mockSession'
import {MockAccountRepository} from './MockAccountRepository'
import {MockAuthRepository} from './MockAuthRepository'
import {MockCommunityRepository} from './MockCommunityRepository'
import {MockFeedRepository} from './MockFeedRepository'
import {MockProfileRepository} from './MockProfileRepository'

const account = new MockAccountRepository()
const auth = new MockAuthRepository()
const communities = new MockCommunityRepository()
const feeds = new MockFeedRepository()
const profiles = new MockProfileRepository()

beforeAll(startMockSession)

it('keeps the filter levels across restarts', async () => {
  const levels = {explicit: 'Hide', suggestive: 'Show', aiGenerated: 'Blur'} as const
  await soon(account.updateContentFiltering(levels))

  expect(await soon(account.getContentFiltering())).toEqual(levels)
  expect(JSON.parse(getStorage('vellix-mock-backend').getString('contentFiltering') ?? '')).toEqual(
    levels,
  )
})

it('shows a changed name everywhere', async () => {
  const profile = await soon(account.getEditableProfile())
  const changed = {...profile, username: 'wren.holt', fullName: 'Wren Holt', bio: 'Light.'}
  addComment('four', 'Written before')
  const inGroup = () => mockChat.conversation('conv_mock_group').participants[0]?.user
  expect(inGroup()).toMatchObject({name: 'Wren'})

  expect(await soon(account.saveProfile({...changed, username: ' Taken '}))).toMatchObject({
    success: false,
    reason: 'username_update_failed',
  })
  expect(await soon(account.saveProfile(changed))).toEqual({success: true})

  expect(useSessionStore.getState().user).toMatchObject({username: 'wren.holt'})
  expect(await soon(feeds.getMe())).toMatchObject({fullName: 'Wren Holt'})
  expect(await soon(profiles.getProfile())).toMatchObject({username: 'wren.holt', bio: 'Light.'})
  expect(topComments('four')[0]?.author).toMatchObject({name: 'Wren Holt'})
  expect(inGroup()).toMatchObject({name: 'Wren Holt'})
})

it('refuses the wrong password', async () => {
  const newPassword = 'a longer one'
  const update = (password: string) => soon(account.updatePassword({password, newPassword}))

  expect(await update('badcredential')).toEqual({didSave: false, error: null})
  expect(await update('anything else')).toEqual({didSave: true})
})

it('offers the channels of joined communities', async () => {
  const [largest] = await communities.listCommunities()
  await communities.join(largest?.id ?? '')
  await communities.join(largest?.id ?? '')
  const created = await communities.create({name: 'Ceramics', description: null, rules: null})

  expect((await communities.getCommunity(largest?.id ?? ''))?.memberCount).toBe(257)
  expect(created.id).toMatch(/000000000004$/)
  expect((await account.getHomeChannels()).communities.map(({name}) => name)).toEqual([
    '每日穿搭',
    'Ceramics',
  ])
})

it.each([
  ['haltnow', {ok: false, messageKey: 'auth.accountSuspended'}],
  ['7 chars', {ok: false, messageKey: 'auth.loginFailed'}],
  ['8 chars!', {ok: true}],
])('logs in with "%s"', async (password, result) => {
  expect(await soon(auth.login({identifier: 'Partner@x.example', password}))).toEqual(result)
})

it('signs a newcomer up under the chosen name, with nothing of whoever came before', async () => {
  await account.setHomeChannels(['forYou'])
  const form = {email: 'ana@x.example', password: 'long enough', age: 30, gender: null}
  await soon(auth.createIncompleteSignupSession(form.email, form.password))

  expect(await soon(auth.submitSignup({...form, fullName: 'Ana', username: 'TEST'}))).toMatchObject(
    {
      field: 'username',
    },
  )
  expect(await soon(auth.submitSignup({...form, fullName: 'Ana', username: 'ana'}))).toEqual({
    ok: true,
  })
  expect(await soon(feeds.getMe())).toMatchObject({username: 'ana', fullName: 'Ana'})
  expect(await soon(feeds.getMyLandingProfile())).toMatchObject({numberOfElements: 0})
  expect(await soon(account.getEditableProfile())).toMatchObject({bio: ''})
  expect(await soon(account.getContentFiltering())).toEqual(DEFAULT_CONTENT_FILTERING)
  const channels = await account.getHomeChannels()
  expect(channels).toMatchObject({mine: expect.arrayContaining(['art']), communities: []})
})
