import type {
  ChatConversation,
  ChatImage,
  ChatMessage,
  ChatParticipant,
  ChatUser,
} from '../records/chat'
import {imageFromUrl} from './images'
import {mapReadable} from './mapReadable'
import type {Maybe} from './maybe'

export type ChatUserAnswer = {
  id: string
  username?: Maybe<string>
  fullName?: Maybe<string>
  name?: Maybe<string>
  avatarUrl?: Maybe<string>
}

type ChatParticipantAnswer = {
  userId: string
  role?: Maybe<string>
  joinedAt: string
  lastReadSeq?: Maybe<number | string>
  user?: Maybe<ChatUserAnswer>
}

export type ChatMessageAnswer = {
  id: string
  conversationId: string
  seq: number | string
  senderId: string
  sender?: Maybe<ChatUserAnswer>
  body?: Maybe<string>
  images?: Maybe<
    readonly {
      url: string
      width?: Maybe<number>
      height?: Maybe<number>
      blurhash?: Maybe<string>
    }[]
  >
  clientId?: Maybe<string>
  createdAt: string
  deletedAt?: Maybe<string>
  editedAt?: Maybe<string>
  forwarded?: Maybe<boolean>
  mentionUserIds?: Maybe<readonly string[]>
  replyTo?: Maybe<{
    id: string
    senderId: string
    excerpt?: Maybe<string>
    isImage: boolean
    deleted: boolean
  }>
  reactions?: Maybe<
    readonly {emoji: string; count?: Maybe<number | string>; userIds: readonly string[]}[]
  >
}

export type ChatConversationAnswer = {
  id: string
  kind?: Maybe<string>
  name?: Maybe<string>
  unreadCount: number
  lastSeq?: Maybe<number | string>
  lastActivityAt: string
  mentionedMe?: Maybe<boolean>
  participants: readonly ChatParticipantAnswer[]
  lastMessage?: Maybe<ChatMessageAnswer>
}

export function mapChatUser(user: Maybe<ChatUserAnswer>): ChatUser | null {
  if (!user) return null
  return {
    id: user.id,
    username: user.username ?? null,
    name: user.fullName || user.name || null,
    avatar: imageFromUrl(user.avatarUrl),
  }
}

export function mapChatConversation(conversation: ChatConversationAnswer): ChatConversation {
  const {lastMessage} = conversation
  return {
    id: conversation.id,
    kind: conversation.kind === 'GROUP' ? 'group' : 'direct',
    name: conversation.name ?? null,
    participants: mapReadable(conversation.participants, mapParticipant),
    unreadCount: conversation.unreadCount,
    lastSeq: toNumber(conversation.lastSeq),
    lastMessage: lastMessage ? mapChatMessage(lastMessage) : null,
    lastActivityAt: conversation.lastActivityAt,
    mentionedMe: conversation.mentionedMe === true,
  }
}

export function mapChatMessage(message: ChatMessageAnswer): ChatMessage {
  const {replyTo, reactions, mentionUserIds} = message
  return {
    id: message.id,
    conversationId: message.conversationId,
    seq: toNumber(message.seq),
    senderId: message.senderId,
    sender: mapChatUser(message.sender),
    body: message.body ?? '',
    image: firstImage(message),
    clientId: message.clientId ?? null,
    createdAt: message.createdAt,
    deletedAt: message.deletedAt ?? null,
    editedAt: message.editedAt ?? null,
    replyTo: replyTo
      ? {
          id: replyTo.id,
          senderId: replyTo.senderId,
          excerpt: replyTo.excerpt ?? '',
          isImage: replyTo.isImage,
          deleted: replyTo.deleted,
        }
      : null,
    reactions: mapReadable(reactions, ({emoji, count, userIds}) => ({
      emoji,
      count: toNumber(count),
      userIds: [...userIds],
    })),
    mentionUserIds: [...(mentionUserIds ?? [])],
    forwarded: message.forwarded === true,
    status: 'sent',
  }
}

function mapParticipant(participant: ChatParticipantAnswer): ChatParticipant {
  return {
    userId: participant.userId,
    user: mapChatUser(participant.user),
    role: participant.role === 'ADMIN' ? 'admin' : 'member',
    joinedAt: participant.joinedAt,
    lastReadSeq: toNumber(participant.lastReadSeq),
  }
}

function firstImage({images}: ChatMessageAnswer): ChatImage | null {
  const [image] = images ?? []
  if (!image) return null
  const {url, width, height, blurhash} = image
  return {uri: url, width: width ?? null, height: height ?? null, blurhash: blurhash ?? null}
}

/** The service sends long numbers as text. */
function toNumber(value: Maybe<number | string>): number {
  return Number(value) || 0
}
