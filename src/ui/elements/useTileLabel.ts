import {useSyncExternalStore} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {i18n} from '@/platform/localisation'
import {getLinkLabel, isLinkElement} from './links'

const MAX_LENGTH = 120

/** What a screen reader says of a tile. */
export function useTileLabel(element: ElementTileItem): string {
  // `useTranslation` does so much that a flung grid would feel it.
  useSyncExternalStore(onLanguageChange, getLanguage)

  if (isLinkElement(element)) return getLinkLabel(element)
  if (element.text) return element.text.body.slice(0, MAX_LENGTH)
  return i18n.t(element.mediaCount > 1 ? 'cluster.photos' : 'chat.photo')
}

function getLanguage() {
  return i18n.language
}

function onLanguageChange(listener: () => void) {
  i18n.on('languageChanged', listener)
  return () => i18n.off('languageChanged', listener)
}
