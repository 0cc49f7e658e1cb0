import type {ElementComment} from '@/data/repositories/records/comments'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aComment} from '@/data/repositories/testing/aComment'
import {aUser} from '@/data/repositories/testing/aUser'
import {changeDraft, dropDraft, openComments, sendDraft} from './commentActions'
import {threadOf} from './commentStore'
import {shownDiscussion} from './thread/commentThread'

const ELEMENT = 'listed-1-el-1'
const draft = {text: 'Hello', replyTo: aComment('1')}

beforeEach(() => {
  const noReplies = {items: [], nextCursor: null}
  jest.spyOn(repositories.comments, 'listReplies').mockResolvedValue(noReplies)
})
afterEach(() => useSessionStore.getState().signOut())

it.each([
  ['comes back with the comment that it answers', async () => {}, draft],
  ['comes back to a sheet that was closed', async () => dropDraft(ELEMENT), draft],
  ['comes back to a sheet that was opened anew', () => openComments(ELEMENT), draft],
  [
    'gives way to what was written since',
    async () => changeDraft(ELEMENT, {text: 'By the way'}),
    {text: 'By the way', replyTo: null},
  ],
  [
    'is not shown to the next user',
    async () => {
      useSessionStore.getState().signOut()
      useSessionStore.getState().signIn(aUser('bo'))
    },
    {text: '', replyTo: null},
  ],
])('a comment that could not be sent %s', async (_, doMeanwhile, expected) => {
  const {promise, resolve} = Promise.withResolvers<void>()
  jest.spyOn(repositories.comments, 'createComment').mockImplementation(async () => {
    await promise
    throw new Error('Offline')
  })
  useSessionStore.getState().signIn(aUser('ann'))
  await openComments(ELEMENT)
  changeDraft(ELEMENT, draft)
  const sending = sendDraft(ELEMENT)
  await doMeanwhile()
  resolve()

  await expect(sending).rejects.toThrow('Offline')
  await openComments(ELEMENT)
  expect(threadOf(ELEMENT).draft).toEqual(expected)
  expect(threadOf(ELEMENT).changes).toEqual([])
})

it('a comment whose answer got lost is not sent again', async () => {
  const own = {authorId: 'ann', body: 'Hello'}
  const old = aComment('old', {...own, createdAt: '2020-05-01T12:00:00Z'})
  const arrived = aComment('new', {...own, createdAt: new Date().toISOString()})
  const create = jest.spyOn(repositories.comments, 'createComment')
  create.mockRejectedValue(new Error('Timeout'))
  const list = jest.spyOn(repositories.comments, 'listComments')
  list.mockResolvedValue({items: [old], nextCursor: null})
  useSessionStore.getState().signIn(aUser('ann'))
  await openComments(ELEMENT)
  changeDraft(ELEMENT, {text: 'Hello', replyTo: null})
  await expect(sendDraft(ELEMENT)).rejects.toThrow('Timeout')

  create.mockClear()
  list.mockResolvedValue({items: [arrived, old], nextCursor: null})
  await sendDraft(ELEMENT)
  expect(create).not.toHaveBeenCalled()
  expect(shownDiscussion(threadOf(ELEMENT)).comments).toEqual([arrived, old])
})

it('a comment waits for its author while the app is closed, half-written or on its way', async () => {
  const {signIn, signOut} = useSessionStore.getState()
  const draftOf = async (username: string) => {
    // Forgets the threads, as the end of the app does.
    signOut()
    signIn(aUser(username))
    await openComments(ELEMENT)
    return threadOf(ELEMENT).draft
  }
  signIn(aUser('ann'))
  changeDraft(ELEMENT, draft)

  expect(await draftOf('bo')).toEqual({text: '', replyTo: null})
  expect(await draftOf('ann')).toEqual(draft)
  jest.spyOn(repositories.comments, 'createComment').mockReturnValue(new Promise(() => {}))
  void sendDraft(ELEMENT)
  expect(await draftOf('ann')).toEqual(draft)
  dropDraft(ELEMENT)
  expect(await draftOf('ann')).toEqual({text: '', replyTo: null})
})

it('a comment that is being sent stays in a sheet that is opened anew', async () => {
  const {promise, resolve} = Promise.withResolvers<ElementComment>()
  const page = {items: [aComment('old')], nextCursor: null}
  jest.spyOn(repositories.comments, 'createComment').mockReturnValue(promise)
  const list = jest.spyOn(repositories.comments, 'listComments').mockResolvedValue(page)
  const shownIds = () => shownDiscussion(threadOf(ELEMENT)).comments.map(({id}) => id)
  await openComments(ELEMENT)
  changeDraft(ELEMENT, {text: 'Hello'})
  const sending = sendDraft(ELEMENT)
  await openComments(ELEMENT)
  expect(shownIds()).toEqual([expect.stringMatching('pending'), 'old'])

  list.mockImplementation(async () => {
    expect(shownIds()).toHaveLength(2)
    return {...page, items: [aComment('new'), ...page.items]}
  })
  resolve(aComment('new'))
  await sending
  expect(shownIds()).toEqual(['new', 'old'])
})
