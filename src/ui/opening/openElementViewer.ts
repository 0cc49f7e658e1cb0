import type {ElementViewerSource, RouteParams} from '@/platform/pages/routeParams'
import {
  type NewElementViewer,
  useElementViewerStore,
  type ViewerElement,
} from './elementViewerStore'

/** Goes through `elementViewerRouteParams` to the page "ElementsViewer". */
export type ViewerOpening = {
  viewerId: string
  initialIndex: number
  source?: ElementViewerSource
  openComments?: boolean
}

/** Returns the viewer's id at once; the screen follows with the next frame. */
export function openElementViewer({
  onNavigate,
  ...viewer
}: NewElementViewer & {onNavigate: (viewerId: string) => void}): string {
  const viewerId = createElementViewerId()
  useElementViewerStore.getState().openViewer({...viewer, viewerId})
  requestAnimationFrame(() => onNavigate(viewerId))
  return viewerId
}

export type ViewerListOptions = Omit<
  NewElementViewer,
  'elements' | 'initialIndex' | 'currentIndex'
> & {
  source?: ElementViewerSource
}

/** Opens a list as it is now, or the element alone if the list lacks it. Returns the viewer's id. */
export function openElementViewerFromList(
  element: ViewerElement,
  list: readonly ViewerElement[] | null,
  onNavigate: (opening: ViewerOpening) => void,
  {source, ...options}: ViewerListOptions = {},
): string {
  const elements = list ? eachOnce(list) : []
  const index = elements.findIndex(({id}) => `${id}` === `${element.id}`)
  const initialIndex = Math.max(index, 0)
  return openElementViewer({
    ...options,
    elements: index >= 0 ? [...elements] : [element],
    initialIndex,
    onNavigate: viewerId => onNavigate({viewerId, initialIndex, source}),
  })
}

/** Pages are told apart by their elements' ids. The same list if nothing has to go. */
export function eachOnce(elements: readonly (ViewerElement | null)[]): readonly ViewerElement[] {
  const found = new Map<string, ViewerElement>()
  for (const element of elements)
    if (element && !found.has(element.id)) found.set(element.id, element)
  const isWhole = (list: typeof elements): list is readonly ViewerElement[] =>
    list.length === found.size
  return isWhole(elements) ? elements : [...found.values()]
}

/** To be called when the navigation runs, as it looks up the element. */
export function elementViewerRouteParams({
  viewerId,
  initialIndex,
  source,
  openComments,
}: ViewerOpening): RouteParams['ElementsViewer'] {
  const {elements} = useElementViewerStore.getState().viewers[viewerId] ?? {}
  return {
    viewerId,
    initialIndex,
    elementId: elements?.[initialIndex]?.id ?? '',
    ...(source && {source}),
    ...(openComments && {openComments}),
  }
}

function createElementViewerId() {
  const chance = Math.random().toString(36).slice(2, 10)
  return `viewer-${Date.now().toString(36)}-${chance}`
}
