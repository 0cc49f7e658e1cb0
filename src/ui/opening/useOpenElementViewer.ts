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
  const lastViewerId = useRef<string | null>(null)
  useEffect(() => {
    const present = eachOnce(elements)
    if (!lastViewerId.current || present.length === 0) return
    useElementViewerStore.getState().updateElements(lastViewerId.current, present)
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
