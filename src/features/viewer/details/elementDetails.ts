import type {ElementDetails} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {createStore} from '@/platform/createStore'

type DetailsState = {
  known: Readonly<Record<string, ElementDetails>>
  /** Which elements could not be read when they were last asked for. */
  failed: readonly string[]
}

/** Of every element that the viewer has shown since the start. */
const useDetailsStore = createStore<DetailsState>(() => ({known: {}, failed: []}))
const requests = new Map<string, Promise<ElementDetails>>()

onSignOut(() => {
  requests.clear()
  useDetailsStore.setState({known: {}, failed: []})
})

export function useElementDetails(elementId: string): ElementDetails | undefined {
  return useDetailsStore(({known}) => known[elementId])
}

/** Nothing is known of the element, and nothing on its way. */
export function useAreDetailsMissing(elementId: string): boolean {
  return useDetailsStore(({known, failed}) => !known[elementId] && failed.includes(elementId))
}

/** Several that ask at the same time share one answer. Never fails. */
export async function readElementDetails(elementId: string) {
  const request = requests.get(elementId) ?? repositories.element.getElement(elementId)
  requests.set(elementId, request)
  markFailed(elementId, false)
  try {
    const details = await request
    if (requests.get(elementId) === request) remember(details)
  } catch {
    if (requests.get(elementId) === request) markFailed(elementId, true)
  } finally {
    if (requests.get(elementId) === request) requests.delete(elementId)
  }
}

/** The user has saved the element, or taken it out of where it was. */
export function markElementSaved(elementId: string, saved: boolean) {
  const details = useDetailsStore.getState().known[elementId]
  if (details) remember({...details, saved})
  // An answer that is on its way may be older than that, and would serve for a new question too.
  const earlier = requests.get(elementId)
  requests.delete(elementId)
  earlier?.finally(() => readElementDetails(elementId)).catch(() => {})
}

function markFailed(elementId: string, hasFailed: boolean) {
  const {failed} = useDetailsStore.getState()
  if (failed.includes(elementId) === hasFailed) return
  const others = failed.filter(id => id !== elementId)
  useDetailsStore.setState({failed: hasFailed ? [...others, elementId] : others})
}

function remember(details: ElementDetails) {
  const {known} = useDetailsStore.getState()
  // Pages would be drawn anew for nothing.
  if (JSON.stringify(known[details.id]) === JSON.stringify(details)) return
  useDetailsStore.setState({known: {...known, [details.id]: details}})
}
