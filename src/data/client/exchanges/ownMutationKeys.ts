import type {Exchange, Operation} from '@urql/core'
import {map, pipe} from 'wonka'

/**
 * Equal mutations share a key, and the authentication exchange holds only one operation per key:
 * the others would never be answered.
 */
export const ownMutationKeys: Exchange =
  ({forward}) =>
  operations => {
    const sent = new Map<number, Operation>()
    let nextKey = -1

    return pipe(
      operations,
      map(operation => {
        if (operation.kind !== 'mutation') return operation
        const key = nextKey--
        sent.set(key, operation)
        return {...operation, key}
      }),
      forward,
      map(result => {
        const operation = sent.get(result.operation.key)
        if (!operation) return result
        sent.delete(result.operation.key)
        return {...result, operation}
      }),
    )
  }
