import {useMemo, useSyncExternalStore} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {i18n} from '@/platform/localisation'
import {getHostFromUrl, getLinkLabel, isLinkElement} from './links'
import {plainNoteText} from './noteMarkdown'

/** Long enough to tell tiles apart, short enough to listen to one after another. */
const MAX_LENGTH = 60
/** Marks take room too. */
const NOTE_START = 200

type Described = Pick<
  ElementTileItem,
  'text' | 'link' | 'mediaCount' | 'description' | 'sourceUrl'
> & {isVideo?: boolean}

/** What a screen reader says of a tile. */
export function useTileLabel(element: Described): string {
  // `useTranslation` does so much that a flung grid would feel it.
  const lng = useSyncExternalStore(onLanguageChange, getLanguage)
  return useMemo(() => describe(element, lng), [element, lng])
}

function describe(element: Described, lng: string): string {
  const {text, mediaCount, isVideo, description, sourceUrl} = element
  if (isLinkElement(element)) return getLinkLabel(element)
  if (text?.kind === 'note') return shorten(plainNoteText(text.body.slice(0, NOTE_START)))
  if (text) return shorten(text.body)

  const pictures = mediaCount > 1 ? 'cluster.photos' : 'chat.photo'
  const kind = i18n.t(isVideo ? 'element.video' : pictures, {lng})
  const words = description ? shorten(description) : getHostFromUrl(sourceUrl)
  return words ? `${kind}, ${words}` : kind
}

function shorten(text: string): string {
  if (text.length <= MAX_LENGTH) return text
  const start = text.slice(0, MAX_LENGTH)
  // Not every script puts spaces between words.
  const end = start.lastIndexOf(' ')
  return `${end > 0 ? start.slice(0, end) : start}…`
}

function getLanguage() {
  return i18n.language
}

function onLanguageChange(listener: () => void) {
  i18n.on('languageChanged', listener)
  return () => i18n.off('languageChanged', listener)
}
