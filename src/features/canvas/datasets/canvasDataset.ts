import {cursorAfter} from '@/data/repositories/mappers/pages'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {CursorPage} from '@/data/repositories/records/pages'
import {getLinkFallbackDomain} from '@/ui/elements'
import {CANVAS_PAGE_SIZE} from '../world/layout'

type ElementPage = CursorPage<ElementTileItem>

/** What a canvas lays out. */
export type CanvasDataset = {
  /** Another key stands for another world. */
  key: string
  elements: readonly ElementTileItem[]
  /** The element that the world was made around, and the place in it that it keeps. */
  seed: {elementId: string; slot: number} | null
  nextCursor: string | null
  loadPage?: (cursor: string) => Promise<ElementPage>
}

const canvasElements = new WeakMap<readonly ElementTileItem[], readonly ElementTileItem[]>()

/** Without the links that have nothing to show but their address. Asked for each list only once. */
export function toCanvasElements(elements: readonly ElementTileItem[]): readonly ElementTileItem[] {
  const known = canvasElements.get(elements)
  if (known) return known
  const shown = elements.filter(element => getLinkFallbackDomain(element) === null)
  const result = shown.length === elements.length ? elements : shown
  canvasElements.set(elements, result)
  return result
}

/** Null if there is nothing to lay out. */
export function listDataset(
  key: string,
  elements: readonly ElementTileItem[],
  paging: Pick<CanvasDataset, 'loadPage'> & {nextCursor?: string | null} = {},
): CanvasDataset | null {
  const shown = toCanvasElements(elements).slice(0, CANVAS_PAGE_SIZE)
  return shown.length > 0 ? {key, elements: shown, seed: null, nextCursor: null, ...paging} : null
}

type SeedWorld = Pick<CanvasDataset, 'loadPage'> & {
  key: string
  seed: ElementTileItem
  slot: number
  page: ElementPage
}

/** The seed keeps its slot, with what is like it around. */
export function seedDataset({key, seed, slot, page, loadPage}: SeedWorld): CanvasDataset {
  const others = toCanvasElements(page.items).filter(({id}) => id !== seed.id)
  const elements = others.slice(0, CANVAS_PAGE_SIZE - 1)
  elements.splice(slot, 0, seed)
  return {key, elements, seed: {elementId: seed.id, slot}, nextCursor: page.nextCursor, loadPage}
}

/** A page adds only what is new; a cursor that comes back ends the list. */
export function withPage(dataset: CanvasDataset, {items, nextCursor}: ElementPage): CanvasDataset {
  const known = new Set(dataset.elements.map(({id}) => id))
  const added = toCanvasElements(items).filter(({id}) => !known.has(id))
  return {
    ...dataset,
    elements: added.length > 0 ? [...dataset.elements, ...added] : dataset.elements,
    nextCursor: cursorAfter(dataset.nextCursor, nextCursor),
  }
}
