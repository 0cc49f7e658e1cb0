import {postOfElement} from '../communities/posts'
import {mockStringHash} from '../stringHash'

const DAY_MS = 86_400_000
const START = Date.now()

const created = new Map<string, string>()

export function markCreated(elementId: string) {
  created.set(elementId, new Date().toISOString())
}

/** By the user, since the start. */
export function isCreated(elementId: string): boolean {
  return created.has(elementId)
}

/** The same each time; what the user did not add is between a day and a year old. */
export function publishedAt(elementId: string): string {
  const age = (1 + (mockStringHash(`${elementId}:published`) % 365)) * DAY_MS
  return (
    postOfElement(elementId)?.createdAt ??
    created.get(elementId) ??
    new Date(START - age).toISOString()
  )
}
