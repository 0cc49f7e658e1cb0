import {
  createRequest,
  type Client,
  type GraphQLRequest,
  type OperationContext,
  type OperationResult,
  type RequestPolicy,
} from '@urql/core'
import {pipe, subscribe} from 'wonka'
import type {TypedDocument} from '@/data/operations/document'

export type ListQuery = {
  client: Client
  document: Pick<TypedDocument<unknown, never>, 'node'>
  /** As JSON: equal variables are the same list. */
  variables: string
  context?: Partial<OperationContext>
}

export type PageArguments = {pageSize: number; pageCursor: string | undefined}

/** The pages of one list that are being asked for or followed, by their cursors. */
export class PageWatches {
  private readonly watches = new Map<string | null, {stop: () => void}>()

  constructor(
    private readonly query: ListQuery,
    private readonly argumentsOf: (cursor: string | null) => PageArguments,
    private readonly onResult: (cursor: string | null, result: OperationResult) => void,
  ) {}

  /** What the cache can tell at once. */
  peek(cursor: string | null): OperationResult | null {
    const {client, context} = this.query
    const {query, variables} = this.requestFor(cursor)
    return client.readQuery(query, variables, {...context, requestPolicy: 'cache-only'})
  }

  has(cursor: string | null): boolean {
    return this.watches.has(cursor)
  }

  /** Asks for the page, again if need be, and follows it from then on. */
  ask(cursor: string | null, requestPolicy: RequestPolicy) {
    // The client would take the question for one that is being answered already.
    this.watches.get(cursor)?.stop()

    const {client, context} = this.query
    // The cache may answer before the subscription is returned.
    const watch = {stop: () => {}}
    this.watches.set(cursor, watch)
    const subscription = pipe(
      client.executeQuery(this.requestFor(cursor), {...context, requestPolicy}),
      subscribe(result => this.onResult(cursor, result)),
    )
    watch.stop = () => subscription.unsubscribe()
    // What the cache told may have led to another question, or to the end of the list.
    if (this.watches.get(cursor) !== watch) watch.stop()
  }

  stopAll() {
    this.stopUnless(() => false)
  }

  stopUnless(isNeeded: (cursor: string | null) => boolean) {
    for (const [cursor, watch] of this.watches) {
      if (isNeeded(cursor)) continue
      this.watches.delete(cursor)
      watch.stop()
    }
  }

  private requestFor(cursor: string | null): GraphQLRequest {
    const variables = JSON.parse(this.query.variables) as {meta?: object | null}
    const meta = {...variables.meta, ...this.argumentsOf(cursor)}
    return createRequest(this.query.document.node, {...variables, meta})
  }
}
