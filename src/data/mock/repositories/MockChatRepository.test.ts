import type {ChatStreamEvent} from '@/data/repositories/records/chat'
import {ChatState} from '../chat/chatState'
import {seededChats} from '../chat/seededChats'
import {soon} from '../testing/mockSession'
import {MockChatRepository} from './MockChatRepository'

let chat: MockChatRepository

beforeEach(() => {
  jest.useFakeTimers()
  chat = new MockChatRepository(new ChatState(seededChats))
})

it('opens with three conversations, the latest first', async () => {
  const {items, nextCursor} = await chat.getConversations()

  expect(items.map(({id}) => id)).toEqual(['conv_mock_dm1', 'conv_mock_group', 'conv_mock_dm2'])
  expect(nextCursor).toBeNull()
  expect(await chat.getUnreadTotal()).toBe(2)
})

it('knows the name of whoever can be written to', async () => {
  const {participants} = await chat.startDirect('u-paper.garden')

  expect(participants[1]?.user).toMatchObject({username: 'paper.garden', name: 'Paper Garden'})
})

it('counts as unread what came after the message read last', async () => {
  expect(await chat.markRead('conv_mock_dm1', 'conv_mock_dm1-m3')).toMatchObject({unreadCount: 2})
  expect(await chat.markRead('conv_mock_dm1', 'conv_mock_dm1-m5')).toMatchObject({unreadCount: 0})
  expect(await chat.markRead('conv_mock_group', 'conv_mock_group-m3')).toMatchObject({
    mentionedMe: true,
  })
})

it('keeps one message however often it is sent, and gets one reply', async () => {
  const events: ChatStreamEvent[] = []
  chat.subscribe(event => events.push(event))
  const send = {conversationId: 'conv_mock_dm1', body: ' On my way ', clientId: 'c-1'}
  const [first, second] = await soon(Promise.all([chat.sendMessage(send), chat.sendMessage(send)]))

  expect(second?.id).toBe(first?.id)
  expect(first?.body).toBe('On my way')
  expect(events.map(({type}) => type)).toEqual([
    'connection',
    'chat.read',
    'chat.typing',
    'message.created',
  ])
  const {items} = await chat.getMessages('conv_mock_dm1')
  expect(items.slice(0, 2).map(({senderId}) => senderId)).toEqual(['u-2', 'u-me'])
})

it('lists a direct conversation only once something was said', async () => {
  const {id} = await chat.startDirect('u-3')
  expect((await chat.startDirect('u-3')).id).toBe(id)
  expect((await chat.getConversations()).items).toHaveLength(3)

  await soon(chat.sendMessage({conversationId: id, body: 'Hi', clientId: 'c-2'}))
  expect((await chat.getConversations()).items).toHaveLength(4)
})

it('lets the last admin leave only after another took over', async () => {
  await expect(chat.leaveGroup('conv_mock_group')).rejects.toMatchObject({code: 'CHAT_LAST_ADMIN'})
  await chat.setMemberRole('conv_mock_group', 'u-3', 'admin')
  await chat.leaveGroup('conv_mock_group')

  expect((await chat.getConversations()).items).toHaveLength(2)
})

it.each([
  ['a picture without words', 'conv_mock_dm1-m1', 'Not your message', null],
  ['a message of somebody else', 'conv_mock_group-m1', 'Not your message', null],
  ['a message that is not there', 'nowhere', 'Message not found', 'NOT_FOUND'],
])('refuses to edit %s', async (_, id, message, code) => {
  await expect(chat.editMessage(id, 'New words')).rejects.toMatchObject({message, code})
})

it('forgets the words of a retracted message, but not its place', async () => {
  await chat.retractMessage('conv_mock_group-m3')

  const {items} = await chat.getMessages('conv_mock_group')
  expect(items[1]).toMatchObject({id: 'conv_mock_group-m3', body: '', replyTo: null})
  expect((await chat.searchMessages('参考')).items).toEqual([])
  await expect(chat.setReaction('conv_mock_group-m3', '👍', true)).rejects.toMatchObject({
    code: 'CHAT_MESSAGE_DELETED',
  })
})

it('takes fifty people into a group and no more', async () => {
  const others = Array.from({length: 50}, (_, index) => `u-guest-${index}`)

  await expect(chat.createGroup('All', others)).rejects.toMatchObject({code: 'CHAT_GROUP_FULL'})
  expect((await chat.createGroup(' ', others.slice(1))).participants).toHaveLength(50)
})
