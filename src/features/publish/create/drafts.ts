import type {ElementCreateTarget} from '@/data/repositories/records/elements'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {DEFAULT_POST_OPTIONS, type PostOptionsValue} from '../options/postOptionsValue'

type Draft = {
  id: number
  kind: 'note' | 'link'
  clusterId: string | null
  /** An address, or a note's HTML. */
  text: string
  options: PostOptionsValue
  isSending: boolean
}

/** Nobody should have to write anything twice, so each stays here until the service has it. */
const drafts = new Map<number, Draft>()
onSignOut(() => drafts.clear())

let lastId = 0

/** What to go on with, or an empty one. */
export function openDraft(kind: Draft['kind'], target: ElementCreateTarget): Draft {
  const clusterId = target.type === 'cluster' ? target.clusterId : null
  for (const draft of drafts.values()) {
    if (draft.kind === kind && draft.clusterId === clusterId && !draft.isSending) return draft
  }
  const id = ++lastId
  const draft = {id, kind, clusterId, text: '', options: DEFAULT_POST_OPTIONS, isSending: false}
  drafts.set(id, draft)
  return draft
}

export function changeDraft(id: number, changes: Partial<Draft>) {
  const draft = drafts.get(id)
  if (draft) drafts.set(id, {...draft, ...changes})
}

export function dropDraft(id: number) {
  drafts.delete(id)
}

/** Another one can be written meanwhile. If this one fails, it is there again afterwards. */
export async function sendDraft(id: number, send: (draft: Draft) => Promise<boolean>) {
  const draft = drafts.get(id)
  if (!draft || draft.isSending) return
  changeDraft(id, {isSending: true})
  if (await send(draft)) dropDraft(id)
  else changeDraft(id, {isSending: false})
}
