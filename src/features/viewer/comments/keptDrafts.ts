import {unsentDrafts} from '@/data/repositories/session/unsentDrafts'
import {isRecord, isText} from '@/platform/isRecord'
import {type Draft, EMPTY_DRAFT} from './thread/commentThread'
import type {ShownComment} from './thread/discussion'

const drafts = unsentDrafts<Draft>('comment-drafts')

export const keepDraft = drafts.keep

export function keptDraft(elementId: string): Draft {
  const stored = drafts.find(elementId)
  if (!stored) return EMPTY_DRAFT
  return {text: stored.text, replyTo: isComment(stored.replyTo) ? stored.replyTo : null}
}

function isComment(stored: unknown): stored is ShownComment {
  return isRecord(stored) && isText(stored.id)
}
