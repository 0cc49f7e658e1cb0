import {makeOperation, type Operation} from '@urql/core'
import type {Answer} from './answer'
import type {Entity} from './entity'
import type {Contents, EntityStore} from './entityStore'
import {share} from './sharing'

/** So many answers are kept whole; older ones are put together again from the records. */
const MAX_ANSWERS = 1000

export type Query = {
  operation: Operation
  /** The same question, as put to the cache alone: what it brings is known to be a change. */
  followUp?: Operation
  /** The service has been asked and has not answered yet. */
  isPending: boolean
  /** When the service was asked last, by the clock of the records. */
  askedAt: number
  answer?: Answer
  /** What the answer speaks of. */
  entities: readonly Entity[]
  /** Something is missing from the answer; the next one to ask is to get it from the service. */
  isPartial: boolean
  /** When the answer was put together, by the clock of the records. */
  checkedAt: number
}

/** The queries of the screens, and the answers of those that were closed lately. */
export class Queries {
  private readonly known = new Map<number, Query>()
  private readonly watched = new Set<Query>()
  private lastChange = 0

  constructor(private readonly store: EntityStore) {}

  get areWatched() {
    return this.watched.size > 0
  }

  /** Whether the service still owes an answer that was asked for before that time. */
  arePendingSince(time: number): boolean {
    for (const {isPending, askedAt} of this.watched) if (isPending && askedAt < time) return true
    return false
  }

  find(key: number): Query | undefined {
    return this.known.get(key)
  }

  open(operation: Operation): Query {
    let query = this.known.get(operation.key)
    if (!query) {
      const isNew = {isPending: false, isPartial: false}
      query = {operation, ...isNew, entities: [], askedAt: 0, checkedAt: 0}
      this.known.set(operation.key, query)
    } else if (query.operation !== operation) {
      query.operation = operation
      query.followUp = undefined
    }
    this.watched.add(query)
    return query
  }

  close(key: number) {
    const query = this.known.get(key)
    if (!query) return
    query.isPending = false
    this.watched.delete(query)
    // Whoever was closed last stands last.
    this.known.delete(key)
    this.known.set(key, query)
    if (this.known.size > MAX_ANSWERS) this.forgetOldest()
  }

  read(query: Query): Answer | undefined {
    if (query.answer && !this.isOutdated(query)) return query.answer
    const {answer, entities, isPartial} = this.store.read(query.operation, query)
    if (!answer) return undefined
    // Gaps of the earlier answer may lie where nothing has changed.
    query.isPartial = isPartial || (query.isPartial && query.answer !== undefined)
    query.answer = answer
    query.entities = entities
    query.checkedAt = this.store.records.clock
    return answer
  }

  /** Keeps the equal parts of the last answer, so that what shows them need not change. */
  take(query: Query, answer: Answer, {entities, isPartial}: Contents) {
    query.answer = query.answer ? share(query.answer, answer) : answer
    query.entities = entities
    query.isPartial = isPartial
    query.checkedAt = this.store.records.clock
  }

  /**
   * After a change of the user's, calls back for every watched query that reads differently by it.
   * What the service says to one query never moves the lists of another.
   */
  afterChange(visit: (query: Query, followUp: Operation, answer: Answer) => void) {
    const now = this.store.records.clock
    this.lastChange = now
    for (const query of this.watched) {
      if (!query.entities.some(({changedAt}) => changedAt >= now)) continue
      const before = query.answer
      // The first answer is for the service to give: here it might be all gaps.
      const answer = before && this.read(query)
      if (!answer || answer === before) continue
      query.followUp ??= asCacheOnly(query.operation)
      visit(query, query.followUp, answer)
    }
  }

  private isOutdated({checkedAt, entities}: Query): boolean {
    return this.lastChange > checkedAt && entities.some(({changedAt}) => changedAt > checkedAt)
  }

  private forgetOldest() {
    for (const [key, query] of this.known) {
      if (this.watched.has(query)) continue
      this.known.delete(key)
      return
    }
  }
}

function asCacheOnly(operation: Operation): Operation {
  return makeOperation('query', operation, {...operation.context, requestPolicy: 'cache-only'})
}
