import type {ChatStreamEvent} from '@/data/repositories/records/chat'
import {seenBy, viewerId} from '../viewer'
import {wait} from '../wait'
import type {ChatState} from './chatState'

const READING_MS = 1500
const TYPING_MS = 1500
const REPLIES = [
  '好呀，我看看',
  '这个很有感觉！',
  '我也存了一张类似的',
  '等我晚点回你',
  'Love this one 😍',
  'Where did you find it?',
  'Adding it to my board.',
]

/** Somebody reads what was sent, types for a while and answers, unless the user left meanwhile. */
export async function playReply(
  chat: ChatState,
  conversationId: string,
  send: (event: ChatStreamEvent) => void,
) {
  const me = viewerId()
  const isOpen = () => seenBy(me, () => chat.conversations.some(({id}) => id === conversationId))
  const others = chat.conversation(conversationId).participants.filter(({userId}) => userId !== me)
  if (others.length === 0) return
  const {userId} = oneOf(others)

  await wait(READING_MS + Math.random() * READING_MS)
  if (!isOpen()) return
  const {lastSeq: lastReadSeq} = seenBy(me, () => chat.conversation(conversationId))
  send({type: 'chat.read', conversationId, userId, lastReadSeq})
  send({type: 'chat.typing', conversationId, userId})

  await wait(TYPING_MS)
  if (!isOpen()) return
  const message = seenBy(me, () => chat.append(conversationId, userId, oneOf(REPLIES)))
  send({type: 'message.created', conversationId, message})
}

function oneOf<Item>(items: readonly Item[]): Item {
  return items[Math.floor(Math.random() * items.length)]!
}
