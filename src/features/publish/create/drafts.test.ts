import {notePinnedMembership} from '@/data/repositories/pinned-communities/pinnedCommunities'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aCommunity} from '@/data/repositories/testing/aCommunity'
import {aUser} from '@/data/repositories/testing/aUser'
import {DEFAULT_POST_OPTIONS} from '../options/postOptionsValue'
import {changeDraft, openDraft, sendDraft} from './drafts'

const options = {...DEFAULT_POST_OPTIONS, visibility: 'PRIVATE'} as const
const openNote = () => openDraft('note', {type: 'profile'})

/** Signing out forgets all but what is stored, as the end of the app does. */
function startAnew(username = 'ann') {
  useSessionStore.getState().signOut()
  useSessionStore.getState().signIn(aUser(username))
}

beforeEach(() => startAnew())

it('a half-written note waits for its author while the app is closed', () => {
  changeDraft(openNote().id, {text: 'Half a sen', options})

  startAnew('ben')
  expect(openNote()).toMatchObject({text: '', options: DEFAULT_POST_OPTIONS})
  startAnew()
  expect(openNote()).toMatchObject({text: 'Half a sen', options})
  expect(openDraft('note', {type: 'cluster', clusterId: 'trip'}).text).toBe('')
  expect(openDraft('link', {type: 'profile'}).text).toBe('')
})

it('a note is gone once it was sent, though not the one that was begun meanwhile', async () => {
  const {promise, resolve} = Promise.withResolvers<boolean>()
  const first = openNote()
  changeDraft(first.id, {text: 'First'})
  const sending = sendDraft(first.id, () => promise)

  const second = openNote()
  expect(second.text).toBe('')
  changeDraft(second.id, {text: 'Second'})
  resolve(true)
  await sending
  startAnew()
  expect(openNote().text).toBe('Second')

  await sendDraft(openNote().id, async () => true)
  startAnew()
  expect(openNote().text).toBe('')
})

it('keeps every note that could not be sent, also while the app is closed', async () => {
  const {promise, resolve} = Promise.withResolvers<boolean>()
  const first = openNote()
  changeDraft(first.id, {text: 'First'})
  const sending = sendDraft(first.id, () => promise)
  changeDraft(openNote().id, {text: 'Second'})
  resolve(false)
  await sending

  startAnew()
  expect(openNote().text).toBe('First')
  await sendDraft(openNote().id, async () => true)
  startAnew()
  expect(openNote().text).toBe('Second')
})

it('comes to the next unsent note when its author has deleted the text of the one before', () => {
  const first = openNote()
  changeDraft(first.id, {text: 'First'})
  void sendDraft(first.id, () => new Promise(() => {}))
  changeDraft(openNote().id, {text: 'Second'})

  startAnew()
  changeDraft(openNote().id, {text: ''})
  expect(openNote().text).toBe('Second')
})

it('takes up a note without the community that its author has left meanwhile', async () => {
  const community = aCommunity('kiln')
  notePinnedMembership(community, true)
  changeDraft(openNote().id, {text: 'Half a sen', options: {...options, community}})
  expect(openNote().options.community).toBe(community)

  notePinnedMembership(community, false)
  const send = jest.fn(async () => true)
  await sendDraft(openNote().id, send)
  expect(send).toHaveBeenCalledWith(expect.objectContaining({options}))
})
