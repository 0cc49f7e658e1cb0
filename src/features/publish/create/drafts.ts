import type {ElementCreateTarget} from '@/data/repositories/records/elements'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {unsentDrafts} from '@/data/repositories/session/unsentDrafts'
import {isRecord} from '@/platform/isRecord'
import {DEFAULT_POST_OPTIONS, type PostOptionsValue} from '../options/postOptionsValue'

type Content = {
  /** An address, or a note's HTML. */
  text: string
  options: PostOptionsValue
}
type Draft = Content & {id: number; subject: string; isSending: boolean}

/** Nobody should have to write anything twice, so each stays here until the service has it. */
const drafts = new Map<number, Draft>()
onSignOut(() => drafts.clear())

/** The newest of each subject, as the phone can end the app at any time. */
const kept = unsentDrafts<Content>('create-drafts')

let lastId = 0

/** What to go on with, or an empty one. */
export function openDraft(kind: 'note' | 'link', target: ElementCreateTarget): Draft {
  const subject = `${kind}:${target.type === 'cluster' ? target.clusterId : ''}`
  const known = draftsOf(subject)
  const unsent = known.find(({isSending}) => !isSending)
  if (unsent) return unsent

  const id = ++lastId
  const content = known.length === 0 ? keptContent(subject) : EMPTY
  const draft = {...content, id, subject, isSending: false}
  drafts.set(id, draft)
  return draft
}

export function changeDraft(id: number, changes: Partial<Draft>) {
  const draft = drafts.get(id)
  if (!draft) return
  drafts.set(id, {...draft, ...changes})
  keepNewest(draft.subject)
}

export function dropDraft(id: number) {
  const draft = drafts.get(id)
  if (!draft) return
  drafts.delete(id)
  keepNewest(draft.subject)
}

/** Another one can be written meanwhile. If this one fails, it is there again afterwards. */
export async function sendDraft(id: number, send: (draft: Draft) => Promise<boolean>) {
  const draft = drafts.get(id)
  if (!draft || draft.isSending) return
  changeDraft(id, {isSending: true})
  if (await send(draft)) dropDraft(id)
  else changeDraft(id, {isSending: false})
}

const EMPTY: Content = {text: '', options: DEFAULT_POST_OPTIONS}

function draftsOf(subject: string) {
  return [...drafts.values()].filter(draft => draft.subject === subject)
}

function keepNewest(subject: string) {
  const {text, options} = draftsOf(subject).findLast(draft => draft.text !== '') ?? EMPTY
  kept.keep(subject, {text, options})
}

function keptContent(subject: string): Content {
  const {text, options} = {...EMPTY, ...kept.find(subject)}
  return {text, options: {...DEFAULT_POST_OPTIONS, ...(isRecord(options) && options)}}
}
