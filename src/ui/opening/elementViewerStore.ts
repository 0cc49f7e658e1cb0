import type {InteractionSource} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {createStore} from '@/platform/createStore'

/** A tile, or only the id of an element that no list has shown. */
export type ViewerElement = Pick<ElementTileItem, 'id'> & Partial<ElementTileItem>

export type ElementViewerState = {
  /** In the order of the pages. */
  elements: readonly ViewerElement[]
  currentIndex: number
  /** Where the first page stands, in pages. Others may come or go before the one on screen. */
  firstPlace: number
  /** It was on screen when the list lost it. If its removal is refused, it comes back. */
  lostId?: string
  /** Asks the list that opened the viewer for its next page. */
  loadMore: (() => void) | null
  /** As it was at the opening. */
  hasMore: boolean
  userInteractionSource?: InteractionSource
  interactionContextId: string | null
}

export type NewElementViewer = Partial<ElementViewerState> &
  Pick<ElementViewerState, 'elements'> & {initialIndex: number}

type ElementViewers = {
  viewers: Readonly<Record<string, ElementViewerState>>
  openViewer: (viewer: NewElementViewer & {viewerId: string}) => void
  setCurrentIndex: (viewerId: string, index: number) => void
  updateElements: (viewerId: string, elements: readonly ViewerElement[]) => void
  /** Tells how many are left. */
  removeViewer: (viewerId: string) => number
}

/** What each open viewer pages through. Lists stay out of the routes, which carry a viewer's id. */
export const useElementViewerStore = createStore<ElementViewers>(({getState, setState}) => {
  function change(viewerId: string, newValues: Partial<ElementViewerState>) {
    const {viewers} = getState()
    const viewer = viewers[viewerId]
    if (viewer) setState({viewers: {...viewers, [viewerId]: {...viewer, ...newValues}}})
  }

  return {
    viewers: {},

    openViewer({viewerId, initialIndex, loadMore, hasMore, interactionContextId, ...viewer}) {
      const state = {
        ...viewer,
        currentIndex: initialIndex,
        firstPlace: 0,
        loadMore: loadMore ?? null,
        hasMore: hasMore ?? false,
        interactionContextId: interactionContextId ?? null,
      }
      setState(({viewers}) => ({viewers: {...viewers, [viewerId]: state}}))
    },

    setCurrentIndex(viewerId, index) {
      if (getState().viewers[viewerId]?.currentIndex !== index)
        change(viewerId, {currentIndex: index, lostId: undefined})
    },

    /** The element on screen stays there. If it has gone, the next one takes its place for now. */
    updateElements(viewerId, elements) {
      const viewer = getState().viewers[viewerId]
      if (!viewer) return
      const {elements: before, currentIndex, firstPlace, lostId} = viewer
      const indexOf = (wanted?: string) => elements.findIndex(({id}) => id === wanted)
      const shownId = before[currentIndex]?.id
      const isBack = indexOf(lostId) >= 0
      const newIndex = indexOf(isBack ? lostId : shownId)
      const lastIndex = Math.max(elements.length - 1, 0)
      const index = newIndex >= 0 ? newIndex : Math.min(currentIndex, lastIndex)
      change(viewerId, {
        elements,
        currentIndex: index,
        firstPlace: firstPlace + currentIndex - index,
        lostId: isBack ? undefined : newIndex >= 0 ? lostId : shownId,
      })
    },

    removeViewer(viewerId) {
      const {[viewerId]: removed, ...viewers} = getState().viewers
      if (removed) setState({viewers})
      return Object.keys(viewers).length
    },
  }
})
