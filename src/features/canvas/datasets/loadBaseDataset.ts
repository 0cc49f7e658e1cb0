import type {ElementTileItem} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import type {RouteParams} from '@/platform/pages/routeParams'
import {feedElementFromDetails, peekCanvasEntryHandoff} from '@/ui/opening'
import {CANVAS_PAGE_SIZE} from '../world/layout'
import {type CanvasDataset, listDataset, seedDataset, toCanvasElements} from './canvasDataset'

export type CanvasSource = NonNullable<RouteParams['InfiniteCanvas']>

/** What the canvas was opened with; null if nothing of it can be laid out. */
export async function loadBaseDataset(source: CanvasSource): Promise<CanvasDataset | null> {
  switch (source.source) {
    case 'element':
      return loadElementWorld(source)
    case 'cluster': {
      const {clusterId, handoffId, requestAt} = source
      const key = `cluster:${clusterId}:${requestAt}`
      const {elements = []} = peekCanvasEntryHandoff(handoffId) ?? {}
      const loadPage = (cursor: string | null) =>
        repositories.cluster.getElements(clusterId, cursor, CANVAS_PAGE_SIZE)
      return listDataset(key, elements) ?? loadList(key, loadPage)
    }
    case 'user': {
      const {userId, requestAt} = source
      const loadPage = (cursor: string | null) =>
        repositories.profile.getElements(userId, cursor, CANVAS_PAGE_SIZE)
      return loadList(`user:${userId}:${requestAt}`, loadPage)
    }
    case 'elements': {
      const {elements = []} = peekCanvasEntryHandoff(source.handoffId) ?? {}
      return listDataset(source.datasetKey, elements)
    }
  }
}

type LoadPage = (cursor: string | null) => ReturnType<typeof repositories.cluster.getElements>

async function loadList(key: string, loadPage: LoadPage) {
  const {items, nextCursor} = await loadPage(null)
  return listDataset(key, items, {nextCursor, loadPage})
}

async function loadElementWorld({
  elementId,
  handoffId,
  requestAt,
}: Extract<CanvasSource, {source: 'element'}>) {
  const seed = await findSeed(elementId, handoffId)
  if (!seed || toCanvasElements([seed]).length === 0) return null
  const loadPage = async () => {
    const {items} = await repositories.element.getRelated(elementId, null, CANVAS_PAGE_SIZE)
    // It stays one page: a tap on the element leads on.
    return {items, nextCursor: null}
  }
  // What cannot be had yet is asked for again as the camera travels.
  const page = await loadPage().catch(() => ({items: [], nextCursor: 'similar'}))
  return seedDataset({key: `element:${elementId}:${requestAt}`, seed, slot: 0, page, loadPage})
}

async function findSeed(elementId: string, handoffId: string): Promise<ElementTileItem | null> {
  const {seedElement, elements = []} = peekCanvasEntryHandoff(handoffId) ?? {}
  const given = [seedElement, ...elements].find(element => element?.id === elementId)
  return given ?? feedElementFromDetails(await repositories.element.getElement(elementId))
}
