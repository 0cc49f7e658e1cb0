import {refusal, service} from '../testing/service'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {getGraphQLClientSnapshot} from '@/data/client/graphqlClient'
import type {PublicProfileDetails} from '@/data/operations/profiles'
import {assetNumber} from '@/platform/pictures/assetNumber'
import {getStorage} from '@/platform/storage'
import {mockAssetUrl} from '../assetAddress'
import {treatmentFor, useContentFilterStore} from '../contentFiltering'
import type {MeSummary} from '../records/users'
import {repositories} from '../repositories'
import {setKnownLandingProfile, shouldLandOnSearch} from './landingFacts'
import {onSignOut} from './onSignOut'
import {endExpiredSession, onSessionExpired} from './sessionExpiry'
import {requireUserId, useSessionStore} from './sessionStore'
import {signupSession} from './signupSession'
import {
  getFollowingCacheKey,
  readCachedFollowingData,
  readCachedMyProfile,
  saveCachedForYouData,
  saveCachedMyFollowers,
  saveCachedMyProfile,
} from './snapshots'

const INES: MeSummary = {
  id: 'u-ines',
  username: 'ines',
  fullName: 'Ines Prado',
  avatar: {uri: 'https://media.test/ines.jpg'},
  hasVerifiedProfile: false,
}
const session = getStorage('vellix-session')
const aProfile = (id: string, avatarUrl: string | null = null): PublicProfileDetails => ({
  id,
  avatarUrl,
  name: null,
  username: id,
  bio: null,
  websiteUrl: null,
  socialLinks: null,
  isFollowed: null,
  isBlockedByUser: null,
  statistics: null,
  verifiedProfile: null,
})

function startAnew<Module>(load: () => Module): Module {
  let module: Module | undefined
  jest.isolateModules(() => {
    module = load()
  })
  return module!
}

describe('signing out', () => {
  const signInAndLeaveTraces = () => {
    useSessionStore.getState().signIn(INES)
    tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
    saveCachedForYouData(INES.id, {forYou: null})
    saveCachedMyProfile(INES.id, aProfile(INES.id))
    saveCachedMyFollowers(INES.id, [])
    saveCachedMyProfile('u-tomas', aProfile('u-tomas'))
    setKnownLandingProfile({numberOfElements: 3, userCreatedAt: '2026-08-01T00:00:00.000Z'})
    useContentFilterStore
      .getState()
      .setSettings({explicit: 'Show', suggestive: 'Show', aiGenerated: 'Show'})
  }

  it.each([
    ['by hand', () => useSessionStore.getState().signOut()],
    ['because the session expired', endExpiredSession],
  ])('%s leaves nothing of the user behind', (_how, leave) => {
    signInAndLeaveTraces()
    const forgetDraft = jest.fn()
    onSignOut(forgetDraft)
    const {version} = getGraphQLClientSnapshot()

    leave()

    expect(useSessionStore.getState()).toMatchObject({status: 'signedOut', user: null})
    expect(session.getAllKeys()).toEqual([])
    expect(getStorage('element-count').getAllKeys()).toEqual([])
    expect(getStorage('feed-data-cache').getAllKeys()).toEqual([])
    expect(getStorage('profile-data-cache').getAllKeys()).toEqual(['my-profile-v1-u-tomas'])
    expect(tokenStore.get()).toEqual({accessToken: null, refreshToken: null})
    expect(getGraphQLClientSnapshot().version).toBe(version + 1)
    expect(forgetDraft).toHaveBeenCalledTimes(1)
    expect(treatmentFor({nsfw: 'EXPLICIT'}, useContentFilterStore.getState().settings)).toBe('Blur')
  })

  it('tells the user of an expiry once, and only somebody who was signed in', () => {
    const tell = jest.fn(() => useSessionStore.getState().status)
    onSessionExpired(tell)
    endExpiredSession()
    expect(tell).not.toHaveBeenCalled()

    useSessionStore.getState().signIn(INES)
    endExpiredSession()
    endExpiredSession()

    expect(tell).toHaveBeenCalledTimes(1)
    expect(tell).toHaveReturnedWith('signedOut')
  })
})

it('ends when the service no longer renews the tokens', async () => {
  const tell = jest.fn()
  onSessionExpired(tell)
  useSessionStore.getState().signIn(INES)
  tokenStore.set({accessToken: 'expired', refreshToken: 'revoked'})
  service.answers({
    GetMyProfile: refusal({code: 'UNAUTHENTICATED'}),
    RefreshAccessToken: refusal({code: 'UNAUTHENTICATED'}),
  })

  await expect(repositories.feed.getMe()).rejects.toMatchObject({kind: 'unauthenticated'})

  expect(useSessionStore.getState().status).toBe('signedOut')
  expect(tell).toHaveBeenCalledTimes(1)
})

describe('a restart', () => {
  const storedUser = () =>
    startAnew(
      () => require('./sessionStore') as typeof import('./sessionStore'),
    ).useSessionStore.getState()

  afterEach(() => useSessionStore.getState().signOut())

  it('finds the user signed in, without the number of a bundled picture', () => {
    useSessionStore.getState().signIn(INES)
    expect(storedUser()).toMatchObject({status: 'signedIn', user: INES})

    useSessionStore.getState().updateUser({...INES, avatar: 12})
    expect(storedUser().user).toEqual({...INES, avatar: null})
  })

  it.each(['{"id":', 'null', '7', '[]', '{"id":7}', '{"username":"ines"}'])(
    'takes the broken user %s for nobody',
    stored => {
      session.set('user', stored)
      expect(storedUser()).toMatchObject({status: 'signedOut', user: null})
    },
  )
})

it('acts for the account being set up until somebody signs in', () => {
  expect(requireUserId).toThrow('需要登录')

  signupSession.set('u-new')
  signupSession.setLastRoute('Age')
  expect(requireUserId()).toBe('u-new')
  signupSession.set('u-new')
  expect(signupSession.getLastRoute()).toBe('Age')
  signupSession.set('u-other')
  expect(signupSession.getLastRoute()).toBeNull()

  useSessionStore.getState().signIn(INES)
  expect(requireUserId()).toBe('u-ines')
  expect(signupSession.get()).toBeNull()
  useSessionStore.getState().signOut()
})

it('takes a fresher record of the signed-in user only', () => {
  const {signIn, updateUser, signOut} = useSessionStore.getState()
  updateUser(INES)
  expect(session.getAllKeys()).toEqual([])

  signIn(INES)
  updateUser({...INES, id: 'u-tomas'})
  expect(useSessionStore.getState().user).toEqual(INES)
  signOut()
})

it.each([
  ['2026-07-10T00:00:00.000Z', 9, true],
  ['2026-07-10T00:00:00.000Z', 10, false],
  ['2026-07-09T23:59:59.000Z', 9, false],
  ['some day', 9, false],
])('with an account of %s and %i elements lands on the search: %s', (createdAt, count, lands) => {
  setKnownLandingProfile({numberOfElements: count, userCreatedAt: createdAt})
  expect(shouldLandOnSearch()).toBe(lands)
})

describe('a snapshot', () => {
  it('shows the same bundled picture after a restart, though its number is another', () => {
    const picture = assetNumber(require('../../../../assets/images/mock/mock-1.jpg'))
    saveCachedMyProfile('u-1', aProfile('u-1', mockAssetUrl(picture)))

    Reflect.deleteProperty(globalThis, Symbol.for('react-native-web.AssetRegistry'))
    const {avatarUrl, samePicture} = startAnew(() => {
      const start =
        require('@/platform/pictures/assetNumber') as typeof import('@/platform/pictures/assetNumber')
      const snapshots = require('./snapshots') as typeof import('./snapshots')
      return {
        samePicture: start.assetNumber(require('../../../../assets/images/mock/mock-1.jpg')),
        avatarUrl: snapshots.readCachedMyProfile('u-1')?.avatarUrl,
      }
    })

    expect(samePicture).not.toBe(picture)
    expect(avatarUrl).toBe(mockAssetUrl(samePicture))
  })

  it.each(['{"id"', '{"id":"u-1","avatarUrl":"mock-asset://12"}', '"u-1"'])(
    'counts as none if it is broken or shows a picture that is gone: %s',
    stored => {
      getStorage('profile-data-cache').set('my-profile-v1-u-1', stored)
      expect(readCachedMyProfile('u-1')).toBeNull()
    },
  )
})

const entryOf = (...elementTiles: object[]) => [{collaborator: {}, elementTiles}]

it.each<[title: string, items: object[] | undefined, isUsed: boolean, meta?: object | null]>([
  ['no entries', [], true],
  ['an entry with a tile', entryOf({id: 'el-1'}), true],
  ['an entry without tiles', entryOf(), false],
  ['an entry of nobody', [{elementTiles: [{id: 'el-1'}]}], false],
  ['a tile that nobody can read', entryOf({id: 'el-1', media: {url: 7}}), false],
  ['a tile that nobody can draw', entryOf({id: 'el-1', media: {blurHash: 7}}), false],
  ['no list', undefined, false],
  ['nothing about the list', [], false, null],
])('judges the Following feed of last time: %s', (_title, items, isUsed, meta = {}) => {
  const stored = JSON.stringify({followingFeed: {items, meta}})
  getStorage('feed-data-cache').set(getFollowingCacheKey('u-1'), stored)
  expect(readCachedFollowingData('u-1') !== null).toBe(isUsed)
})
