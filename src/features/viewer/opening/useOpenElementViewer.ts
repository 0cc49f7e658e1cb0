import {useEffect, useRef} from 'react'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {useElementViewerStore, type ViewerElement} from './elementViewerStore'
import {openElementViewer, type ViewerListOptions, type ViewerOpening} from './openElementViewer'

type OpenElementViewerOptions = ViewerListOptions & {
  elements: readonly (ViewerElement | null)[]
  onNavigate: (opening: ViewerOpening) => void
}

/** Opens elements of a list that may go on growing while the viewer pages through it. */
export function useOpenElementViewer({
  elements,
  source,
  onNavigate,
  ...viewer
}: OpenElementViewerOptions) {
  const lastViewerId = useRef<string | null>(null)
  useEffect(() => {
    const present = withoutGaps(elements)
    if (!lastViewerId.current || present.length === 0) return
    useElementViewerStore.getState().updateElements(lastViewerId.current, present)
  }, [elements])

  function openById(id: string | number, {openComments = false} = {}) {
    const present = withoutGaps(elements)
    const initialIndex = present.findIndex(element => `${element.id}` === `${id}`)
    if (initialIndex < 0) return
    lastViewerId.current = openElementViewer({
      ...viewer,
      elements: present,
      initialIndex,
      onNavigate: viewerId =>
        onNavigate({viewerId, initialIndex, source, ...(openComments && {openComments})}),
    })
  }
  return {openById: useSteadyCallback(openById)}
}

function withoutGaps(elements: readonly (ViewerElement | null)[]) {
  const isComplete = (list: typeof elements): list is readonly ViewerElement[] =>
    !list.includes(null)
  return isComplete(elements) ? elements : elements.filter(element => element !== null)
}
