import {useEffect, useMemo} from 'react'
import {
  INTERACTION_SOURCE,
  type InteractionAttribution,
} from '@/data/repositories/interactionSource'
import type {RouteParams} from '@/platform/pages/routeParams'
import {type ElementViewerState, useElementViewerStore, type ViewerElement} from '@/ui/opening'

/** Where the element on screen was found, as the service counts it. */
export type ViewedFrom = Required<Pick<InteractionAttribution, 'source' | 'slateId' | 'contextId'>>

export type Viewer = ElementViewerState & {tile: ViewerElement; viewedFrom: ViewedFrom}

/** What the screen pages through: the list that opened it, or else the element of its route. */
export function useViewer({viewerId = '', elementId}: RouteParams['ElementsViewer']): Viewer {
  const opened = useElementViewerStore(({viewers}) => viewers[viewerId])
  useEffect(() => () => void useElementViewerStore.getState().removeViewer(viewerId), [viewerId])

  return useMemo(() => {
    const viewer = opened?.elements.length ? opened : {...EMPTY, elements: [{id: elementId}]}
    const tile = viewer.elements[viewer.currentIndex] ?? {id: elementId}
    const viewedFrom = {
      source: opened?.userInteractionSource ?? INTERACTION_SOURCE.Unspecified,
      slateId: tile.slateId ?? null,
      contextId: opened?.interactionContextId ?? null,
    }
    return {...viewer, tile, viewedFrom}
  }, [opened, elementId])
}

const EMPTY: ElementViewerState = {
  elements: [],
  currentIndex: 0,
  firstPlace: 0,
  loadMore: null,
  hasMore: false,
  interactionContextId: null,
}
