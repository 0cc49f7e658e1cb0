import {useEffect, useMemo, useState} from 'react'
import {
  INTERACTION_SOURCE,
  type InteractionAttribution,
} from '@/data/repositories/interactionSource'
import type {RouteParams} from '@/platform/pages/routeParams'
import {type ElementViewerState, useElementViewerStore, type ViewerElement} from '@/ui/opening'

/** Where the element on screen was found, as the service counts it. */
export type ViewedFrom = Required<Pick<InteractionAttribution, 'source' | 'slateId' | 'contextId'>>

export type Viewer = ElementViewerState & {
  tile: ViewerElement
  viewedFrom: ViewedFrom
  setIndex: (index: number) => void
}

/** What the screen pages through: the list that opened it, or else the elements of its route. */
export function useViewer({
  viewerId = '',
  elementId,
  elementIds,
}: RouteParams['ElementsViewer']): Viewer {
  const opened = useElementViewerStore(({viewers}) => viewers[viewerId])
  useEffect(() => () => void useElementViewerStore.getState().removeViewer(viewerId), [viewerId])
  /** Of those that the route names. */
  const [shownId, setShownId] = useState(elementId)

  return useMemo(() => {
    const ids = elementIds?.includes(elementId) ? [...new Set(elementIds)] : [elementId]
    const named: ElementViewerState = {
      ...EMPTY,
      elements: ids.map(id => ({id})),
      currentIndex: Math.max(ids.indexOf(shownId), 0),
    }
    const viewer = opened?.elements.length ? opened : named
    const tile = viewer.elements[viewer.currentIndex] ?? {id: elementId}
    const viewedFrom = {
      source: opened?.userInteractionSource ?? INTERACTION_SOURCE.Unspecified,
      slateId: tile.slateId ?? null,
      contextId: opened?.interactionContextId ?? null,
    }
    return {
      ...viewer,
      tile,
      viewedFrom,
      setIndex(index) {
        if (viewer === named) setShownId(ids[index] ?? elementId)
        else useElementViewerStore.getState().setCurrentIndex(viewerId, index)
      },
    }
  }, [opened, viewerId, elementId, elementIds, shownId])
}

const EMPTY: ElementViewerState = {
  elements: [],
  currentIndex: 0,
  firstPlace: 0,
  loadMore: null,
  hasMore: false,
  interactionContextId: null,
}
