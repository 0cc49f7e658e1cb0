import {useTranslation} from 'react-i18next'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {getLinkLabel, isLinkElement} from './links'

const MAX_LENGTH = 120

/** What a screen reader says of a tile. */
export function useTileLabel(element: ElementTileItem): string {
  const {t} = useTranslation()
  if (isLinkElement(element)) return getLinkLabel(element)
  if (element.text) return element.text.body.slice(0, MAX_LENGTH)
  return element.mediaCount > 1 ? t('cluster.photos') : t('chat.photo')
}
