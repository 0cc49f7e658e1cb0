import type {ChatMessage} from '@/data/repositories/records/chat'
import {currentUserId} from '@/data/repositories/session/sessionStore'
import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import {isConfirmed, type Messages} from './mergeMessages'

const storage = getStorage('chat-unsent')

/** Writes down what the service may not have yet, as the phone can end the app at any time. */
export function keepUnsent(conversationId: string, messages: Messages) {
  const unsent = messages.filter(message => !isConfirmed(message))
  if (unsent.length > 0) writeJson(storage, keyOf(conversationId), unsent)
  else storage.remove(keyOf(conversationId))
}

/** Nobody is sending them any more: that is up to the user. */
export function keptUnsent(conversationId: string): Messages {
  const stored = readJson(storage, keyOf(conversationId))
  if (!Array.isArray(stored)) return []
  return stored.filter(isMessage).map(message => ({...message, status: 'failed'}))
}

/** The service may list none of these conversations, as nobody has written there yet. */
export function conversationsWithUnsent(): string[] {
  const start = keyOf('')
  return storage.getAllKeys().flatMap(key => (key.startsWith(start) ? key.slice(start.length) : []))
}

function isMessage(stored: unknown): stored is ChatMessage {
  if (!isRecord(stored)) return false
  const {id, clientId, senderId, body, createdAt, reactions, mentionUserIds} = stored
  return (
    [id, clientId, senderId, body, createdAt].every(isText) &&
    [reactions, mentionUserIds].every(Array.isArray)
  )
}

/** Each user has their own, also after others have used the phone. */
function keyOf(conversationId: string) {
  return `${currentUserId()}:${conversationId}`
}
