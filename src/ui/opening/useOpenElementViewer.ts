import {useEffect, useRef} from 'react'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {useElementViewerStore, type ViewerElement} from './elementViewerStore'
import {
  eachOnce,
  openElementViewer,
  type ViewerListOptions,
  type ViewerOpening,
} from './openElementViewer'

export type OpenElementViewerOptions = ViewerListOptions & {
  elements: readonly (ViewerElement | null)[]
  onNavigate: (opening: ViewerOpening) => void
}

/** Opens elements of a list that may go on growing while the viewer pages through it. */
export function useOpenElementViewer({
  elements,
  source,
  onNavigate,
  loadMore,
  ...viewer
}: OpenElementViewerOptions) {
  const lastViewerId = useRef('')
  const lastList = useRef<readonly ViewerElement[]>([])
  useEffect(() => {
    const present = eachOnce(elements)
    const {viewers, updateElements} = useElementViewerStore.getState()
    const viewer = viewers[lastViewerId.current]
    if (viewer && present.length > 0) {
      const shown = viewer.elements[viewer.currentIndex]
      updateElements(lastViewerId.current, withShown(shown, present, lastList.current))
    }
    lastList.current = present
  }, [elements])

  // The list may load in another way by the time that the viewer needs more of it.
  const loadMoreNow = useSteadyCallback(() => loadMore?.())

  function openById(id: string | number, {openComments = false} = {}) {
    const present = eachOnce(elements)
    const initialIndex = present.findIndex(element => `${element.id}` === `${id}`)
    if (initialIndex < 0) return
    lastViewerId.current = openElementViewer({
      ...viewer,
      loadMore: loadMore ? loadMoreNow : null,
      elements: present,
      initialIndex,
      onNavigate: viewerId =>
        onNavigate({viewerId, initialIndex, source, ...(openComments && {openComments})}),
    })
  }
  return {openById: useSteadyCallback(openById)}
}

/** Begun anew, a list may lack the element on screen: that stays, unless it was taken out. */
function withShown(
  shown: ViewerElement | undefined,
  list: readonly ViewerElement[],
  before: readonly ViewerElement[],
): readonly ViewerElement[] {
  if (!shown || list.some(({id}) => id === shown.id)) return list
  const idsBefore = new Set(before.map(({id}) => id))
  const lastOther = before.findLast(({id}) => id !== shown.id)
  const isTakenOut =
    idsBefore.has(shown.id) &&
    list.every(({id}) => idsBefore.has(id)) &&
    // Else it has gone with all later pages, until they are read again.
    list.some(({id}) => id === lastOther?.id)
  return isTakenOut ? list : [shown, ...list]
}
