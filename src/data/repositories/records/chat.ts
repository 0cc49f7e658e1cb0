import type {ImageSource} from './images'

export type ChatUser = {
  id: string
  username: string | null
  name: string | null
  avatar: ImageSource | null
}

export type ChatParticipant = {
  userId: string
  user: ChatUser | null
  role: 'admin' | 'member'
  joinedAt: string
  lastReadSeq: number
}

export type ChatReaction = {emoji: string; count: number; userIds: string[]}

/** The message that a reply quotes. */
export type ChatReplyRef = {
  id: string
  senderId: string
  excerpt: string
  isImage: boolean
  deleted: boolean
}

export type ChatImage = {
  uri: string
  width: number | null
  height: number | null
  blurhash: string | null
}

export type ChatMessage = {
  id: string
  conversationId: string
  /** Rises by time; 0 while the service has not confirmed the message. */
  seq: number
  senderId: string
  sender: ChatUser | null
  body: string
  image: ChatImage | null
  /** Made by the sender, the same for every retry. */
  clientId: string | null
  createdAt: string
  /** Set when the message was retracted. */
  deletedAt: string | null
  editedAt: string | null
  replyTo: ChatReplyRef | null
  reactions: ChatReaction[]
  mentionUserIds: string[]
  forwarded: boolean
  status: 'sending' | 'failed' | 'sent'
  localImageUri?: string
}

export type ChatConversation = {
  id: string
  kind: 'direct' | 'group'
  name: string | null
  participants: ChatParticipant[]
  unreadCount: number
  lastSeq: number
  lastMessage: ChatMessage | null
  lastActivityAt: string
  mentionedMe: boolean
}

export type ChatSearchHit = {message: ChatMessage; conversation: ChatConversation}

export type ChatSend = {
  conversationId: string
  body: string
  clientId: string
  imageUri?: string | null
  replyToMessageId?: string | null
  mentionUserIds?: string[]
}

export type ChatStreamEvent =
  | {
      type: 'message.created' | 'message.updated' | 'message.deleted'
      conversationId: string
      message: ChatMessage
    }
  | {type: 'conversation.changed'; conversationId: string}
  | {type: 'chat.read'; conversationId: string; userId: string; lastReadSeq: number}
  | {type: 'chat.blocked'; userId: string; blocked: boolean}
  | {type: 'chat.typing'; conversationId: string; userId: string}
  | {type: 'connection'; state: 'open' | 'closed'}

/** The creator included. */
export const CHAT_MAX_GROUP_MEMBERS = 50
export const CHAT_MAX_BODY_LENGTH = 4000
export const CHAT_TYPING_THROTTLE_MS = 3000
export const CHAT_TYPING_TTL_MS = 6000
export const CHAT_CONVERSATIONS_PAGE_SIZE = 20
export const CHAT_MESSAGES_PAGE_SIZE = 30
export const CHAT_SEARCH_PAGE_SIZE = 20
export const CHAT_REACTIONS = ['❤️', '😂', '😮', '😢', '😡', '👍'] as const
/** How many older pages are loaded to find a message. */
export const CHAT_JUMP_MAX_PAGES = 10

export const CHAT_ERROR_CODES = [
  'CHAT_BLOCKED',
  'CHAT_MEMBER_BLOCKED',
  'CHAT_GROUP_FULL',
  'CHAT_NOT_ADMIN',
  'CHAT_LAST_ADMIN',
  'CHAT_SEND_IN_PROGRESS',
  'BODY_TOO_LONG',
  'USER_NOT_FOUND',
  'CHAT_MESSAGE_DELETED',
  'CHAT_NOT_EDITABLE',
  'CHAT_BAD_REACTION',
] as const
export type ChatErrorCode = (typeof CHAT_ERROR_CODES)[number] | 'NOT_FOUND'

export class ChatError extends Error {
  override readonly name = 'ChatError'

  constructor(
    message: string,
    readonly code: ChatErrorCode | null,
    readonly userIds: string[] = [],
  ) {
    super(message)
  }
}

/** The other person of a direct conversation; groups have none, and neither has nobody. */
export function chatPeer(
  conversation: ChatConversation,
  myUserId: string | null | undefined,
): ChatParticipant | undefined {
  if (conversation.kind === 'group' || !myUserId) return undefined
  return conversation.participants.find(participant => participant.userId !== myUserId)
}
