import {fragment, operation} from './document'
import type {PublicUser} from './schema'

const chatUserFields = fragment`
  fragment ChatUserFields on UserPublicProfile { id username fullName avatarUrl }
`

/** The service may write it as text. */
export type LongNumber = number | string

export type ChatMessageFields = {
  id: string
  conversationId: string
  seq: LongNumber
  senderId: string
  sender: PublicUser | null
  body: string | null
  images: {url: string; width: number | null; height: number | null; blurhash: string | null}[]
  clientId: string | null
  createdAt: string
  deletedAt: string | null
  editedAt: string | null
  forwarded: boolean
  mentionUserIds: string[]
  replyTo: {
    id: string
    senderId: string
    excerpt: string | null
    isImage: boolean
    deleted: boolean
  } | null
  reactions: {emoji: string; count: number; userIds: string[]}[]
}

const chatMessageFields = fragment`
  fragment ChatMessageFields on ChatMessage {
    id conversationId seq senderId
    sender { ...ChatUserFields }
    body
    images { url width height blurhash }
    clientId createdAt deletedAt editedAt forwarded mentionUserIds
    replyTo { id senderId excerpt isImage deleted }
    reactions { emoji count userIds }
  }
  ${chatUserFields}
`

export type ChatRole = 'ADMIN' | 'MEMBER'

export type ChatConversationFields = {
  id: string
  kind: string
  name: string | null
  unreadCount: number
  lastSeq: LongNumber
  lastActivityAt: string
  mentionedMe: boolean
  participants: {
    userId: string
    role: ChatRole
    joinedAt: string
    lastReadSeq: LongNumber
    user: PublicUser | null
  }[]
  lastMessage: ChatMessageFields | null
}

const chatConversationFields = fragment`
  fragment ChatConversationFields on ChatConversation {
    id kind name unreadCount lastSeq lastActivityAt mentionedMe
    participants { userId role joinedAt lastReadSeq user { ...ChatUserFields } }
    lastMessage { ...ChatMessageFields }
  }
  ${chatMessageFields}
`

export const GetChatConversationsDocument = operation<
  {chatConversations: {items: ChatConversationFields[]; nextCursor: string | null}},
  {first?: number | null; after?: string | null}
>`
  query GetChatConversations($first: Int, $after: String) {
    chatConversations(first: $first, after: $after) {
      items { ...ChatConversationFields }
      nextCursor
    }
  }
  ${chatConversationFields}
`

export const GetChatConversationDocument = operation<
  {chatConversation: ChatConversationFields},
  {id: string}
>`
  query GetChatConversation($id: ID!) {
    chatConversation(id: $id) { ...ChatConversationFields }
  }
  ${chatConversationFields}
`

export const GetChatMessagesDocument = operation<
  {chatMessages: {items: ChatMessageFields[]; nextCursor: string | null}},
  {conversationId: string; first?: number | null; before?: string | null}
>`
  query GetChatMessages($conversationId: ID!, $first: Int, $before: String) {
    chatMessages(conversationId: $conversationId, first: $first, before: $before) {
      items { ...ChatMessageFields }
      nextCursor
    }
  }
  ${chatMessageFields}
`

export const GetChatUnreadTotalDocument = operation<{chatUnreadTotal: number}>`
  query GetChatUnreadTotal {
    chatUnreadTotal
  }
`

export const SearchChatMessagesDocument = operation<
  {
    searchChatMessages: {
      items: {message: ChatMessageFields; conversation: ChatConversationFields}[]
      nextCursor: string | null
    }
  },
  {query: string; first?: number | null; after?: string | null}
>`
  query SearchChatMessages($query: String!, $first: Int, $after: String) {
    searchChatMessages(query: $query, first: $first, after: $after) {
      items { message { ...ChatMessageFields } conversation { ...ChatConversationFields } }
      nextCursor
    }
  }
  ${chatConversationFields}
`

export const StartDirectChatDocument = operation<
  {startDirectChat: ChatConversationFields},
  {userId: string}
>`
  mutation StartDirectChat($userId: UserId!) {
    startDirectChat(userId: $userId) { ...ChatConversationFields }
  }
  ${chatConversationFields}
`

export const CreateGroupChatDocument = operation<
  {createGroupChat: ChatConversationFields},
  {name?: string | null; userIds: string[]}
>`
  mutation CreateGroupChat($name: String, $userIds: [UserId!]!) {
    createGroupChat(name: $name, userIds: $userIds) { ...ChatConversationFields }
  }
  ${chatConversationFields}
`

export const RenameGroupChatDocument = operation<
  {renameGroupChat: ChatConversationFields},
  {conversationId: string; name?: string | null}
>`
  mutation RenameGroupChat($conversationId: ID!, $name: String) {
    renameGroupChat(conversationId: $conversationId, name: $name) { ...ChatConversationFields }
  }
  ${chatConversationFields}
`

export const AddGroupChatMembersDocument = operation<
  {addGroupChatMembers: ChatConversationFields},
  {conversationId: string; userIds: string[]}
>`
  mutation AddGroupChatMembers($conversationId: ID!, $userIds: [UserId!]!) {
    addGroupChatMembers(conversationId: $conversationId, userIds: $userIds) {
      ...ChatConversationFields
    }
  }
  ${chatConversationFields}
`

export const RemoveGroupChatMemberDocument = operation<
  {removeGroupChatMember: ChatConversationFields},
  {conversationId: string; userId: string}
>`
  mutation RemoveGroupChatMember($conversationId: ID!, $userId: UserId!) {
    removeGroupChatMember(conversationId: $conversationId, userId: $userId) {
      ...ChatConversationFields
    }
  }
  ${chatConversationFields}
`

export const SetGroupChatMemberRoleDocument = operation<
  {setGroupChatMemberRole: ChatConversationFields},
  {conversationId: string; userId: string; role: ChatRole}
>`
  mutation SetGroupChatMemberRole($conversationId: ID!, $userId: UserId!, $role: ChatRole!) {
    setGroupChatMemberRole(conversationId: $conversationId, userId: $userId, role: $role) {
      ...ChatConversationFields
    }
  }
  ${chatConversationFields}
`

export const LeaveGroupChatDocument = operation<
  {leaveGroupChat: boolean},
  {conversationId: string}
>`
  mutation LeaveGroupChat($conversationId: ID!) {
    leaveGroupChat(conversationId: $conversationId)
  }
`

export const SendChatMessageDocument = operation<
  {sendChatMessage: ChatMessageFields},
  {
    conversationId: string
    body?: string | null
    clientId: string
    imageUploadId?: string | null
    replyToMessageId?: string | null
    mentionUserIds?: string[] | null
  }
>`
  mutation SendChatMessage(
    $conversationId: ID!
    $body: String
    $clientId: String!
    $imageUploadId: ID
    $replyToMessageId: ID
    $mentionUserIds: [UserId!]
  ) {
    sendChatMessage(
      conversationId: $conversationId
      body: $body
      clientId: $clientId
      imageUploadId: $imageUploadId
      replyToMessageId: $replyToMessageId
      mentionUserIds: $mentionUserIds
    ) {
      ...ChatMessageFields
    }
  }
  ${chatMessageFields}
`

export const EditChatMessageDocument = operation<
  {editChatMessage: ChatMessageFields},
  {messageId: string; body: string; mentionUserIds?: string[] | null}
>`
  mutation EditChatMessage($messageId: ID!, $body: String!, $mentionUserIds: [UserId!]) {
    editChatMessage(messageId: $messageId, body: $body, mentionUserIds: $mentionUserIds) {
      ...ChatMessageFields
    }
  }
  ${chatMessageFields}
`

export const RetractChatMessageDocument = operation<
  {retractChatMessage: ChatMessageFields},
  {messageId: string}
>`
  mutation RetractChatMessage($messageId: ID!) {
    retractChatMessage(messageId: $messageId) { ...ChatMessageFields }
  }
  ${chatMessageFields}
`

export const ForwardChatMessageDocument = operation<
  {forwardChatMessage: ChatMessageFields},
  {messageId: string; toConversationId: string}
>`
  mutation ForwardChatMessage($messageId: ID!, $toConversationId: ID!) {
    forwardChatMessage(messageId: $messageId, toConversationId: $toConversationId) {
      ...ChatMessageFields
    }
  }
  ${chatMessageFields}
`

export const AddChatReactionDocument = operation<
  {addChatReaction: ChatMessageFields},
  {messageId: string; emoji: string}
>`
  mutation AddChatReaction($messageId: ID!, $emoji: String!) {
    addChatReaction(messageId: $messageId, emoji: $emoji) { ...ChatMessageFields }
  }
  ${chatMessageFields}
`

export const RemoveChatReactionDocument = operation<
  {removeChatReaction: ChatMessageFields},
  {messageId: string; emoji: string}
>`
  mutation RemoveChatReaction($messageId: ID!, $emoji: String!) {
    removeChatReaction(messageId: $messageId, emoji: $emoji) { ...ChatMessageFields }
  }
  ${chatMessageFields}
`

export const MarkChatReadDocument = operation<
  {markChatRead: ChatConversationFields},
  {conversationId: string; messageId: string}
>`
  mutation MarkChatRead($conversationId: ID!, $messageId: ID!) {
    markChatRead(conversationId: $conversationId, messageId: $messageId) {
      ...ChatConversationFields
    }
  }
  ${chatConversationFields}
`

export const SendChatTypingDocument = operation<
  {sendChatTyping: boolean},
  {conversationId: string}
>`
  mutation SendChatTyping($conversationId: ID!) {
    sendChatTyping(conversationId: $conversationId)
  }
`
