import {useMemo, useSyncExternalStore} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {i18n} from '@/platform/localisation'
import {getLinkLabel, isLinkElement} from './links'

const MAX_LENGTH = 120

/** What a screen reader says of a tile. */
export function useTileLabel(element: ElementTileItem): string {
  // `useTranslation` does so much that a flung grid would feel it.
  const lng = useSyncExternalStore(onLanguageChange, getLanguage)
  const single = element.isVideo ? 'element.video' : 'chat.photo'
  const key = element.mediaCount > 1 ? 'cluster.photos' : single
  const pictureLabel = useMemo(() => i18n.t(key, {lng}), [key, lng])

  if (isLinkElement(element)) return getLinkLabel(element)
  return element.text ? element.text.body.slice(0, MAX_LENGTH) : pictureLabel
}

function getLanguage() {
  return i18n.language
}

function onLanguageChange(listener: () => void) {
  i18n.on('languageChanged', listener)
  return () => i18n.off('languageChanged', listener)
}
