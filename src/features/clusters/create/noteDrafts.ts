import type {ElementCreateTarget} from '@/data/repositories/records/elements'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {DEFAULT_POST_OPTIONS, type PostOptionsValue} from '@/features/publish'

type NoteDraft = {
  id: number
  clusterId: string | null
  html: string
  options: PostOptionsValue
  isSending: boolean
}

/** Nobody should have to write a note twice, so each stays here until the service has it. */
const drafts = new Map<number, NoteDraft>()
onSignOut(() => drafts.clear())

let lastId = 0

/** The note to go on with, or an empty one. */
export function openNoteDraft(target: ElementCreateTarget): NoteDraft {
  const clusterId = target.type === 'cluster' ? target.clusterId : null
  for (const draft of drafts.values()) {
    if (draft.clusterId === clusterId && !draft.isSending) return draft
  }
  const id = ++lastId
  const draft = {id, clusterId, html: '', options: DEFAULT_POST_OPTIONS, isSending: false}
  drafts.set(id, draft)
  return draft
}

export function changeNoteDraft(id: number, changes: Partial<NoteDraft>) {
  const draft = drafts.get(id)
  if (draft) drafts.set(id, {...draft, ...changes})
}

/** Another note can be written meanwhile. If this one fails, it is there again afterwards. */
export async function sendNoteDraft(id: number, send: (note: NoteDraft) => Promise<boolean>) {
  const draft = drafts.get(id)
  if (!draft || draft.isSending) return
  changeNoteDraft(id, {isSending: true})
  if (await send(draft)) drafts.delete(id)
  else changeNoteDraft(id, {isSending: false})
}
