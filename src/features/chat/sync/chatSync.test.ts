import type {ChatStreamEvent} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {aConversation} from '@/data/repositories/testing/aConversation'
import {aMessage} from '@/data/repositories/testing/aMessage'
import {setActiveConversation, useChatStore} from '../store/chatStore'
import {notifyTyping, typingUserIds} from '../store/typing'
import {startChatSync, stopChatSync} from './chatSync'

const {chat} = repositories
let tell: (event: ChatStreamEvent) => void
const loads = () => jest.mocked(chat.getMessages).mock.calls.length

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(chat, 'subscribe').mockImplementation(listener => {
    tell = listener
    return () => {}
  })
  jest.spyOn(chat, 'getConversation').mockResolvedValue(aConversation('a', 2))
  jest.spyOn(chat, 'getMessages').mockResolvedValue({items: [aMessage(2)], nextCursor: null})
  startChatSync()
  startChatSync()
})

afterEach(() => {
  stopChatSync()
  jest.restoreAllMocks()
  jest.useRealTimers()
})

it('looks after the open thread itself while the line is down, or an answer is missing', async () => {
  await jest.advanceTimersByTimeAsync(5000)
  expect(loads()).toBe(0)
  setActiveConversation('a')
  await jest.advanceTimersByTimeAsync(10_000)
  expect(loads()).toBe(2)

  jest.mocked(chat.getMessages).mockRejectedValueOnce(new Error('Offline'))
  tell({type: 'connection', state: 'open'})
  await jest.advanceTimersByTimeAsync(20_000)
  expect(loads()).toBe(4)
  expect(useChatStore.getState().threads.a?.error).toBe(false)
})

it('takes a new line, and catches up, when messages are missing before one', async () => {
  const reconnect = jest.spyOn(chat, 'reconnect')
  reconnect.mockImplementation(() => tell({type: 'connection', state: 'open'}))
  setActiveConversation('a')
  tell({type: 'connection', state: 'open'})
  await jest.advanceTimersByTimeAsync(10_000)
  expect(loads()).toBe(1)

  const items = [4, 3, 2].map(seq => aMessage(seq, {conversationId: 'a'}))
  jest.mocked(chat.getMessages).mockResolvedValue({items, nextCursor: null})
  tell({type: 'message.created', conversationId: 'a', message: items[0]!})
  await jest.advanceTimersByTimeAsync(20_000)
  expect(reconnect).toHaveBeenCalledTimes(1)
  expect(loads()).toBe(2)
  expect(useChatStore.getState().threads.a?.items).toEqual(items)
})

it('takes a new line when one has been silent for long, as it may have died', async () => {
  const reconnect = jest.spyOn(chat, 'reconnect')
  const reload = jest.spyOn(chat, 'getConversations')
  tell({type: 'connection', state: 'open'})
  await jest.advanceTimersByTimeAsync(200_000)
  tell({type: 'chat.typing', conversationId: 'a', userId: 'bo'})
  await jest.advanceTimersByTimeAsync(200_000)
  expect(reconnect).not.toHaveBeenCalled()
  expect(reload).toHaveBeenCalledTimes(2)

  await jest.advanceTimersByTimeAsync(300_000)
  expect(reconnect).toHaveBeenCalledTimes(1)
})

it('shows that somebody types until they stop or have said it', async () => {
  const whoTypes = () => typingUserIds(useChatStore.getState(), 'chat')
  const types = () => tell({type: 'chat.typing', conversationId: 'chat', userId: 'bo'})
  types()
  await jest.advanceTimersByTimeAsync(4000)
  types()
  await jest.advanceTimersByTimeAsync(5900)
  expect(whoTypes()).toEqual(['bo'])
  await jest.advanceTimersByTimeAsync(200)
  expect(useChatStore.getState().typing).toEqual({chat: {}})

  types()
  tell({type: 'message.created', conversationId: 'chat', message: aMessage(3, {senderId: 'bo'})})
  expect(whoTypes()).toEqual([])
})

it('tells the others every three seconds that the user types', async () => {
  const signal = jest.spyOn(chat, 'sendTyping').mockResolvedValue()
  for (let second = 0; second < 7; second++) {
    notifyTyping('chat')
    await jest.advanceTimersByTimeAsync(1000)
  }
  expect(signal).toHaveBeenCalledTimes(3)
})
