import type {ChatRepository} from '@/data/repositories/contracts/ChatRepository'
import {
  CHAT_CONVERSATIONS_PAGE_SIZE,
  CHAT_MESSAGES_PAGE_SIZE,
  CHAT_SEARCH_PAGE_SIZE,
  type ChatSend,
  type ChatStreamEvent,
} from '@/data/repositories/records/chat'
import type {ChatState} from '../chat/chatState'
import * as conversations from '../chat/conversations'
import * as messages from '../chat/messages'
import {mockChat} from '../chat/mockChat'
import {playReply} from '../chat/simulatedReply'
import {pageFromOffset} from '../paging'
import {wait} from '../wait'

type Cursor = string | null | undefined

export class MockChatRepository implements ChatRepository {
  private readonly listeners = new Set<(event: ChatStreamEvent) => void>()

  constructor(private readonly chat: ChatState = mockChat) {}

  async getConversations(after?: Cursor) {
    const listed = conversations.listedConversations(this.chat)
    return pageFromOffset(listed, after, CHAT_CONVERSATIONS_PAGE_SIZE)
  }

  async getConversation(id: string) {
    return this.chat.conversation(id)
  }

  async getMessages(conversationId: string, before?: Cursor) {
    const {id} = this.chat.conversation(conversationId)
    return pageFromOffset(this.chat.messagesOf(id), before, CHAT_MESSAGES_PAGE_SIZE)
  }

  async getUnreadTotal() {
    return conversations.unreadTotal(this.chat)
  }

  async startDirect(userId: string) {
    return conversations.startDirect(this.chat, userId)
  }

  async createGroup(name: string | null, userIds: string[]) {
    return conversations.createGroup(this.chat, name, userIds)
  }

  async renameGroup(conversationId: string, name: string | null) {
    return conversations.renameGroup(this.chat, conversationId, name)
  }

  async addMembers(conversationId: string, userIds: string[]) {
    return conversations.addMembers(this.chat, conversationId, userIds)
  }

  async removeMember(conversationId: string, userId: string) {
    return conversations.removeMember(this.chat, conversationId, userId)
  }

  async leaveGroup(conversationId: string) {
    conversations.leaveGroup(this.chat, conversationId)
  }

  async setMemberRole(conversationId: string, userId: string, role: 'admin' | 'member') {
    return conversations.setMemberRole(this.chat, conversationId, userId, role)
  }

  async sendMessage(send: ChatSend) {
    const sent = () => messages.sentBefore(this.chat, send)
    if (!sent()) await wait(250)
    // The same message may have been on its way twice.
    return sent() ?? this.deliver(send)
  }

  async editMessage(messageId: string, body: string, mentionUserIds?: string[] | null) {
    return messages.editMessage(this.chat, messageId, body, mentionUserIds)
  }

  async setReaction(messageId: string, emoji: string, add: boolean) {
    return messages.setReaction(this.chat, messageId, emoji, add)
  }

  async forwardMessage(messageId: string, toConversationId: string) {
    messages.messageToForward(this.chat, messageId, toConversationId)
    await wait(200)
    return messages.forwardMessage(this.chat, messageId, toConversationId)
  }

  async searchMessages(query: string, after?: Cursor) {
    return pageFromOffset(messages.searchMessages(this.chat, query), after, CHAT_SEARCH_PAGE_SIZE)
  }

  async markRead(conversationId: string, messageId: string) {
    return conversations.markRead(this.chat, conversationId, messageId)
  }

  async retractMessage(messageId: string) {
    return messages.retractMessage(this.chat, messageId)
  }

  async sendTyping() {}

  subscribe(listener: (event: ChatStreamEvent) => void) {
    this.listeners.add(listener)
    if (this.listeners.size === 1) setTimeout(() => this.reconnect(), 0)
    return () => {
      this.listeners.delete(listener)
    }
  }

  reconnect() {
    this.tell({type: 'connection', state: 'open'})
  }

  private deliver(send: ChatSend) {
    const message = messages.sendMessage(this.chat, send)
    void playReply(this.chat, send.conversationId, event => this.tell(event))
    return message
  }

  private tell(event: ChatStreamEvent) {
    for (const listener of this.listeners) listener(event)
  }
}
