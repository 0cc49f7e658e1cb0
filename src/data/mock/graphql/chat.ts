import {
  CHAT_CONVERSATIONS_PAGE_SIZE,
  CHAT_MESSAGES_PAGE_SIZE,
  CHAT_SEARCH_PAGE_SIZE,
  type ChatConversation,
  type ChatMessage,
} from '@/data/repositories/records/chat'
import * as conversations from '../chat/conversations'
import * as messages from '../chat/messages'
import {mockChat} from '../chat/mockChat'
import {idsOf, pageFromOffset, textOf, type Variables} from '../paging'
import {mockUpload} from '../uploads'
import {chatUserShape} from './peopleShapes'
import {answeredAfter} from './resolvers'

export const chatResolvers = answeredAfter(250, {
  GetChatConversations: variables => {
    const listed = conversations.listedConversations(mockChat)
    const page = chatPage(listed, variables, variables.after, CHAT_CONVERSATIONS_PAGE_SIZE)
    return {chatConversations: {...page, items: page.items.map(conversationShape)}}
  },
  GetChatConversation: ({id}) => ({
    chatConversation: conversationShape(mockChat.conversation(textOf(id))),
  }),
  GetChatMessages: variables => {
    const {id} = mockChat.conversation(textOf(variables.conversationId))
    const list = mockChat.messagesOf(id)
    const page = chatPage(list, variables, variables.before, CHAT_MESSAGES_PAGE_SIZE)
    return {chatMessages: {...page, items: page.items.map(messageShape)}}
  },
  GetChatUnreadTotal: () => ({chatUnreadTotal: conversations.unreadTotal(mockChat)}),
  SearchChatMessages: variables => {
    const hits = messages.searchMessages(mockChat, textOf(variables.query))
    const page = chatPage(hits, variables, variables.after, CHAT_SEARCH_PAGE_SIZE)
    const items = page.items.map(({message, conversation}) => ({
      message: messageShape(message),
      conversation: conversationShape(conversation),
    }))
    return {searchChatMessages: {...page, items}}
  },

  StartDirectChat: ({userId}) => ({
    startDirectChat: conversationShape(conversations.startDirect(mockChat, textOf(userId))),
  }),
  CreateGroupChat: ({name, userIds}) => ({
    createGroupChat: conversationShape(
      conversations.createGroup(mockChat, textOf(name), idsOf(userIds)),
    ),
  }),
  RenameGroupChat: ({conversationId, name}) => ({
    renameGroupChat: conversationShape(
      conversations.renameGroup(mockChat, textOf(conversationId), textOf(name)),
    ),
  }),
  AddGroupChatMembers: ({conversationId, userIds}) => ({
    addGroupChatMembers: conversationShape(
      conversations.addMembers(mockChat, textOf(conversationId), idsOf(userIds)),
    ),
  }),
  RemoveGroupChatMember: ({conversationId, userId}) => ({
    removeGroupChatMember: conversationShape(
      conversations.removeMember(mockChat, textOf(conversationId), textOf(userId)),
    ),
  }),
  SetGroupChatMemberRole: ({conversationId, userId, role}) => ({
    setGroupChatMemberRole: conversationShape(
      conversations.setMemberRole(
        mockChat,
        textOf(conversationId),
        textOf(userId),
        role === 'ADMIN' ? 'admin' : 'member',
      ),
    ),
  }),
  LeaveGroupChat: ({conversationId}) => {
    conversations.leaveGroup(mockChat, textOf(conversationId))
    return {leaveGroupChat: true}
  },
  MarkChatRead: ({conversationId, messageId}) => ({
    markChatRead: conversationShape(
      conversations.markRead(mockChat, textOf(conversationId), textOf(messageId)),
    ),
  }),
  SendChatTyping: () => ({sendChatTyping: true}),

  SendChatMessage: variables => {
    const picture = mockUpload(variables.imageUploadId)
    const send = {
      conversationId: textOf(variables.conversationId),
      body: textOf(variables.body),
      clientId: textOf(variables.clientId),
      imageUri: picture?.uri ?? null,
      replyToMessageId: textOf(variables.replyToMessageId),
      mentionUserIds: idsOf(variables.mentionUserIds),
    }
    const message =
      messages.sentBefore(mockChat, send) ??
      messages.sendMessage(mockChat, send, picture?.aspectRatio)
    return {sendChatMessage: messageShape(message)}
  },
  EditChatMessage: ({messageId, body, mentionUserIds}) => {
    const mentions = Array.isArray(mentionUserIds) ? idsOf(mentionUserIds) : null
    const edited = messages.editMessage(mockChat, textOf(messageId), textOf(body), mentions)
    return {editChatMessage: messageShape(edited)}
  },
  RetractChatMessage: ({messageId}) => ({
    retractChatMessage: messageShape(messages.retractMessage(mockChat, textOf(messageId))),
  }),
  ForwardChatMessage: ({messageId, toConversationId}) => ({
    forwardChatMessage: messageShape(
      messages.forwardMessage(mockChat, textOf(messageId), textOf(toConversationId)),
    ),
  }),
  AddChatReaction: ({messageId, emoji}) => ({
    addChatReaction: messageShape(
      messages.setReaction(mockChat, textOf(messageId), textOf(emoji), true),
    ),
  }),
  RemoveChatReaction: ({messageId, emoji}) => ({
    removeChatReaction: messageShape(
      messages.setReaction(mockChat, textOf(messageId), textOf(emoji), false),
    ),
  }),
})

function chatPage<Item>(list: Item[], {first}: Variables, cursor: unknown, defaultSize: number) {
  return pageFromOffset(list, textOf(cursor), typeof first === 'number' ? first : defaultSize)
}

function conversationShape(conversation: ChatConversation) {
  const {kind, participants, lastMessage} = conversation
  return {
    __typename: 'ChatConversation',
    ...conversation,
    kind: kind.toUpperCase(),
    participants: participants.map(participant => ({
      ...participant,
      role: participant.role.toUpperCase(),
      user: chatUserShape(participant.user),
    })),
    lastMessage: lastMessage && messageShape(lastMessage),
  }
}

export function messageShape(message: ChatMessage) {
  const {image, sender} = message
  return {
    __typename: 'ChatMessage',
    ...message,
    sender: chatUserShape(sender),
    images: image ? [{url: image.uri, ...image}] : [],
  }
}
