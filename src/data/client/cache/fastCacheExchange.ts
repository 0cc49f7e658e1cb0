import type {Exchange, Operation, OperationResult} from '@urql/core'
import {filter, makeSubject, map, merge, pipe} from 'wonka'
import type {FastCacheConfig} from './config'
import {FastCache} from './fastCache'

/** The normalized cache of the GraphQL client; each client has its own, in memory only. */
export function fastCacheExchange(config: FastCacheConfig = {}): Exchange {
  return ({forward}) =>
    operations => {
      const known = makeSubject<OperationResult>()
      const cache = new FastCache(config, known.next)
      const fromService = pipe(
        operations,
        filter((operation: Operation) => cache.send(operation)),
        forward,
        map(result => cache.receive(result)),
      )
      return merge([known.source, fromService])
    }
}
