import {getOperationName, type Exchange, type Operation} from '@urql/core'
import {map, pipe} from 'wonka'
import {PERSISTED_HASHES} from '@/data/operations/persistedHashes'

/** Names each known document by its hash, beside its text. */
export const persistedExchange: Exchange =
  ({forward}) =>
  operations =>
    pipe(operations, map(withPersistedHash), forward)

function withPersistedHash(operation: Operation): Operation {
  if (operation.kind !== 'query' && operation.kind !== 'mutation') return operation
  const sha256Hash = PERSISTED_HASHES[getOperationName(operation.query) ?? '']
  if (sha256Hash === undefined) return operation

  const persistedQuery = {version: 1 as const, sha256Hash}
  // The client core leaves the text out unless it reads `miss`; not enumerable, it is never sent.
  Object.defineProperty(persistedQuery, 'miss', {value: true})
  return {...operation, extensions: {...operation.extensions, persistedQuery}}
}
