import type {ElementCreateTarget} from '@/data/repositories/records/elements'
import {createStore} from '@/platform/createStore'
import {DEFAULT_POST_OPTIONS, type PostOptionsValue} from '../options/postOptionsValue'
import type {PublishMedia} from '../publishMedia'

/** Placeholder: texts and the saved draft's id are still to come. */
type PublishDraft = PostOptionsValue & {
  kind: 'media' | 'note' | 'link'
  target: ElementCreateTarget
  media: readonly PublishMedia[]
}

export function emptyDraft(kind: PublishDraft['kind'], target: ElementCreateTarget): PublishDraft {
  return {...DEFAULT_POST_OPTIONS, kind, target, media: []}
}

type PublishState = {
  /** The post in progress. */
  draft: PublishDraft
  start: (draft: PublishDraft) => void
}

export const usePublishStore = createStore<PublishState>(({setState}) => ({
  draft: emptyDraft('media', {type: 'profile'}),
  start: draft => setState({draft}),
}))
