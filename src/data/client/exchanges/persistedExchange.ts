import {getOperationName, type Exchange, type Operation} from '@urql/core'
import {map, pipe} from 'wonka'

type HashTable = Readonly<Record<string, string>>

/** Names each known document by its hash, beside its text. */
export const persistedExchange =
  (hashes: HashTable): Exchange =>
  ({forward}) =>
  operations =>
    pipe(
      operations,
      map(operation => withPersistedHash(operation, hashes)),
      forward,
    )

export function withPersistedHash(operation: Operation, hashes: HashTable): Operation {
  if (operation.kind !== 'query' && operation.kind !== 'mutation') return operation
  const name = getOperationName(operation.query)
  if (name === undefined || !Object.hasOwn(hashes, name)) return operation

  const persistedQuery = {version: 1 as const, sha256Hash: hashes[name]!}
  // The client core leaves the text out unless it reads `miss`; not enumerable, it is never sent.
  Object.defineProperty(persistedQuery, 'miss', {value: true})
  return {...operation, extensions: {...operation.extensions, persistedQuery}}
}
