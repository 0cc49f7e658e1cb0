import type {ElementCreateTarget} from '@/data/repositories/records/elements'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {unsentDrafts} from '@/data/repositories/session/unsentDrafts'
import {isRecord, isText} from '@/platform/isRecord'
import {DEFAULT_POST_OPTIONS, type PostOptionsValue} from '../options/postOptionsValue'
import {withoutLeftCommunity} from '../options/withoutLeftCommunity'

type Content = {
  /** An address, or a note's HTML. */
  text: string
  options: PostOptionsValue
}
type Draft = Content & {id: number; subject: string; isSending: boolean}

/** Nobody should have to write anything twice, so each stays here until the service has it. */
const drafts = new Map<number, Draft>()
onSignOut(() => drafts.clear())

/** The newest of each subject with those before it, as the phone can end the app at any time. */
const kept = unsentDrafts<Content & {earlier: readonly Content[]}>('create-drafts')

let lastId = 0

/** What to go on with, or an empty one. */
export function openDraft(kind: 'note' | 'link', target: ElementCreateTarget): Draft {
  const subject = `${kind}:${target.type === 'cluster' ? target.clusterId : ''}`
  if (draftsOf(subject).length === 0) {
    for (const content of keptContents(subject)) beginDraft(subject, content)
  }
  const unsent = draftsOf(subject).filter(({isSending}) => !isSending)
  const latest = unsent.find(({text}) => text !== '') ?? unsent[0] ?? beginDraft(subject, EMPTY)
  const draft = {...latest, options: withoutLeftCommunity(latest.options)}
  drafts.set(draft.id, draft)
  return draft
}

export function changeDraft(id: number, changes: Partial<Draft>) {
  const draft = drafts.get(id)
  if (!draft) return
  drafts.set(id, {...draft, ...changes})
  keepUnsent(draft.subject)
}

export function dropDraft(id: number) {
  const draft = drafts.get(id)
  if (!draft) return
  drafts.delete(id)
  keepUnsent(draft.subject)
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

function beginDraft(subject: string, content: Content): Draft {
  const draft = {...content, id: ++lastId, subject, isSending: false}
  drafts.set(draft.id, draft)
  return draft
}

function draftsOf(subject: string) {
  return [...drafts.values()].filter(draft => draft.subject === subject)
}

function keepUnsent(subject: string) {
  const written = draftsOf(subject).filter(({text}) => text.trim() !== '')
  const contents = written.map(({text, options}) => ({text, options}))
  kept.keep(subject, {...(contents.pop() ?? EMPTY), earlier: contents})
}

function keptContents(subject: string): Content[] {
  const newest = kept.find(subject)
  if (!newest) return []
  const earlier = Array.isArray(newest.earlier) ? newest.earlier.filter(isRecord) : []
  return [...earlier, newest].map(({text, options}) => ({
    text: isText(text) ? text : '',
    options: {...DEFAULT_POST_OPTIONS, ...(isRecord(options) && options)},
  }))
}
