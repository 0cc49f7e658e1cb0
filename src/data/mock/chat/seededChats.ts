import {Asset} from 'expo-asset'
import type {ChatConversation, ChatImage, ChatMessage} from '@/data/repositories/records/chat'
import {OTHER_USERS} from '../people'
import {frames} from '../pictures'
import {viewerId} from '../viewer'
import {chatUserOf, participantOf} from './chatPeople'
import {newMessage, replyRefOf, type ChatSeed} from './chatState'

const MINUTE_MS = 60_000
const [INES, TOMAS, OLIVE] = OTHER_USERS

type Line = {
  from: string
  minutesAgo: number
  body: string
  /** The number of the message that it answers, counted from 1. */
  replyTo?: number
  extras?: Partial<ChatMessage>
}

type Chat = {
  id: string
  name: string | null
  others: string[]
  unreadCount: number
  lines: Line[]
}

/** Three conversations that are under way when somebody first opens the chat. */
export function seededChats(): ChatSeed {
  const now = Date.now()
  const chats = [withInes(now), theGroup(), withOlive()].map(chat => {
    const messages = messagesOf(chat, now)
    return {conversation: conversationOf(chat, messages, now), messages}
  })
  return {
    conversations: chats.map(({conversation}) => conversation),
    messages: new Map(chats.map(({conversation, messages}) => [conversation.id, messages])),
  }
}

function messagesOf({id: conversationId, lines}: Chat, now: number): ChatMessage[] {
  const messages: ChatMessage[] = []
  for (const [index, {from, minutesAgo, body, replyTo, extras}] of lines.entries()) {
    const seq = index + 1
    const answered = replyTo === undefined ? undefined : messages[replyTo - 1]
    messages.push({
      ...newMessage({id: `${conversationId}-m${seq}`, conversationId, seq, senderId: from, body}),
      createdAt: new Date(now - minutesAgo * MINUTE_MS).toISOString(),
      replyTo: answered ? replyRefOf(answered) : null,
      ...extras,
    })
  }
  return messages.reverse()
}

function conversationOf(chat: Chat, messages: ChatMessage[], now: number): ChatConversation {
  const {id, name, others, unreadCount} = chat
  const isGroup = others.length > 1
  const lastMessage = messages[0] ?? null
  const lastSeq = messages.length
  const joinedAt = new Date(now - 600 * MINUTE_MS).toISOString()
  return {
    id,
    kind: isGroup ? 'group' : 'direct',
    name,
    participants: [
      participantOf(viewerId(), 'admin', joinedAt, lastSeq - unreadCount),
      ...others.map(other => participantOf(other, isGroup ? 'member' : 'admin', joinedAt, lastSeq)),
    ],
    unreadCount,
    lastSeq,
    lastMessage,
    lastActivityAt: lastMessage?.createdAt ?? joinedAt,
    mentionedMe: isGroup,
  }
}

function withInes(now: number): Chat {
  const me = viewerId()
  const thumbsUp = {emoji: '👍', count: 1, userIds: [me]}
  const heart = {emoji: '❤️', count: 1, userIds: [INES.id]}
  const editedAt = new Date(now - 58 * MINUTE_MS).toISOString()
  return {
    id: 'conv_mock_dm1',
    name: null,
    others: [INES.id],
    unreadCount: 2,
    lines: [
      {from: INES.id, minutesAgo: 1600, body: '', extras: {image: sharedPicture()}},
      {from: INES.id, minutesAgo: 1599, body: '这张的光线太好看了'},
      {
        from: me,
        minutesAgo: 90,
        body: '真的！这张是在哪里找到的？',
        replyTo: 1,
        extras: {reactions: [heart]},
      },
      {from: INES.id, minutesAgo: 60, body: '一本旧杂志里扫描的，我还有几张', extras: {editedAt}},
      {
        from: INES.id,
        minutesAgo: 12,
        body: '晚点整理好，一起放进我们的收藏夹',
        extras: {reactions: [thumbsUp]},
      },
    ],
  }
}

function theGroup(): Chat {
  const me = viewerId()
  const user = chatUserOf(me)
  const myName = user?.name ?? user?.username ?? 'me'
  const surprised = {emoji: '😮', count: 2, userIds: [TOMAS.id, me]}
  return {
    id: 'conv_mock_group',
    name: 'Studio Notes',
    others: [TOMAS.id, OLIVE.id],
    unreadCount: 0,
    lines: [
      {from: TOMAS.id, minutesAgo: 300, body: '周末的选题定了吗？'},
      {
        from: OLIVE.id,
        minutesAgo: 280,
        body: '我想做一期旧椅子',
        extras: {reactions: [surprised]},
      },
      {from: me, minutesAgo: 240, body: '好主意，我来找参考', replyTo: 2},
      {
        from: TOMAS.id,
        minutesAgo: 200,
        body: `@${myName} 记得加上那盏台灯`,
        extras: {mentionUserIds: [me]},
      },
    ],
  }
}

function withOlive(): Chat {
  return {
    id: 'conv_mock_dm2',
    name: null,
    others: [OLIVE.id],
    unreadCount: 0,
    lines: [{from: OLIVE.id, minutesAgo: 2000, body: 'Thanks for the archive tip!'}],
  }
}

function sharedPicture(): ChatImage {
  const {uri, width, height} = Asset.fromModule(frames.flash14)
  return {uri, width: width ?? 1, height: height ?? 1, blurhash: null}
}
