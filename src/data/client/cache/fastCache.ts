import type {Operation, OperationResult} from '@urql/core'
import type {Answer} from './answer'
import {CacheView} from './cacheView'
import {Change} from './change'
import type {FastCacheConfig} from './config'
import {EntityStore} from './entityStore'
import {Layers} from './layers'
import {answerWith, mutationField, valueAt} from './mutationField'
import {answeredParts} from './partialAnswer'
import {Queries} from './queries'
import {withoutHoles} from './withoutHoles'

const NEVER = -1

/** Decides what the cache answers, what the service is asked, and who hears of a change. */
export class FastCache {
  private readonly store: EntityStore
  private readonly queries: Queries
  private readonly layers: Layers

  constructor(
    private readonly config: FastCacheConfig,
    private readonly deliver: (result: OperationResult) => void,
  ) {
    this.store = new EntityStore(config.possibleTypes)
    this.queries = new Queries(this.store)
    this.layers = new Layers(this.store.records, (change, askedAt) => this.make(change, askedAt))
  }

  /** Answers from the cache what it can; true when the service is to be asked as well. */
  send(operation: Operation): boolean {
    if (operation.kind === 'query') return this.sendQuery(operation)
    if (operation.kind === 'mutation') this.foretell(operation)
    if (operation.kind === 'teardown') this.queries.close(operation.key)
    return true
  }

  /** Takes in what the service says; the result goes on to the caller. */
  receive(told: OperationResult): OperationResult {
    const {operation, error} = told
    const result = {...told, data: withoutHoles(told.data)}
    // Errors name places in the lists as they came.
    const data: Answer | undefined = error
      ? withoutHoles(answeredParts(told.data, error))
      : result.data
    if (operation.kind === 'query') return this.receiveQuery(result, data)
    this.change(now => {
      const change = this.layers.find(operation.key) ?? new Change(operation, now, data)
      change.answer = data
      this.layers.settle(change)
    })
    this.forgetSettled()
    // The places of its holes tell which of several things came to nothing.
    return told
  }

  private sendQuery(operation: Operation): boolean {
    const {requestPolicy} = operation.context
    const query = this.queries.open(operation)
    const answer = this.queries.read(query)
    const isKnown = answer !== undefined && !query.isPartial
    const isAsked = requestPolicy === 'cache-first' ? !isKnown : requestPolicy !== 'cache-only'
    const isNew = isAsked && !query.isPending
    if (isNew) query.askedAt = this.store.records.clock
    query.isPending ||= isAsked
    // Even "nothing known" has to be said: the client puts no question again while it waits.
    if (answer || requestPolicy === 'cache-only') this.tell(operation, answer, query.isPending)
    // The caller may have had enough and left.
    return isNew && query.isPending
  }

  private receiveQuery(result: OperationResult, data?: Answer): OperationResult {
    const {operation, error, hasNext} = result
    const query = this.queries.find(operation.key)
    if (query) query.isPending = hasNext
    if (!data) return result

    this.store.records.clock++
    const contents = this.layers.takeIn(
      () => this.store.write(operation, data),
      query?.askedAt ?? NEVER,
    )
    if (!query) return result
    this.queries.take(query, result.data as Answer, contents)
    query.isPartial ||= error !== undefined
    // The answer may be older than what the user has changed.
    if (!this.layers.areEmpty) query.checkedAt = NEVER
    this.forgetSettled()
    return {...result, data: this.queries.read(query) ?? result.data}
  }

  /** Shows the expected outcome of a mutation until the service has answered. */
  private foretell(operation: Operation) {
    const field = this.fieldOf(operation)
    const expect = field && this.config.optimistic?.[field.name]
    if (!expect || !this.queries.areWatched) return
    const value = expect(operation.variables ?? {}, operation)
    if (value === undefined || value === null) return
    const answer = answerWith(field.path, value)
    this.change(now => this.layers.add(new Change(operation, now, answer)))
  }

  private make(change: Change, askedAt?: number) {
    const {operation, answer} = change
    const field = this.fieldOf(operation)
    const update = field && this.config.updates?.[field.name]
    if (update) {
      const view = new CacheView(this.store.records, change, askedAt)
      update(view, operation.variables ?? {}, valueAt(answer, field.path), operation)
    } else if (answer) {
      this.store.write(operation, answer)
    }
  }

  private forgetSettled() {
    this.layers.forgetSettled(settledAt => !this.queries.arePendingSince(settledAt))
  }

  private change(change: (now: number) => void) {
    change(++this.store.records.clock)
    this.queries.afterChange((query, followUp, answer) =>
      this.tell(followUp, answer, query.isPending),
    )
  }

  /** Stale says that the service will have the last word; one-shot requests wait for it. */
  private tell(operation: Operation, data: Answer | undefined, stale: boolean) {
    this.deliver({operation, data, error: undefined, extensions: undefined, stale, hasNext: false})
  }

  private fieldOf(operation: Operation) {
    const selection = operation.kind === 'mutation' && this.store.selectionOf(operation)
    return selection ? mutationField(selection) : undefined
  }
}
