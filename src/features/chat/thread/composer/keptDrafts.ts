import {currentUserId} from '@/data/repositories/session/sessionStore'
import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import type {PickedMention} from './mentions'

/** What is being written, and who was chosen from the suggestions to be mentioned in it. */
export type Draft = {text: string; picked: readonly PickedMention[]}

export const NOTHING: Draft = {text: '', picked: []}

const storage = getStorage('chat-drafts')

/** Each user has one for each conversation, until it is sent. */
export function keepDraft(conversationId: string, draft: Draft) {
  if (draft.text.trim() === '') storage.remove(keyOf(conversationId))
  else writeJson(storage, keyOf(conversationId), draft)
}

export function keptDraft(conversationId: string): Draft {
  const stored = readJson(storage, keyOf(conversationId))
  if (!isRecord(stored) || !isText(stored.text)) return NOTHING
  const picked = Array.isArray(stored.picked) ? stored.picked.filter(isPicked) : []
  return {text: stored.text, picked}
}

function isPicked(stored: unknown): stored is PickedMention {
  return isRecord(stored) && isText(stored.userId) && isText(stored.name)
}

function keyOf(conversationId: string) {
  return `${currentUserId()}:${conversationId}`
}
