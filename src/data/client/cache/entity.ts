/** What a field holds. An object without an id lies in its owner's field; one with an id is an `Entity`. */
export type Value =
  | null
  | undefined
  | string
  | number
  | boolean
  | Entity
  | Fields
  | readonly Value[]

export type Fields = {
  readonly [key: string]: Value
}

export function isList(value: Value): value is readonly Value[] {
  return Array.isArray(value)
}

/** The fields of an entity that is so far only linked. */
export const UNKNOWN: Fields = {}
/** The fields of an entity that the app took away. */
export const REMOVED: Fields = {}

/** An object with an id, held once however many lists show it. Its fields are replaced, never changed. */
export class Entity {
  fields = UNKNOWN
  /** The time of its last change, by the clock of its records. */
  changedAt = 0

  constructor(
    readonly typename: string,
    readonly id: string,
  ) {}

  get isRemoved() {
    return this.fields === REMOVED
  }

  /** Makes the entity itself a link in the eyes of updaters. */
  get __ref() {
    return `${this.typename}:${this.id}`
  }
}
