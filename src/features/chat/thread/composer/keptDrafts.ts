import type {ChatReplyRef} from '@/data/repositories/records/chat'
import {unsentDrafts} from '@/data/repositories/session/unsentDrafts'
import {isRecord, isText} from '@/platform/isRecord'
import type {PickedMention} from './mentions'

/** What is being written, and who was chosen from the suggestions to be mentioned in it. */
export type Words = {text: string; picked: readonly PickedMention[]}

/** The next message, and which one it answers. */
export type Draft = Words & {replyTo: ChatReplyRef | null}

export const NOTHING: Draft = {text: '', picked: [], replyTo: null}

const drafts = unsentDrafts<Draft>('chat-drafts')

export const keepDraft = drafts.keep

export function keptDraft(conversationId: string): Draft {
  const stored = drafts.find(conversationId)
  if (!stored) return NOTHING
  const {text, picked, replyTo} = stored
  return {
    text,
    picked: Array.isArray(picked) ? picked.filter(isPicked) : [],
    replyTo: isQuote(replyTo) ? replyTo : null,
  }
}

function isPicked(stored: unknown): stored is PickedMention {
  return isRecord(stored) && isText(stored.userId) && isText(stored.name)
}

function isQuote(stored: unknown): stored is ChatReplyRef {
  return isRecord(stored) && [stored.id, stored.senderId, stored.excerpt].every(isText)
}
