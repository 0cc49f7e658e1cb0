import {
  ChatError,
  type ChatConversation,
  type ChatMessage,
  type ChatReplyRef,
} from '@/data/repositories/records/chat'
import {newId} from '../ids'
import {viewerId} from '../viewer'
import {chatUserOf} from './chatPeople'

const EXCERPT_LENGTH = 100

export type ChatStore = {
  /** The latest activity first. */
  conversations: ChatConversation[]
  /** By conversation, newest first. Conversations that were left keep theirs. */
  messages: Map<string, ChatMessage[]>
}

/** Conversations and messages in memory, and the few ways in which they change. */
export class ChatState {
  private store: ChatStore | undefined

  /** Seeded at the first look, when it is known who looks. */
  constructor(private readonly seed: () => ChatStore) {}

  get conversations(): ChatConversation[] {
    return this.opened.conversations
  }

  messagesOf(conversationId: string): ChatMessage[] {
    return this.opened.messages.get(conversationId) ?? []
  }

  conversation(id: string): ChatConversation {
    const found = this.conversations.find(conversation => conversation.id === id)
    if (!found) throw new ChatError('Conversation not found', 'NOT_FOUND')
    return found
  }

  message(id: string): ChatMessage {
    for (const messages of this.opened.messages.values()) {
      const found = messages.find(message => message.id === id)
      if (found) return found
    }
    throw new ChatError('Message not found', 'NOT_FOUND')
  }

  addConversation(conversation: ChatConversation): ChatConversation {
    this.opened.conversations = [conversation, ...this.conversations]
    this.opened.messages.set(conversation.id, [])
    return conversation
  }

  removeConversation(id: string) {
    this.opened.conversations = this.conversations.filter(conversation => conversation.id !== id)
  }

  updateConversation(id: string, changes: Partial<ChatConversation>): ChatConversation {
    const updated = {...this.conversation(id), ...changes}
    const others = this.conversations.filter(conversation => conversation.id !== id)
    this.opened.conversations = [updated, ...others].sort((a, b) =>
      byTime(b.lastActivityAt, a.lastActivityAt),
    )
    return updated
  }

  updateMessage(id: string, changes: Partial<ChatMessage>): ChatMessage {
    const before = this.message(id)
    const {conversationId} = before
    const message = {...before, ...changes}
    this.opened.messages.set(
      conversationId,
      this.messagesOf(conversationId).map(other => (other === before ? message : other)),
    )
    const isLast = this.conversations.some(({lastMessage}) => lastMessage?.id === id)
    if (isLast) this.updateConversation(conversationId, {lastMessage: message})
    return message
  }

  append(
    conversationId: string,
    senderId: string,
    body: string,
    extras: Partial<ChatMessage> = {},
  ): ChatMessage {
    const conversation = this.conversation(conversationId)
    const seq = conversation.lastSeq + 1
    const message = {
      ...newMessage({conversationId, senderId, body, seq, id: newId('msg_')}),
      ...extras,
    }
    this.opened.messages.set(conversationId, [message, ...this.messagesOf(conversationId)])
    this.updateConversation(conversationId, {
      lastSeq: seq,
      lastMessage: message,
      lastActivityAt: message.createdAt,
      unreadCount: conversation.unreadCount + (senderId === viewerId() ? 0 : 1),
      participants: conversation.participants.map(participant =>
        participant.userId === senderId ? {...participant, lastReadSeq: seq} : participant,
      ),
    })
    return message
  }

  private get opened(): ChatStore {
    return (this.store ??= this.seed())
  }
}

export function newMessage(
  facts: Pick<ChatMessage, 'id' | 'conversationId' | 'seq' | 'senderId' | 'body'>,
): ChatMessage {
  return {
    sender: chatUserOf(facts.senderId),
    image: null,
    clientId: null,
    createdAt: new Date().toISOString(),
    deletedAt: null,
    editedAt: null,
    replyTo: null,
    reactions: [],
    mentionUserIds: [],
    forwarded: false,
    status: 'sent',
    ...facts,
  }
}

export function replyRefOf({id, senderId, body, image, deletedAt}: ChatMessage): ChatReplyRef {
  const deleted = deletedAt !== null
  const excerpt = body.length > EXCERPT_LENGTH ? `${body.slice(0, EXCERPT_LENGTH)}…` : body
  return {
    id,
    senderId,
    excerpt: deleted ? '' : excerpt,
    isImage: !deleted && !body && image !== null,
    deleted,
  }
}

export function byTime(a: string, b: string): number {
  if (a === b) return 0
  return a < b ? -1 : 1
}
