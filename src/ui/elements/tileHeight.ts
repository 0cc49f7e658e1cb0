import type {ElementTileItem} from '@/data/repositories/records/elements'
import {hasLinkFooter, LINK_ELEMENT_FOOTER_HEIGHT} from './links'

const TALLEST_RATIO = 1 / 5
const WIDEST_RATIO = 8

export function tileHeight(element: ElementTileItem, width: number): number {
  const footer = hasLinkFooter(element) ? LINK_ELEMENT_FOOTER_HEIGHT : 0
  return pictureHeight(element, width) + footer
}

/** Of a picture that is a pixel wide and a million high, a grid shows a part. */
export function pictureHeight({aspectRatio}: {aspectRatio: number}, width: number): number {
  return width / Math.min(WIDEST_RATIO, Math.max(TALLEST_RATIO, aspectRatio))
}
