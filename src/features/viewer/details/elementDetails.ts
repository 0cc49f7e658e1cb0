import type {ElementDetails} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {createStore} from '@/platform/createStore'

type DetailsState = {known: Readonly<Record<string, ElementDetails>>}

/** Of every element that the viewer has shown since the start. */
const useDetailsStore = createStore<DetailsState>(() => ({known: {}}))
const requests = new Map<string, Promise<ElementDetails>>()

onSignOut(() => {
  requests.clear()
  useDetailsStore.setState({known: {}})
})

export function useElementDetails(elementId: string): ElementDetails | undefined {
  return useDetailsStore(({known}) => known[elementId])
}

export function isElementKnown(elementId: string): boolean {
  return elementId in useDetailsStore.getState().known
}

export function isElementSaved(elementId: string): boolean {
  return useDetailsStore.getState().known[elementId]?.saved === true
}

/** Several that ask at the same time share one answer. */
export async function readElementDetails(elementId: string) {
  const request = requests.get(elementId) ?? repositories.element.getElement(elementId)
  requests.set(elementId, request)
  try {
    const details = await request
    if (requests.get(elementId) === request) remember(details)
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

function remember(details: ElementDetails) {
  const {known} = useDetailsStore.getState()
  // Pages would be drawn anew for nothing.
  if (JSON.stringify(known[details.id]) === JSON.stringify(details)) return
  useDetailsStore.setState({known: {...known, [details.id]: details}})
}
