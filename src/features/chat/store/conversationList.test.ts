import {ChatError, type ChatConversation} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aConversation} from '@/data/repositories/testing/aConversation'
import {aMessage} from '@/data/repositories/testing/aMessage'
import {aUser} from '@/data/repositories/testing/aUser'
import {
  changeConversations,
  changeThread,
  forgetChats,
  setActiveConversation,
  useChatStore,
} from './chatStore'
import {loadMoreConversations, refreshConversations} from './conversationPages'
import {begunConversations} from './conversations'
import {onEvent} from './events'
import {leaveGroupChat} from './groups'
import {markConversationRead} from './reading'
import {sendMessage} from './sending'
import {withNewestPage} from './thread'

const {chat} = repositories
const soon = () => new Promise(resolve => setTimeout(resolve))
const listed = () => useChatStore.getState().conversations.map(({id}) => id)

/** Pages of two; `service` is what it knows, in any order. */
let service: ChatConversation[]
function pageAfter(after?: string | null) {
  const older = service
    .filter(({lastSeq}) => lastSeq < Number(after ?? Infinity))
    .sort((one, other) => other.lastSeq - one.lastSeq)
  const items = older.slice(0, 2)
  return {items, nextCursor: older.length > 2 ? `${items[1]?.lastSeq}` : null}
}

beforeEach(() => {
  useSessionStore.getState().signIn(aUser('ann'))
  service = ['a', 'b', 'c', 'd', 'e'].map((id, place) => aConversation(id, 50 - 10 * place))
  jest.spyOn(chat, 'getConversations').mockImplementation(async after => pageAfter(after))
  jest.spyOn(chat, 'getUnreadTotal').mockResolvedValue(0)
  jest.spyOn(chat, 'markRead').mockRejectedValue(new Error('Offline'))
  jest.spyOn(chat, 'getConversation').mockImplementation(async id => {
    const found = service.find(conversation => conversation.id === id)
    if (!found) throw new ChatError('Not found', 'NOT_FOUND')
    return found
  })
})

afterEach(() => {
  useSessionStore.getState().signOut()
  jest.restoreAllMocks()
})

it('keeps older conversations when the newest are reloaded, and goes on where it was', async () => {
  await refreshConversations()
  await Promise.all([loadMoreConversations(), loadMoreConversations()])
  expect(chat.getConversations).toHaveBeenCalledTimes(2)

  service = service.map(one => (one.id === 'd' ? aConversation('d', 60) : one))
  await refreshConversations()
  expect(listed()).toEqual(['d', 'a', 'b', 'c'])
  await loadMoreConversations()
  expect(listed()).toEqual(['d', 'a', 'b', 'c', 'e'])
})

it('begins the list anew after more than a page of changes, but closes no conversation', async () => {
  await refreshConversations()
  const toBeLate = loadMoreConversations()
  changeThread('b', thread => withNewestPage(thread, {items: [], nextCursor: null}, 1))
  service = service.map(({id, lastSeq}) => aConversation(id, lastSeq + (id < 'c' ? 0 : 100)))
  await refreshConversations()
  await toBeLate
  expect(listed()).toEqual(['c', 'd', 'b'])

  await loadMoreConversations()
  await loadMoreConversations()
  expect(listed()).toEqual(['c', 'd', 'e', 'a', 'b'])
})

it('drops a conversation once the service denies it, and for good', async () => {
  await refreshConversations()
  const old = pageAfter()
  service = service.filter(({id}) => id !== 'a')
  await refreshConversations()
  await soon()
  expect(listed()).toEqual(['b', 'c'])

  const {promise, resolve} = Promise.withResolvers<ReturnType<typeof pageAfter>>()
  jest.spyOn(chat, 'getConversations').mockReturnValueOnce(promise)
  const reload = refreshConversations()
  jest.spyOn(chat, 'leaveGroup').mockResolvedValue()
  await leaveGroupChat('b')
  resolve(old)
  await reload
  expect(listed()).not.toContain('b')
})

it('counts no unread messages of a group that the user was removed from', async () => {
  await refreshConversations()
  useChatStore.setState({unreadTotal: 2})
  service = service.filter(({id}) => id !== 'a')
  onEvent({type: 'conversation.changed', conversationId: 'a'})
  await soon()
  expect(listed()).not.toContain('a')
  expect(useChatStore.getState().unreadTotal).toBe(0)
})

it('counts what somebody else says while the user looks elsewhere, and each message once', async () => {
  await refreshConversations()
  const say = (seq: number, senderId: string) => {
    const message = aMessage(seq, {conversationId: 'a', senderId, mentionUserIds: ['ann']})
    onEvent({type: 'message.created', conversationId: 'a', message})
  }
  const counts = () => {
    const {conversations, unreadTotal} = useChatStore.getState()
    return [conversations[0]?.unreadCount, unreadTotal]
  }
  say(51, 'ann')
  expect(counts()).toEqual([0, 0])
  say(52, 'bo')
  say(52, 'bo')
  expect(counts()).toEqual([1, 1])
  expect(useChatStore.getState().conversations[0]?.mentionedMe).toBe(true)

  const page = {items: [aMessage(52, {conversationId: 'a'})], nextCursor: null}
  changeThread('a', thread => withNewestPage(thread, page, 1))
  setActiveConversation('a')
  say(53, 'bo')
  expect(counts()).toEqual([0, 0])
  expect(chat.markRead).toHaveBeenCalledWith('a', 'm53')
})

it('marks a conversation as unread again when none of its read marks has arrived', async () => {
  await refreshConversations()
  setActiveConversation('a')
  changeThread('a', thread => thread)
  for (const seq of [51, 52]) {
    const message = aMessage(seq, {conversationId: 'a', senderId: 'bo'})
    onEvent({type: 'message.created', conversationId: 'a', message})
  }
  expect(chat.markRead).toHaveBeenCalledTimes(2)
  await soon()

  const {participants} = aConversation('a', 50)
  service[0] = aConversation('a', 52, {participants, unreadCount: 2})
  await refreshConversations()
  expect(useChatStore.getState().conversations[0]?.unreadCount).toBe(2)
})

it('takes back the mark of a mention once it was seen, though all was read before', async () => {
  changeConversations(() => [aConversation('a', 2, {mentionedMe: true})])
  const page = {items: [aMessage(2, {conversationId: 'a'})], nextCursor: null}
  changeThread('a', thread => withNewestPage(thread, page, 1))
  jest.spyOn(chat, 'markRead').mockResolvedValue(aConversation('a', 2))

  markConversationRead('a')
  await soon()
  expect(useChatStore.getState().conversations[0]?.mentionedMe).toBe(false)
})

it('still lists after a restart a conversation whose first message has failed, unless it is gone', async () => {
  jest.spyOn(chat, 'sendMessage').mockRejectedValue(new Error('Offline'))
  sendMessage('new', 'Hello')
  await soon()
  forgetChats()

  const begun = aConversation('new', 0, {lastMessage: null})
  jest.spyOn(chat, 'getConversation').mockResolvedValue(begun)
  await refreshConversations()
  await soon()
  expect(listed()).toContain('new')
  const older = aConversation('a', 50, {lastActivityAt: '2020-05-01'})
  const [first] = begunConversations([older, {...begun, lastActivityAt: '2020-04-01'}], {})
  expect(first?.lastMessage?.body).toBe('Hello')

  jest.spyOn(chat, 'getConversation').mockRejectedValue(new ChatError('Gone', 'NOT_FOUND'))
  await refreshConversations()
  await soon()
  expect(listed()).not.toContain('new')
  expect(begunConversations([begun], {})).toEqual([])
})

it('lists a conversation by a message that failed, also after a restart, until a newer one comes', async () => {
  jest.spyOn(chat, 'sendMessage').mockRejectedValue(new Error('Offline'))
  sendMessage('known', 'Hello')
  await soon()

  const shownAfter = (createdAt: string, threads = useChatStore.getState().threads) => {
    const lastMessage = aMessage(1, {createdAt})
    const known = aConversation('known', 1, {lastMessage, lastActivityAt: createdAt})
    return begunConversations([known], threads)[0]?.lastMessage
  }
  const failed = {body: 'Hello', status: 'failed'}
  expect(shownAfter('2020-05-01')).toMatchObject(failed)
  expect(shownAfter('2020-05-01', {})).toMatchObject(failed)
  expect(shownAfter('9999-05-01')).toMatchObject({body: 'Message 1'})
})
