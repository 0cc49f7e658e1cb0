/*
 * Checks that a task made of several requests stops once another user signs in, instead of sending
 * the rest with that user's tokens. Each case gives a task and the number of requests it takes in
 * full. The test repeats the task and lets ann give way to ben after the first request, then after
 * the second, and so on. A wrapper around fetch counts the requests, and the count shows where the
 * task stopped.
 */
import {service} from '../testing/service'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '../session/sessionStore'
import {aUser} from '../testing/aUser'
import {ApiAccountRepository} from './ApiAccountRepository'
import {ApiChatRepository} from './ApiChatRepository'
import {ApiClusterRepository} from './ApiClusterRepository'
import {ApiElementRepository} from './ApiElementRepository'
import {ApiProfileRepository} from './ApiProfileRepository'

const SLOT = 'https://storage.test/slot'
const done = {success: true}
/**
 * Kept before a test replaces fetch: each round wraps this one, and afterAll puts it back.
 * Wrapping the current fetch instead would stack the counters of earlier rounds.
 */
const send = globalThis.fetch

function signInAs(id: string) {
  useSessionStore.getState().signOut()
  tokenStore.set({accessToken: id, refreshToken: `refresh-${id}`})
  useSessionStore.getState().signIn(aUser(id))
}

beforeAll(() => {
  service.serves('blob:1', async () => new Response(new Blob(['a picture'], {type: 'image/png'})))
  service.serves(SLOT, async () => new Response(null, {status: 204}))
  const slot = {uploadId: 'up-1', uploadUrl: SLOT, method: 'PUT', headers: []}
  service.answers({
    CreateUpload: {media: {createUpload: slot}},
    GetMyProfile: {me: {id: 'ann', username: 'ann', email: 'ann@mail.test'}},
    EditUsername: {auth: {editUsername: {id: 'ann', username: 'anna'}}},
    UpdateProfile: {user: {updateProfile: done}},
    EditProfilePhoto: {auth: {editProfilePhoto: {id: 'ann'}}},
    EditCluster: {cluster: {edit: {id: 'c-1'}}},
    CreateElementFromImage: {element: {createFromImage: {id: 'el-1'}}},
    CreateElementFromText: {element: {createFromText: {id: 'el-2'}}},
    SendChatMessage: {sendChatMessage: {id: 'm-1', reactions: []}},
    MovePublicElementsClusterId: {userPublicElementsCluster: {id: 'c-0'}},
    EditElementsConnectionsToClusters: {element: {editElementsConnectionsToClusters: done}},
  })
})
afterAll(() => {
  globalThis.fetch = send
})

const profile = new ApiProfileRepository()
const photo = {kind: 'media', uri: 'blob:1', width: 1, height: 1, isVideo: false} as const
const message = {conversationId: 'chat', body: '', clientId: '1', imageUri: 'blob:1'}

it.each<[string, number, () => Promise<unknown>]>([
  ['a photo in the chat', 4, () => new ApiChatRepository().sendMessage(message)],
  ['a new profile photo', 4, () => profile.updateAvatar('blob:1')],
  ['a cover', 4, () => new ApiClusterRepository().setCover('c-1', 'blob:1')],
  [
    'new elements',
    5,
    () =>
      new ApiElementRepository().create({type: 'profile'}, [photo, {kind: 'note', text: 'Hello'}]),
  ],
  [
    'new names',
    4,
    async () => {
      const account = new ApiAccountRepository()
      await account.saveProfile({...(await account.getEditableProfile()), username: 'anna'})
    },
  ],
  ['an element for the profile', 2, () => profile.removeElementsFromProfile(['el-1'])],
])('%s never goes on in the name of the next user', async (_, steps, act) => {
  // The round past the last step has no change of user, so it shows that the task sends all its
  // requests when left alone.
  for (let leaveAt = 1; leaveAt <= steps + 1; leaveAt++) {
    signInAs('ann')
    let sent = 0
    globalThis.fetch = async (...request) => {
      const isLast = ++sent === leaveAt
      // The user changes after the answer has come but before the task sees it, so whatever the
      // task does next happens under ben.
      const answer = await send(...request)
      if (isLast) signInAs('ben')
      return answer
    }
    await act().catch(() => {})
    // With 4 steps, leaving at 2 must end with 2 requests; leaving at 4 and the extra round 5 both
    // end with 4.
    expect(sent).toBe(Math.min(leaveAt, steps))
  }
})
