import type {ElementCreateTarget} from '@/data/repositories/records/elements'
import {DEFAULT_POST_OPTIONS, type PostOptionsValue} from '../options/postOptionsValue'
import type {PublishMedia} from '../publishMedia'

export const MAX_IMAGES = 20
export const POST_TITLE_MAX = 20
export const POST_BODY_MAX = 1000

/** A post in progress. */
export type PublishDraft = PostOptionsValue & {
  /** Null for a post that was never saved. */
  draftId: string | null
  kind: 'media' | 'note' | 'link'
  target: ElementCreateTarget
  /** In the order of the post: photos, or a single video. */
  media: readonly PublishMedia[]
  /** Markdown. */
  note: string
  url: string
  title: string
  body: string
  /** In milliseconds; only on saved copies. */
  savedAt?: number
}

export function emptyDraft(kind: PublishDraft['kind'], target: ElementCreateTarget): PublishDraft {
  return {
    ...DEFAULT_POST_OPTIONS,
    draftId: null,
    kind,
    target,
    media: [],
    note: '',
    url: '',
    title: '',
    body: '',
  }
}

/** Whether anything would be lost with it. */
export function hasContent(draft: PublishDraft): boolean {
  return draft.media.length > 0 || hasWords(draft)
}

export function hasWords({title, body, note, url}: PublishDraft): boolean {
  return [title, body, note, url].some(text => text.trim() !== '')
}
