import type {ElementComment} from '@/data/repositories/records/comments'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aComment} from '@/data/repositories/testing/aComment'
import {aUser} from '@/data/repositories/testing/aUser'
import {changeDraft, deleteComment, dropDraft, openComments, sendDraft} from './commentActions'
import {threadOf} from './commentStore'
import {shownDiscussion} from './thread/commentThread'

const ELEMENT = 'listed-1-el-1'
const draft = {text: 'Hello', replyTo: aComment('1')}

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
  const {promise, reject} = Promise.withResolvers<never>()
  jest.spyOn(repositories.comments, 'createComment').mockReturnValue(promise)
  useSessionStore.getState().signIn(aUser('ann'))
  await openComments(ELEMENT)
  changeDraft(ELEMENT, draft)
  const sending = sendDraft(ELEMENT)
  await doMeanwhile()
  reject(new Error('Offline'))

  await expect(sending).rejects.toThrow('Offline')
  await openComments(ELEMENT)
  expect(threadOf(ELEMENT).draft).toEqual(expected)
  expect(threadOf(ELEMENT).changes).toEqual([])
})

it.each([
  ['it', draft.replyTo],
  ['a reply below it', aComment('2', {parentId: '1'})],
])('deleting a comment keeps the words that were to answer %s', async (_, replyTo) => {
  jest.spyOn(repositories.comments, 'deleteComment').mockResolvedValue()
  useSessionStore.getState().signIn(aUser('ann'))
  await openComments(ELEMENT)
  changeDraft(ELEMENT, {text: 'Hello', replyTo})
  await deleteComment(aComment('1', {elementId: ELEMENT}))
  expect(threadOf(ELEMENT).draft).toEqual({text: 'Hello', replyTo: null})
})

it('a comment that had arrived without an answer is shown once when it is sent again', async () => {
  const arrived = aComment('new')
  const create = jest.spyOn(repositories.comments, 'createComment')
  create.mockRejectedValueOnce(new Error('Timeout')).mockResolvedValueOnce(arrived)
  const page = {items: [arrived], nextCursor: null}
  jest.spyOn(repositories.comments, 'listComments').mockResolvedValue(page)
  await openComments(ELEMENT)
  changeDraft(ELEMENT, {text: 'Hello', replyTo: null})
  await expect(sendDraft(ELEMENT)).rejects.toThrow('Timeout')
  await sendDraft(ELEMENT)
  expect(shownDiscussion(threadOf(ELEMENT)).comments).toEqual([arrived])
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
