import {unsentDrafts} from '@/data/repositories/session/unsentDrafts'
import {isRecord, isText} from '@/platform/isRecord'
import type {PickedMention} from './mentions'

/** What is being written, and who was chosen from the suggestions to be mentioned in it. */
export type Draft = {text: string; picked: readonly PickedMention[]}

export const NOTHING: Draft = {text: '', picked: []}

const drafts = unsentDrafts<Draft>('chat-drafts')

export const keepDraft = drafts.keep

export function keptDraft(conversationId: string): Draft {
  const stored = drafts.find(conversationId)
  if (!stored) return NOTHING
  const picked = Array.isArray(stored.picked) ? stored.picked.filter(isPicked) : []
  return {text: stored.text, picked}
}

function isPicked(stored: unknown): stored is PickedMention {
  return isRecord(stored) && isText(stored.userId) && isText(stored.name)
}
