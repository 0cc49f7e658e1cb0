import type {ElementTileItem} from '@/data/repositories/records/elements'
import {MOCK_NEW_ACCOUNT} from '@/platform/config'
import {recall, toElement} from '../elements'
import {forYouPage} from '../feedPages'

export type HistoryKind = 'views' | 'downloads'

const MAX_LENGTH = 200

// Newest first.
const histories: Record<HistoryKind, string[]> = {
  views: seededHistory(1, 9),
  downloads: seededHistory(2, 3),
}

function seededHistory(page: number, length: number): string[] {
  if (MOCK_NEW_ACCOUNT) return []
  return forYouPage(page, length).tiles.map(({id, seed}) => toElement(seed, id).id)
}

export function addToHistory(kind: HistoryKind, elementId: string) {
  const others = histories[kind].filter(id => id !== elementId)
  histories[kind] = [elementId, ...others].slice(0, MAX_LENGTH)
}

export function removeFromHistory(elementId: string) {
  histories.views = histories.views.filter(id => id !== elementId)
  histories.downloads = histories.downloads.filter(id => id !== elementId)
}

export function elementHistory(kind: HistoryKind): ElementTileItem[] {
  return histories[kind].flatMap(id => recall(id) ?? [])
}
