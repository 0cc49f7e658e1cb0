import type {
  ChatConversation,
  ChatMessage,
  ChatSearchHit,
  ChatSend,
  ChatStreamEvent,
} from '../records/chat'
import type {CursorPage} from '../records/pages'

/** A broken rule of the chat rejects with `ChatError`. */
export type ChatRepository = {
  getConversations(after?: string | null): Promise<CursorPage<ChatConversation>>
  getConversation(id: string): Promise<ChatConversation>
  /** Newest first; the next page is older. */
  getMessages(conversationId: string, before?: string | null): Promise<CursorPage<ChatMessage>>
  getUnreadTotal(): Promise<number>
  /** The existing conversation with that user, or a new one. */
  startDirect(userId: string): Promise<ChatConversation>
  createGroup(name: string | null, userIds: string[]): Promise<ChatConversation>
  renameGroup(conversationId: string, name: string | null): Promise<ChatConversation>
  addMembers(conversationId: string, userIds: string[]): Promise<ChatConversation>
  removeMember(conversationId: string, userId: string): Promise<ChatConversation>
  leaveGroup(conversationId: string): Promise<void>
  setMemberRole(
    conversationId: string,
    userId: string,
    role: 'admin' | 'member',
  ): Promise<ChatConversation>
  sendMessage(send: ChatSend): Promise<ChatMessage>
  editMessage(
    messageId: string,
    body: string,
    mentionUserIds?: string[] | null,
  ): Promise<ChatMessage>
  setReaction(messageId: string, emoji: string, add: boolean): Promise<ChatMessage>
  forwardMessage(messageId: string, toConversationId: string): Promise<ChatMessage>
  searchMessages(query: string, after?: string | null): Promise<CursorPage<ChatSearchHit>>
  markRead(conversationId: string, messageId: string): Promise<ChatConversation>
  retractMessage(messageId: string): Promise<ChatMessage>
  sendTyping(conversationId: string): Promise<void>
  /** Gives the function that removes the listener. */
  subscribe(listener: (event: ChatStreamEvent) => void): () => void
  reconnect(): void
}
