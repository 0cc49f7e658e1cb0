import {refusal, service} from './testing/service'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useContentFilterStore} from './contentFiltering'
import {changeContentFilter, keepContentFilterLoaded} from './ownContentFilter'
import {useSessionStore} from './session/sessionStore'
import {aUser} from './testing/aUser'

const stored = (birthday: string | null, explicit: string) => ({
  me: {birthday, contentFilteringSettings: {explicit, suggestive: 'HIDE', aiGenerated: 'SHOW'}},
})
function signIn(id: string) {
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser(id))
}
const levels = () => useContentFilterStore.getState().settings
const settled = () => new Promise(resolve => setTimeout(resolve, 30))

beforeAll(async () => {
  await tokenStore.hydrate()
  keepContentFilterLoaded()
})
afterEach(() => useSessionStore.getState().signOut())

it.each([
  ['1990-01-01', 'SHOW', 'Show'],
  ['2020-01-01', 'SHOW', 'Blur'],
  ['2020-01-01', 'HIDE', 'Hide'],
  [null, 'SHOW', 'Blur'],
])('at sign-in, born %s with %s stored, explicit content is on %s', async (born, level, shown) => {
  service.answers({GetMyProfile: stored(born, level)})
  signIn('ada')
  await settled()

  expect(levels()).toEqual({explicit: shown, suggestive: 'Hide', aiGenerated: 'Show'})
})

it('gives the next user their own levels, and the defaults until then', async () => {
  service.answers({GetMyProfile: stored('1990-01-01', 'SHOW')})
  signIn('ada')
  await settled()
  useSessionStore.getState().signOut()

  service.answers({GetMyProfile: stored('1990-01-01', 'HIDE')})
  signIn('bo')
  expect(levels().explicit).toBe('Blur')
  await settled()
  expect(levels().explicit).toBe('Hide')
})

it('takes back a refused level, but not the one chosen after it', async () => {
  service.answers({GetMyProfile: stored('1990-01-01', 'BLUR')})
  signIn('ada')
  await settled()

  const answers = [
    refusal({code: 'BUSY'}),
    {user: {updateContentFilteringSettings: {success: true}}},
  ]
  service.answers({UpdateContentFilteringSettings: () => answers.shift() ?? {}})
  const outcomes = [
    changeContentFilter('explicit', 'Hide'),
    changeContentFilter('aiGenerated', 'Hide'),
  ]
  expect(levels()).toMatchObject({explicit: 'Hide', aiGenerated: 'Hide'})

  expect(await Promise.all(outcomes)).toEqual(['refused', 'saved'])
  expect(levels()).toMatchObject({explicit: 'Blur', aiGenerated: 'Hide'})
})

it('sends a level that was chosen before the others were known together with those', async () => {
  service.answers({
    GetMyProfile: stored('1990-01-01', 'SHOW'),
    UpdateContentFilteringSettings: {user: {updateContentFilteringSettings: {success: true}}},
  })
  signIn('ada')
  expect(await changeContentFilter('aiGenerated', 'Hide')).toBe('saved')
  expect(levels()).toEqual({explicit: 'Show', suggestive: 'Hide', aiGenerated: 'Hide'})
})

it('keeps a level that has arrived, though the answer got lost', async () => {
  let level = 'SHOW'
  service.answers({
    GetMyProfile: () => stored('1990-01-01', level),
    UpdateContentFilteringSettings() {
      level = 'HIDE'
      throw new TypeError('cut off')
    },
  })
  signIn('ada')
  expect(await changeContentFilter('explicit', 'Hide')).toBe('saved')
  expect(levels().explicit).toBe('Hide')
})
