import {
  CHAT_REACTIONS,
  ChatError,
  type ChatMessage,
  type ChatSearchHit,
  type ChatSend,
} from '@/data/repositories/records/chat'
import {viewerId} from '../viewer'
import {byTime, replyRefOf, type ChatState} from './chatState'

/** Sending the same thing again, after a lost answer, finds the message that is there. */
export function sentBefore(chat: ChatState, {conversationId, clientId}: ChatSend) {
  return chat.messagesOf(conversationId).find(message => message.clientId === clientId)
}

const PICTURE_WIDTH = 1080

export function sendMessage(chat: ChatState, send: ChatSend, aspectRatio = 4 / 5): ChatMessage {
  const {conversationId, body, clientId, imageUri, replyToMessageId, mentionUserIds = []} = send
  const answered = chat.messagesOf(conversationId).find(({id}) => id === replyToMessageId)
  const size = {width: PICTURE_WIDTH, height: Math.round(PICTURE_WIDTH / aspectRatio)}
  return chat.append(conversationId, viewerId(), body.trim(), {
    clientId,
    image: imageUri ? {uri: imageUri, ...size, blurhash: null} : null,
    replyTo: answered ? replyRefOf(answered) : null,
    mentionUserIds: [...new Set(mentionUserIds)],
  })
}

export function editMessage(
  chat: ChatState,
  id: string,
  newBody: string,
  mentionUserIds?: string[] | null,
): ChatMessage {
  const message = myMessage(chat, id)
  refuseRetracted(message)
  if (!message.body) throw new ChatError('Image-only message', 'CHAT_NOT_EDITABLE')
  const body = newBody.trim()
  if (!body) throw new ChatError('Empty message', null)
  return chat.updateMessage(id, {
    body,
    editedAt: new Date().toISOString(),
    mentionUserIds: mentionUserIds ? [...new Set(mentionUserIds)] : message.mentionUserIds,
  })
}

export function setReaction(chat: ChatState, id: string, emoji: string, add: boolean) {
  if (!CHAT_REACTIONS.some(reaction => reaction === emoji)) {
    throw new ChatError('Unsupported reaction', 'CHAT_BAD_REACTION')
  }
  const message = chat.message(id)
  if (add) refuseRetracted(message)

  const me = viewerId()
  const isNew = !message.reactions.some(reaction => reaction.emoji === emoji)
  const reactions = isNew
    ? [...message.reactions, {emoji, count: 0, userIds: []}]
    : message.reactions
  return chat.updateMessage(id, {
    reactions: reactions
      .map(reaction => {
        if (reaction.emoji !== emoji) return reaction
        const others = reaction.userIds.filter(userId => userId !== me)
        const userIds = add ? [...others, me] : others
        return {emoji, userIds, count: userIds.length}
      })
      .filter(({count}) => count > 0),
  })
}

/** What can be forwarded, and to where: both are checked before anything is sent. */
export function messageToForward(chat: ChatState, id: string, toConversationId: string) {
  const message = chat.message(id)
  refuseRetracted(message)
  chat.conversation(toConversationId)
  return message
}

export function forwardMessage(chat: ChatState, id: string, toConversationId: string) {
  const {body, image} = messageToForward(chat, id, toConversationId)
  return chat.append(toConversationId, viewerId(), body, {image, forwarded: true})
}

export function retractMessage(chat: ChatState, id: string): ChatMessage {
  myMessage(chat, id)
  return chat.updateMessage(id, {
    body: '',
    image: null,
    deletedAt: new Date().toISOString(),
    replyTo: null,
    reactions: [],
    mentionUserIds: [],
  })
}

export function searchMessages(chat: ChatState, query: string): ChatSearchHit[] {
  const wanted = query.trim().toLowerCase()
  if (!wanted) return []
  return chat.conversations
    .flatMap(conversation =>
      chat.messagesOf(conversation.id).map(message => ({message, conversation})),
    )
    .filter(({message}) => !message.deletedAt && message.body.toLowerCase().includes(wanted))
    .sort((a, b) => byTime(b.message.createdAt, a.message.createdAt))
}

function myMessage(chat: ChatState, id: string): ChatMessage {
  const message = chat.message(id)
  if (message.senderId !== viewerId()) throw new ChatError('Not your message', null)
  return message
}

function refuseRetracted({deletedAt}: ChatMessage) {
  if (deletedAt) throw new ChatError('Message deleted', 'CHAT_MESSAGE_DELETED')
}
