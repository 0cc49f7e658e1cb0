import type {ElementTileItem} from '@/data/repositories/records/elements'
import {hasLinkFooter, LINK_ELEMENT_FOOTER_HEIGHT} from './links'

export function tileHeight(element: ElementTileItem, width: number): number {
  const footer = hasLinkFooter(element) ? LINK_ELEMENT_FOOTER_HEIGHT : 0
  return width / element.aspectRatio + footer
}
