import type {ChatConversation, ChatParticipant} from '../records/chat'
import {aMessage} from './aMessage'

/** For tests: Ann and Bo, who have read all that was said, up to the message with this place. */
export function aConversation(
  id: string,
  lastSeq: number,
  details: Partial<ChatConversation> = {},
): ChatConversation {
  const lastMessage = aMessage(lastSeq, {conversationId: id})
  return {
    id,
    kind: 'direct',
    name: null,
    participants: [aParticipant('ann', lastSeq), aParticipant('bo', lastSeq)],
    unreadCount: 0,
    lastSeq,
    lastMessage,
    lastActivityAt: lastMessage.createdAt,
    mentionedMe: false,
    ...details,
  }
}

function aParticipant(
  userId: string,
  lastReadSeq = 0,
  details: Partial<ChatParticipant> = {},
): ChatParticipant {
  const user = {id: userId, username: userId, name: null, avatar: null}
  return {userId, user, role: 'member', joinedAt: '2031-05-01', lastReadSeq, ...details}
}
