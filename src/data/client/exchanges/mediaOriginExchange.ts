import type {Exchange} from '@urql/core'
import {map, pipe} from 'wonka'
import {rewriteMediaDeep} from '../endpoints/mediaEndpoints'

/** The cache holds addresses as the service names them; what leaves the client can be loaded now. */
export const mediaOriginExchange: Exchange =
  ({forward}) =>
  operations =>
    pipe(
      forward(operations),
      map(result => {
        const data: unknown = rewriteMediaDeep(result.data)
        return data === result.data ? result : {...result, data}
      }),
    )
