import {createClient, type CombinedError, type Operation, type OperationResult} from '@urql/core'
import {filter, makeSubject, merge, pipe, tap} from 'wonka'
import type {TypedDocument} from '@/data/operations/document'
import type {FastCacheConfig} from '../config'
import {fastCacheExchange} from '../fastCacheExchange'

/** A client with a cache, before a service that is answered for by hand. */
export function aClient(config?: FastCacheConfig) {
  const results = makeSubject<OperationResult>()
  const requests: Operation[] = []
  const client = createClient({
    url: 'https://garden.example',
    preferGetMethod: false,
    exchanges: [
      fastCacheExchange(config),
      () => operations =>
        merge([
          results.source,
          pipe(
            operations,
            tap(operation => {
              if (operation.kind !== 'teardown') requests.push(operation)
            }),
            filter((_operation): _operation is never => false),
          ),
        ]),
    ],
  })

  /** Answers the oldest request that waits. */
  function answer(data: object | null, error?: CombinedError) {
    const operation = requests.shift()
    if (!operation) throw new Error('The service was not asked')
    results.next({operation, data, error, stale: false, hasNext: false})
  }

  return {
    client,
    requests,
    answer,

    /** Every result that a screen gets, in order. */
    watch<Data, Variables extends object>(
      document: TypedDocument<Data, Variables>,
      variables: Variables,
      requestPolicy:
        | 'cache-first'
        | 'cache-only'
        | 'cache-and-network'
        | 'network-only' = 'cache-first',
    ) {
      const seen: OperationResult<Data>[] = []
      const {unsubscribe} = client
        .query(document.node, variables, {requestPolicy})
        .subscribe(result => seen.push(result))
      return {seen, leave: unsubscribe, latest: () => seen.at(-1)?.data as Data}
    },

    /** What the cache alone can tell. */
    read<Data, Variables extends object>(
      document: TypedDocument<Data, Variables>,
      variables: Variables,
    ): Data | undefined {
      return client.readQuery(document.node, variables, {requestPolicy: 'cache-only'})?.data
    },

    change<Data, Variables extends object>(
      document: TypedDocument<Data, Variables>,
      variables: Variables,
    ) {
      return client.mutation(document.node, variables).toPromise()
    },
  }
}
