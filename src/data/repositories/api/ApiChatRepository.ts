import {gql} from '@/data/client/requests'
import {
  AddChatReactionDocument,
  AddGroupChatMembersDocument,
  CreateGroupChatDocument,
  EditChatMessageDocument,
  ForwardChatMessageDocument,
  GetChatConversationDocument,
  GetChatConversationsDocument,
  GetChatMessagesDocument,
  GetChatUnreadTotalDocument,
  LeaveGroupChatDocument,
  MarkChatReadDocument,
  RemoveChatReactionDocument,
  RemoveGroupChatMemberDocument,
  RenameGroupChatDocument,
  RetractChatMessageDocument,
  SearchChatMessagesDocument,
  SendChatMessageDocument,
  SendChatTypingDocument,
  SetGroupChatMemberRoleDocument,
  StartDirectChatDocument,
} from '@/data/operations/chat'
import type {ChatRepository} from '../contracts/ChatRepository'
import {mapChatConversation, mapChatMessage} from '../mappers/chat'
import {mapReadable} from '../mappers/mapReadable'
import {cursorAfter} from '../mappers/pages'
import {
  CHAT_CONVERSATIONS_PAGE_SIZE,
  CHAT_MESSAGES_PAGE_SIZE,
  CHAT_SEARCH_PAGE_SIZE,
  type ChatSend,
  type ChatStreamEvent,
} from '../records/chat'
import {uploadImage} from '../uploadImage'
import {toChatError} from './chatErrors'
import {ChatRealtime} from './ChatRealtime'
import {createOnce} from './createOnce'
import {requireNoRefusal} from './outcome'

export class ApiChatRepository implements ChatRepository {
  private readonly realtime = new ChatRealtime()

  async getConversations(after: string | null = null) {
    const variables = {first: CHAT_CONVERSATIONS_PAGE_SIZE, after}
    const {chatConversations} = await explained(gql(GetChatConversationsDocument, variables))
    const {items, nextCursor} = chatConversations
    return {
      items: mapReadable(items, mapChatConversation),
      nextCursor: cursorAfter(after, nextCursor),
    }
  }

  async getConversation(id: string) {
    const {chatConversation} = await explained(gql(GetChatConversationDocument, {id}))
    return mapChatConversation(chatConversation)
  }

  async getMessages(conversationId: string, before: string | null = null) {
    const variables = {conversationId, first: CHAT_MESSAGES_PAGE_SIZE, before}
    const {chatMessages} = await explained(gql(GetChatMessagesDocument, variables))
    return {
      items: mapReadable(chatMessages.items, mapChatMessage),
      nextCursor: chatMessages.nextCursor,
    }
  }

  async getUnreadTotal() {
    return (await explained(gql(GetChatUnreadTotalDocument))).chatUnreadTotal
  }

  async startDirect(userId: string) {
    const {startDirectChat} = await explained(gql(StartDirectChatDocument, {userId}))
    return mapChatConversation(startDirectChat)
  }

  async createGroup(name: string | null, userIds: string[]) {
    const create = async () => {
      const {createGroupChat} = await gql(CreateGroupChatDocument, {name, userIds})
      return mapChatConversation(createGroupChat)
    }
    const find = async () =>
      (await this.getConversations()).items.find(
        ({kind, name: known, participants}) =>
          kind === 'group' &&
          known === name &&
          participants.length === userIds.length + 1 &&
          userIds.every(id => participants.some(({userId}) => userId === id)),
      )
    return explained(createOnce(['group', name, userIds], {create, find}))
  }

  async renameGroup(conversationId: string, name: string | null) {
    const variables = {conversationId, name}
    const {renameGroupChat} = await explained(gql(RenameGroupChatDocument, variables))
    return mapChatConversation(renameGroupChat)
  }

  async addMembers(conversationId: string, userIds: string[]) {
    const variables = {conversationId, userIds}
    const {addGroupChatMembers} = await explained(gql(AddGroupChatMembersDocument, variables))
    return mapChatConversation(addGroupChatMembers)
  }

  async removeMember(conversationId: string, userId: string) {
    const variables = {conversationId, userId}
    const {removeGroupChatMember} = await explained(gql(RemoveGroupChatMemberDocument, variables))
    return mapChatConversation(removeGroupChatMember)
  }

  async leaveGroup(conversationId: string) {
    const {leaveGroupChat} = await explained(gql(LeaveGroupChatDocument, {conversationId}))
    requireNoRefusal(leaveGroupChat, 'leaveGroupChat')
  }

  async setMemberRole(conversationId: string, userId: string, role: 'admin' | 'member') {
    const variables = {
      conversationId,
      userId,
      role: role === 'admin' ? ('ADMIN' as const) : ('MEMBER' as const),
    }
    const answer = await explained(gql(SetGroupChatMemberRoleDocument, variables))
    return mapChatConversation(answer.setGroupChatMemberRole)
  }

  async sendMessage(send: ChatSend) {
    const {conversationId, body, clientId, imageUri, replyToMessageId, mentionUserIds} = send
    const imageUploadId = imageUri ? await uploadImage(imageUri, 'CHAT') : null
    const variables = {
      conversationId,
      body,
      clientId,
      imageUploadId,
      replyToMessageId: replyToMessageId ?? null,
      mentionUserIds: mentionUserIds?.length ? mentionUserIds : null,
    }
    const {sendChatMessage} = await explained(gql(SendChatMessageDocument, variables))
    return mapChatMessage(sendChatMessage)
  }

  async editMessage(messageId: string, body: string, mentionUserIds: string[] | null = null) {
    const variables = {messageId, body, mentionUserIds}
    const {editChatMessage} = await explained(gql(EditChatMessageDocument, variables))
    return mapChatMessage(editChatMessage)
  }

  async setReaction(messageId: string, emoji: string, add: boolean) {
    const variables = {messageId, emoji}
    return mapChatMessage(
      add
        ? (await explained(gql(AddChatReactionDocument, variables))).addChatReaction
        : (await explained(gql(RemoveChatReactionDocument, variables))).removeChatReaction,
    )
  }

  async forwardMessage(messageId: string, toConversationId: string) {
    const variables = {messageId, toConversationId}
    const {forwardChatMessage} = await explained(gql(ForwardChatMessageDocument, variables))
    return mapChatMessage(forwardChatMessage)
  }

  async searchMessages(query: string, after: string | null = null) {
    const variables = {query, first: CHAT_SEARCH_PAGE_SIZE, after}
    const {searchChatMessages} = await explained(gql(SearchChatMessagesDocument, variables))
    return {
      items: mapReadable(searchChatMessages.items, ({message, conversation}) => ({
        message: mapChatMessage(message),
        conversation: mapChatConversation(conversation),
      })),
      nextCursor: searchChatMessages.nextCursor,
    }
  }

  async markRead(conversationId: string, messageId: string) {
    const variables = {conversationId, messageId}
    const {markChatRead} = await explained(gql(MarkChatReadDocument, variables))
    return mapChatConversation(markChatRead)
  }

  async retractMessage(messageId: string) {
    const {retractChatMessage} = await explained(gql(RetractChatMessageDocument, {messageId}))
    return mapChatMessage(retractChatMessage)
  }

  async sendTyping(conversationId: string) {
    await explained(gql(SendChatTypingDocument, {conversationId}))
  }

  subscribe(listener: (event: ChatStreamEvent) => void) {
    return this.realtime.subscribe(listener)
  }

  reconnect() {
    this.realtime.reconnect()
  }
}

async function explained<Answer>(request: Promise<Answer>): Promise<Answer> {
  try {
    return await request
  } catch (error) {
    throw toChatError(error)
  }
}
