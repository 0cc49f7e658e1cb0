import type {TFunction} from 'i18next'
import type {ChatConversation} from '@/data/repositories/records/chat'
import {includesInAnyCase, inSmallLetters} from '@/platform/letterCase'
import {conversationTitle, otherMembers} from './names'

/** By title, or by the name of somebody in them. */
export function findConversations(
  conversations: readonly ChatConversation[],
  query: string,
  myUserId: string | null,
  t: TFunction,
): readonly ChatConversation[] {
  const wanted = query.trim()
  if (!wanted) return conversations
  const matches = (text: string | null | undefined) => text && includesInAnyCase(text, wanted)
  return conversations.filter(
    conversation =>
      matches(conversationTitle(conversation, myUserId, t)) ||
      otherMembers(conversation, myUserId).some(
        ({user}) => matches(user?.name) || matches(user?.username),
      ),
  )
}

const LEAD_IN = 12

export type Excerpt = {before: string; hit: string; after: string}

/** Begins a little before the first match, so that one line shows it. */
export function excerptOf(body: string, query: string): Excerpt {
  const wanted = query.trim()
  const index = inSmallLetters(body).indexOf(inSmallLetters(wanted))
  if (!wanted || index < 0) return {before: body, hit: '', after: ''}

  let start = Math.max(0, index - LEAD_IN)
  if (isSecondHalf(body, start)) start -= 1
  const end = index + wanted.length
  return {
    before: (start > 0 ? '…' : '') + body.slice(start, index),
    hit: body.slice(index, end),
    after: body.slice(end),
  }
}

/** Emoji and rare signs take two places, which belong together. */
function isSecondHalf(text: string, index: number): boolean {
  const unit = text.charCodeAt(index)
  return unit >= 0xdc00 && unit <= 0xdfff
}
