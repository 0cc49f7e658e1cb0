import {rewriteMediaDeep} from '@/data/client/endpoints/mediaEndpoints'
import {isRecord} from '@/platform/isRecord'
import {mapChatMessage, type ChatMessageAnswer} from '../mappers/chat'
import type {ChatStreamEvent} from '../records/chat'

/** Gives nothing for an event that is broken or unknown. */
export function parseStreamEvent(name: string, text: string): ChatStreamEvent | undefined {
  try {
    const data: unknown = JSON.parse(text)
    return isRecord(data) ? toEvent(name, rewriteMediaDeep(data)) : undefined
  } catch {
    return undefined
  }
}

function toEvent(name: string, data: Record<string, unknown>): ChatStreamEvent | undefined {
  const conversationId = String(data.conversationId)
  const userId = String(data.userId)

  switch (name) {
    case 'message.created':
    case 'message.updated':
    case 'message.deleted':
      return isRecord(data.message)
        ? {type: name, conversationId, message: mapChatMessage(data.message as ChatMessageAnswer)}
        : undefined
    case 'participant.added':
    case 'participant.removed':
    case 'conversation.updated':
      return {type: 'conversation.changed', conversationId}
    case 'chat.read':
      return {type: name, conversationId, userId, lastReadSeq: Number(data.lastReadSeq) || 0}
    case 'chat.blocked':
      return {type: name, userId, blocked: data.blocked === true}
    case 'chat.typing':
      return {type: name, conversationId, userId}
    default:
      return undefined
  }
}
