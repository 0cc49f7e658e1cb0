import {
  ChatError,
  type ChatConversation,
  type ChatMessage,
  type ChatParticipant,
  type ChatReplyRef,
  type ChatStreamEvent,
} from '@/data/repositories/records/chat'
import {newId} from '../ids'
import {viewerId} from '../viewer'
import {chatUserOf} from './chatPeople'

const EXCERPT_LENGTH = 100

/** As they see it who look first. */
export type ChatSeed = {conversations: ChatConversation[]; messages: Map<string, ChatMessage[]>}

/** What each member of a conversation has for themselves. */
type Reading = Pick<ChatConversation, 'unreadCount' | 'mentionedMe'>
type SharedConversation = Omit<ChatConversation, keyof Reading> & {
  readings: Readonly<Record<string, Reading>>
}

type ChatStore = {
  /** The latest activity first. */
  conversations: SharedConversation[]
  /** By conversation, newest first. */
  messages: Map<string, ChatMessage[]>
}

/** What a service tells the members of a conversation, in its own words. */
export type ChatNews =
  | Exclude<ChatStreamEvent, {type: 'conversation.changed' | 'connection'}>
  | {
      type: 'participant.added' | 'participant.removed' | 'conversation.updated'
      conversationId: string
    }

/** Conversations and messages in memory, as the viewer sees them, and the few ways they change. */
export class ChatState {
  private store: ChatStore | undefined

  /** Hears of every change, and whom it concerns. */
  onNews: (news: ChatNews, userIds: string[]) => void = () => {}

  /** Seeded at the first look, when it is known who looks. */
  constructor(private readonly seed: () => ChatSeed) {}

  /** Those that the viewer is in. */
  get conversations(): ChatConversation[] {
    return this.opened.conversations.flatMap(conversation => {
      const isIn = conversation.participants.some(({userId}) => userId === viewerId())
      return isIn ? asViewed(conversation) : []
    })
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
    const {conversations, messages} = this.opened
    conversations.unshift({...conversation, readings: {}})
    messages.set(conversation.id, [])
    // A direct conversation begins for the other with its first message.
    if (conversation.kind === 'group') this.tellOfGroup('participant.added', conversation)
    return conversation
  }

  rename(id: string, name: string | null): ChatConversation {
    const renamed = {...this.conversation(id), name}
    this.change(id, conversation => ({...conversation, name}))
    this.tellOfGroup('conversation.updated', renamed)
    return renamed
  }

  setParticipants(id: string, participants: ChatParticipant[]): ChatConversation {
    const before = this.conversation(id)
    const after = {...before, participants}
    const gained = participants.length - before.participants.length
    this.change(id, conversation => ({...conversation, participants}))
    if (gained < 0) this.tellOfGroup('participant.removed', before)
    else this.tellOfGroup(gained > 0 ? 'participant.added' : 'conversation.updated', after)
    return after
  }

  /** How far the viewer has read now, and what that leaves. */
  noteRead(id: string, lastReadSeq: number, reading: Reading): ChatConversation {
    const userId = viewerId()
    this.change(id, conversation => ({
      ...withReadSeq(conversation, userId, lastReadSeq),
      readings: {...conversation.readings, [userId]: reading},
    }))
    const conversation = this.conversation(id)
    this.onNews(
      {type: 'chat.read', conversationId: id, userId, lastReadSeq},
      memberIds(conversation),
    )
    return conversation
  }

  updateMessage(id: string, changes: Partial<ChatMessage>): ChatMessage {
    const before = this.message(id)
    const {conversationId} = before
    const message = {...before, ...changes}
    const messages = this.messagesOf(conversationId)
    this.opened.messages.set(
      conversationId,
      messages.map(other => (other === before ? message : other)),
    )
    this.change(conversationId, conversation =>
      conversation.lastMessage === before ? {...conversation, lastMessage: message} : conversation,
    )
    this.tellOfMessage(message.deletedAt ? 'message.deleted' : 'message.updated', message)
    return message
  }

  append(
    conversationId: string,
    senderId: string,
    body: string,
    extras: Partial<ChatMessage> = {},
  ): ChatMessage {
    const seq = this.conversation(conversationId).lastSeq + 1
    const message = {
      ...newMessage({conversationId, senderId, body, seq, id: newId('msg_')}),
      ...extras,
    }
    this.opened.messages.set(conversationId, [message, ...this.messagesOf(conversationId)])
    this.change(conversationId, conversation => ({
      ...withReadSeq(conversation, senderId, seq),
      lastSeq: seq,
      lastMessage: message,
      lastActivityAt: message.createdAt,
      readings: withUnread(conversation, message),
    }))
    this.tellOfMessage('message.created', message)
    return message
  }

  private change(id: string, change: (conversation: SharedConversation) => SharedConversation) {
    const {conversations} = this.opened
    const changed = conversations.filter(conversation => conversation.id === id).map(change)
    const others = conversations.filter(conversation => conversation.id !== id)
    this.opened.conversations = [...changed, ...others].sort((a, b) =>
      byTime(b.lastActivityAt, a.lastActivityAt),
    )
  }

  private tellOfGroup(
    type: 'participant.added' | 'participant.removed' | 'conversation.updated',
    conversation: ChatConversation,
  ) {
    this.onNews({type, conversationId: conversation.id}, memberIds(conversation))
  }

  private tellOfMessage(
    type: 'message.created' | 'message.updated' | 'message.deleted',
    message: ChatMessage,
  ) {
    const {conversationId} = message
    const conversation = this.opened.conversations.find(({id}) => id === conversationId)
    if (conversation) this.onNews({type, conversationId, message}, memberIds(conversation))
  }

  private get opened(): ChatStore {
    return (this.store ??= openStore(this.seed()))
  }
}

function openStore({conversations, messages}: ChatSeed): ChatStore {
  const shared = conversations.map(({unreadCount, mentionedMe, ...conversation}) => ({
    ...conversation,
    readings: {[viewerId()]: {unreadCount, mentionedMe}},
  }))
  return {conversations: shared, messages}
}

/** With the names and faces that its members have now. */
function asViewed({readings, ...conversation}: SharedConversation): ChatConversation {
  const {unreadCount = 0, mentionedMe = false} = readings[viewerId()] ?? {}
  const participants = conversation.participants.map(participant => ({
    ...participant,
    user: chatUserOf(participant.userId),
  }))
  return {...conversation, participants, unreadCount, mentionedMe}
}

export function memberIds({participants}: Pick<ChatConversation, 'participants'>): string[] {
  return participants.map(({userId}) => userId)
}

function withReadSeq(
  conversation: SharedConversation,
  userId: string,
  lastReadSeq: number,
): SharedConversation {
  const participants = conversation.participants.map(participant =>
    participant.userId === userId ? {...participant, lastReadSeq} : participant,
  )
  return {...conversation, participants}
}

/** One message more for everybody but its sender. */
function withUnread(
  {participants, readings}: SharedConversation,
  {senderId, mentionUserIds}: ChatMessage,
): SharedConversation['readings'] {
  const others = memberIds({participants}).filter(userId => userId !== senderId)
  const later = others.map(userId => {
    const {unreadCount = 0, mentionedMe = false} = readings[userId] ?? {}
    const isMentioned = mentionedMe || mentionUserIds.includes(userId)
    return [userId, {unreadCount: unreadCount + 1, mentionedMe: isMentioned}] as const
  })
  return {...readings, ...Object.fromEntries(later)}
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
