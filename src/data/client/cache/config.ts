import type {AnyVariables, Operation} from '@urql/core'

/** A link as updaters see and write it: the key of the record it leads to. */
export type EntityLink = {
  readonly __ref: string
}

/** An entity is named by its key ("User:42") or by an object with `__typename` and `id`. */
export type EntityName = string | object | null

/** What the updaters of mutations may do with the cache. */
export type UpdaterCache = {
  keyOfEntity(entity: EntityName): string | null
  readFieldByKey(entityKey: string, fieldKey: string): unknown
  /** One for each set of arguments that a field of the query itself was asked with. */
  rootFieldKeys(name: string): string[]
  writeFieldByKey(entityKey: string, fieldKey: string, value: unknown): void
  writeField(entity: EntityName, fieldKey: string, value: unknown): void
  writeEntityByKey(entityKey: string, fields: object): void
  writeEntity(entity: EntityName, fields: object): void
  /** What the number there comes to; what the service has counted already is not counted again. */
  count(place: string, told: number, difference: number): number
  removeEntity(entity: EntityName): void
  invalidateEntity(entity: EntityName): void
}

/** Runs when a mutation is answered, with the value of its field (undefined after a failure). */
export type CacheUpdater = (
  cache: UpdaterCache,
  variables: AnyVariables,
  result: unknown,
  operation: Operation,
) => void

/** Foretells the value of a mutation's field, or nothing. */
type OptimisticResult = (variables: AnyVariables, operation: Operation) => unknown

/** Mutations are named by their two levels of fields: "userFollow.create". */
export type FastCacheConfig = {
  possibleTypes?: Readonly<Record<string, readonly string[]>>
  optimistic?: Readonly<Record<string, OptimisticResult>>
  updates?: Readonly<Record<string, CacheUpdater>>
}
