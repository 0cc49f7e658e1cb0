import {useSyncExternalStore} from 'react'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson} from '@/platform/storage'
import {emptyDraft, type PublishDraft} from '../draft/publishDraft'
import {defaultEdit, type PublishMedia} from '../publishMedia'

export const MAX_DRAFTS = 50

export type SavedDraft = PublishDraft & {draftId: string; savedAt: number}

const storage = getStorage('publish-drafts')
const listeners = new Set<() => void>()
let latest: {key: string; drafts: readonly SavedDraft[]} | undefined

/** The signed-in user's, newest first. */
export function useDrafts(): readonly SavedDraft[] {
  return useSyncExternalStore(subscribe, savedDrafts, savedDrafts)
}

/** Returns the draft's id; null if the phone has no room for it, and all is as before. */
export function saveDraft(draft: PublishDraft): string | null {
  const draftId = draft.draftId ?? newDraftId()
  const saved = {...draft, draftId, savedAt: Date.now()}
  return replaceDrafts([saved, ...without(draftId)].slice(0, MAX_DRAFTS)) ? draftId : null
}

export function deleteDraft(draftId: string) {
  replaceDrafts(without(draftId))
}

export function savedDrafts(): readonly SavedDraft[] {
  const key = storageKey()
  if (latest?.key !== key) latest = {key, drafts: readDrafts(key)}
  return latest.drafts
}

/** False if they could not be written. */
export function replaceDrafts(drafts: readonly SavedDraft[]): boolean {
  const key = storageKey()
  const text = JSON.stringify(drafts)
  storage.set(key, text)
  if (storage.getString(key) !== text) return false
  latest = {key, drafts}
  for (const listener of listeners) listener()
  return true
}

function without(draftId: string) {
  return savedDrafts().filter(draft => draft.draftId !== draftId)
}

function storageKey() {
  return `drafts:${useSessionStore.getState().user?.id ?? 'anon'}`
}

function readDrafts(key: string): SavedDraft[] {
  const stored = readJson(storage, key)
  return Array.isArray(stored) ? stored.filter(isDraft).map(withAllFields) : []
}

function isDraft(stored: unknown): stored is SavedDraft {
  return isRecord(stored) && isText(stored.draftId) && isRecord(stored.target)
}

/** Another version of the app may have known fewer, or kept something else in them. */
function withAllFields(draft: SavedDraft): SavedDraft {
  const fields = Object.entries(emptyDraft(draft.kind, draft.target))
  const unfit = fields.filter(([name, empty]) => !isAlike(draft[name as keyof SavedDraft], empty))
  const whole: SavedDraft = {...draft, ...Object.fromEntries(unfit)}
  return {...whole, media: whole.media.filter(isRecord).map(withEdit)}
}

function withEdit(medium: PublishMedia): PublishMedia {
  const hasEdit = isRecord(medium.edit) && isRecord(medium.edit.crop)
  return hasEdit ? medium : {...medium, edit: defaultEdit()}
}

function isAlike(stored: unknown, empty: unknown): boolean {
  if (empty === null) return stored !== undefined
  return typeof stored === typeof empty && Array.isArray(stored) === Array.isArray(empty)
}

function newDraftId() {
  const random = Math.random().toString(36).slice(2, 7).padEnd(5, '0')
  return `d-${Date.now().toString(36)}-${random}`
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}
