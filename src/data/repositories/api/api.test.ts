import {refusal, service} from '../testing/service'
import {waitFor} from '@testing-library/react'
import {AppError, toAppError} from '@/data/client/appError'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {createElementsFromUploads} from '../elementUploads'
import {useSessionStore} from '../session/sessionStore'
import {signupSession} from '../session/signupSession'
import {aUser} from '../testing/aUser'
import {ApiAccountRepository} from './ApiAccountRepository'
import {ApiActivityRepository} from './ApiActivityRepository'
import {ApiChatRepository} from './ApiChatRepository'
import {ApiClusterRepository} from './ApiClusterRepository'
import {ApiCommentRepository} from './ApiCommentRepository'
import {ApiCommunityRepository} from './ApiCommunityRepository'
import {ApiElementRepository} from './ApiElementRepository'
import {ApiProfileRepository} from './ApiProfileRepository'
import {ApiSearchRepository} from './ApiSearchRepository'

const ME = {
  id: 'u-ines',
  username: 'ines',
  email: 'ines@mail.test',
  birthday: '1990-07-04',
  countryCode: 'DE',
  fullName: 'Ines Prado',
  socialLinks: {instagram: 'ines', qq: ''},
}

beforeEach(() => {
  service.reset()
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('u-ines'))
})

const refused = {success: false}
const communities = new ApiCommunityRepository()
const search = new ApiSearchRepository({getBoolean: () => false} as never)

it.each<[string, object, () => Promise<unknown>]>([
  [
    'BlockOtherUser',
    {user: {blockOtherUser: refused}},
    () => new ApiProfileRepository().setBlocked('u-2', true),
  ],
  [
    'DeleteClusters',
    {cluster: {delete: refused}},
    () => new ApiClusterRepository().deleteCluster('c-1'),
  ],
  [
    'EditCluster',
    {cluster: {edit: null}},
    () => new ApiClusterRepository().updateCluster('c-1', {name: 'Chairs'}),
  ],
  [
    'EditElementsConnectionsToClusters',
    {element: {editElementsConnectionsToClusters: refused}},
    () => new ApiClusterRepository().removeElements('c-1', ['el-1']),
  ],
  [
    'DeleteElements',
    {element: {deleteElements: refused}},
    () => new ApiElementRepository().deleteElement('el-1'),
  ],
  ['JoinCommunity', {community: {join: refused}}, () => communities.join('co-1')],
  ['LeaveCommunity', {community: {leave: refused}}, () => communities.leave('co-1')],
  ['KickCommunityMember', {community: {kick: false}}, () => communities.kick('co-1', 'u-2')],
  ['BanCommunityMember', {community: {ban: false}}, () => communities.ban('co-1', 'u-2', true)],
  ['UnbanCommunityMember', {community: {unban: false}}, () => communities.unban('co-1', 'u-2')],
  [
    'SetHomeChannels',
    {user: {setHomeChannels: refused}},
    () => new ApiAccountRepository().setHomeChannels(['art']),
  ],
  [
    'DismissUserFollowSuggestion',
    {userProfile: {dismissFollowSuggestion: refused}},
    () => new ApiActivityRepository().dismissSuggestion('u-2'),
  ],
  [
    'ForgetAllGlobalSearchHistory',
    {globalSearchHistory: {forgetAll: refused}},
    () => search.clearHistory(),
  ],
  [
    'ForgetGlobalSearchHistorySearchTerm',
    {globalSearchHistory: {forgetSearchTerm: refused}},
    () => search.forgetHistoryItem('term:chairs'),
  ],
  [
    'DeleteElementComment',
    {deleteElementComment: false},
    () => new ApiCommentRepository().deleteComment('cm-1'),
  ],
  ['LeaveGroupChat', {leaveGroupChat: false}, () => new ApiChatRepository().leaveGroup('chat')],
])('rejects when %s is answered without success', async (operation, answer, change) => {
  service.answers({[operation]: answer})
  await expect(change()).rejects.toMatchObject({name: 'ApiError', kind: 'graphql'})
})

it('ends a list where the service names the same page again', async () => {
  const page = {items: [], nextCursor: 'next'}
  service.answers({
    GetChatConversations: {chatConversations: page},
    ElementComments: {elementComments: page},
  })
  for (const read of [
    (cursor: string | null) => new ApiChatRepository().getConversations(cursor),
    (cursor: string | null) => new ApiCommentRepository().listComments('el-1', cursor),
  ]) {
    expect(await read(null)).toEqual(page)
    expect(await read('next')).toEqual({...page, nextCursor: null})
  }
})

it('blocks somebody though the first answer got lost', async () => {
  service.answers({
    BlockOtherUser() {
      if (service.sent().length === 1) throw new TypeError('Network request failed')
      return {user: {blockOtherUser: {success: true}}}
    },
  })
  await new ApiProfileRepository().setBlocked('u-3', true)
  expect(service.sent()).toEqual(['BlockOtherUser', 'BlockOtherUser'])
})

describe('the account', () => {
  const account = new ApiAccountRepository()

  it('shows a refused password, closing or profile as not done', async () => {
    service.answers({
      GetMyProfile: {me: ME},
      ChangePassword: {auth: {changePassword: refused}},
      RequestAccountDeletion: {auth: {requestProfileDeletion: refused}},
      UpdateProfile: {user: {updateProfile: refused}},
    })
    const passwords = {password: 'old', newPassword: 'new'}
    expect(await account.updatePassword(passwords)).toEqual({didSave: false, error: null})
    expect(await account.requestAccountDeletion()).toEqual({ok: false, error: null})
    expect(await account.saveProfile(await account.getEditableProfile())).toEqual({success: false})
  })

  it('passes on what the service says', async () => {
    service.answers({
      GetMyProfile: {me: ME},
      EditUsername: refusal({code: 'CONFLICT'}, 'Already taken'),
    })
    const profile = await account.getEditableProfile()
    expect(await account.saveProfile({...profile, username: 'tomas'})).toEqual({
      success: false,
      reason: 'username_update_failed',
      errorMessage: 'Already taken',
    })
    expect(service.sent()).not.toContain('UpdateProfile')
  })

  it('leaves it to the screens to speak of a broken connection', async () => {
    service.answers({GetMyProfile: {me: ME}})
    const profile = await account.getEditableProfile()

    const passwords = {password: 'old', newPassword: 'new'}
    expect(await account.updatePassword(passwords)).toEqual({didSave: false, error: null})
    expect(await account.saveProfile({...profile, username: 'tomas'})).toMatchObject({
      reason: 'username_update_failed',
      errorMessage: null,
    })
  })

  it('keeps what the form leaves out or gets wrong', async () => {
    service.answers({
      GetMyProfile: {me: ME},
      UpdateProfile: {user: {updateProfile: {success: true}}},
    })
    const form = {email: ' new@mail.test ', birthday: '', countryCode: ' xx '}
    expect(await account.saveAccountDetails(form)).toEqual({didSave: true})
    expect(service.inputOf('UpdateProfile')).toEqual({
      userId: 'u-ines',
      email: 'new@mail.test',
      birthday: '1990-07-04',
      countryCode: 'DE',
      fullName: 'Ines Prado',
      socialLinks: {instagram: 'ines'},
    })
  })

  it('shows in a form that is opened again what is still being saved', async () => {
    let me = ME
    service.answers({
      GetMyProfile: () => ({me}),
      async UpdateProfile({input}) {
        await new Promise(resolve => setTimeout(resolve, 20))
        me = {...me, ...input}
        return {user: {updateProfile: {success: true}}}
      },
    })
    const details = await account.getAccountDetails()
    void account.saveAccountDetails({...details, email: 'new@mail.test'})
    expect(await account.getAccountDetails()).toMatchObject({email: 'new@mail.test'})
  })
})

it('shows in the form of a community that is opened again what is still being saved', async () => {
  let film = {id: 'film', name: 'Film', description: null, rules: 'Be kind'}
  service.answers({
    Community: () => ({community: film}),
    async UpdateCommunity({input}) {
      await new Promise(resolve => setTimeout(resolve, 20))
      film = {...film, ...input}
      return {community: {update: film}}
    },
  })
  void communities.update('film', {...film, rules: 'Be brief'})
  expect(await communities.getCommunity('film')).toMatchObject({rules: 'Be brief'})
})

it('tells of pictures one after another that were swiped past, and never in the name of the next user', async () => {
  const seen: string[] = []
  let answer = () => {}
  service.answers({
    async ViewElement({input}) {
      seen.push(...input.elementIds)
      await new Promise<void>(resolve => {
        answer = resolve
      })
      return {element: {view: {success: true}}}
    },
  })
  const elements = new ApiElementRepository()
  const [bowl, cup, jug] = ['bowl', 'cup', 'jug'].map(id =>
    elements.recordView(id, 'FOR_YOU', null, null),
  )
  await waitFor(() => expect(seen).toEqual(['bowl']))
  answer()
  await bowl
  await waitFor(() => expect(seen).toEqual(['bowl', 'cup']))

  useSessionStore.getState().signOut()
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('u-tomas'))
  answer()
  await Promise.allSettled([cup, jug])
  expect(seen).toEqual(['bowl', 'cup'])
})

describe('new elements', () => {
  const elements = new ApiElementRepository()
  const photo = (uri: string) =>
    ({kind: 'media', uri, width: 200, height: 100, isVideo: false}) as const

  beforeEach(() => {
    const bytes = new Blob(['a picture'], {type: 'image/png'})
    for (const file of ['blob:1', 'blob:2']) service.serves(file, async () => new Response(bytes))
    service.serves('https://storage.test/slot', async () => new Response(null, {status: 204}))
    let uploads = 0
    service.answers({
      CreateUpload: () => ({
        media: {
          createUpload: {
            uploadId: `up-${++uploads}`,
            uploadUrl: 'https://storage.test/slot',
            method: 'PUT',
            headers: [],
          },
        },
      }),
      CreateElementFromText: {element: {createFromText: {id: 'el-note'}}},
    })
  })

  it('come from several photos as one group, from everything else one by one', async () => {
    service.answers({
      CreateElementsFromImages: {element: {createFromImages: [{id: 'el-1'}, {id: 'el-2'}]}},
    })
    const note = {kind: 'note', text: 'Hello'} as const
    const created = await elements.create({type: 'profile'}, [
      photo('blob:1'),
      note,
      photo('blob:2'),
    ])

    expect(service.inputOf('CreateUpload')).toEqual({
      purpose: 'ELEMENT',
      mime: 'image/png',
      size: 9,
    })
    expect(service.inputOf('CreateElementsFromImages')).toMatchObject({
      clusterId: null,
      uploadIds: ['up-1', 'up-2'],
    })
    expect(created).toMatchObject([
      {id: 'el-1', mediaCount: 2, aspectRatio: 2, image: {uri: 'blob:1'}},
      {id: 'el-note', text: {kind: 'note', body: 'Hello'}},
    ])
  })

  it('are missed when the service makes none of the photos', async () => {
    service.answers({CreateElementsFromImages: {element: {createFromImages: []}}})
    const photos = [photo('blob:1'), photo('blob:2')]
    await expect(elements.create({type: 'profile'}, photos)).rejects.toMatchObject({
      kind: 'graphql',
    })
  })

  it('belong to their own uploads, also behind one that became none', async () => {
    service.answers({
      CreateElementsFromImages: {element: {createFromImages: [{id: 'el-1'}, null, {id: 'el-3'}]}},
    })
    const uploadIds = ['up-1', 'up-2', 'up-3']
    const files = {userId: 'u-me', clusterId: null, uploadIds, post: null}
    expect(await createElementsFromUploads(files)).toEqual(['el-1', null, 'el-3'])
  })

  it('fail with the storage, also when it falls silent', async () => {
    service.serves('https://storage.test/slot', async () => new Response('', {status: 403}))
    await expect(elements.create({type: 'profile'}, [photo('blob:1')])).rejects.toMatchObject({
      kind: 'http',
      status: 403,
    })

    jest.useFakeTimers()
    service.serves('https://storage.test/slot', () => new Promise(() => {}))
    const creation = elements.create({type: 'profile'}, [photo('blob:1')]).catch(toAppError)
    await jest.advanceTimersByTimeAsync(60_000)
    expect(await creation).toMatchObject({kind: 'network'})
    jest.useRealTimers()
  })
})

it('says that something is gone, not that the app is broken', async () => {
  service.answers({ClusterDetails: {cluster: null}})
  const error = await new ApiClusterRepository().getCluster('c-gone').catch(toAppError)
  expect((error as AppError).kind).toBe('notFound')
})

it('drops a suggested person who is gone, not the whole list', async () => {
  const items = [
    {suggestedUser: null, reason: 'FEATURED_PROFILE'},
    {suggestedUser: {id: 'u-2', username: 'tomas'}, reason: 'FEATURED_PROFILE'},
  ]
  service.answers({GetUserFollowSuggestions: {userFollowSuggestions: {items}}})
  expect(await new ApiActivityRepository().getFollowSuggestions()).toMatchObject([{id: 'sug-u-2'}])
})

it.each([
  [
    {code: 'BAD_USER_INPUT', detail: 'COMMENT_TOO_LONG'},
    {name: 'CommentError', code: 'COMMENT_TOO_LONG'},
  ],
  [{code: 'NOT_FOUND'}, {name: 'CommentError', code: 'NOT_FOUND'}],
  [{code: 'BAD_USER_INPUT'}, {name: 'ApiError', kind: 'graphql'}],
  [
    {code: 'UNAUTHENTICATED', detail: 'FORBIDDEN'},
    {name: 'ApiError', kind: 'unauthenticated'},
  ],
])('turns the refusal %j of a comment into %j', async (extensions, expected) => {
  // An expired token would be renewed first.
  service.answers({CreateElementComment: refusal(extensions)})
  const comment = new ApiCommentRepository().createComment('el-1', 'Hello')
  await expect(comment).rejects.toMatchObject(expected)
})

it('suggests each search once, three at most', async () => {
  const starter = (id: string) => ({id, searchTerm: id, primaryText: id})
  const searchStarters = ['a', 'b', 'a', 'c', 'd'].map(starter)
  service.answers({SearchStarters: {searches: {searchStarters}}})
  expect((await search.getStarters()).map(({id}) => id)).toEqual(['a', 'b', 'c'])
})

afterAll(() => signupSession.clear())
