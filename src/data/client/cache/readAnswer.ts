import type {Answer} from './answer'
import {Entity, isList, type Fields, type Value} from './entity'
import type {Variables} from './keys'
import type {Records} from './records'
import {rootEntity} from './rootFields'
import type {Selection} from './selections'

/** An earlier answer to the same query, and when it was last true. */
export type Earlier = {
  readonly answer?: Answer
  readonly checkedAt: number
}

/**
 * Puts an answer together from the records. It goes over the earlier answer and copies only what leads
 * to a change, so that all the rest stays the same object for the screens.
 */
export class AnswerReader {
  /** Whatever the answer speaks of. */
  readonly entities: Entity[] = []
  /** Something that came into the earlier answer since is not known in full; the unknown reads null. */
  isPartial = false

  constructor(
    private readonly records: Records,
    private readonly variables: Variables,
    private readonly earlier: Earlier,
  ) {}

  /** Nothing when a part was never told. */
  query(selection: Selection): Answer | undefined {
    const root: Record<string, Value> = {__typename: 'Query'}
    let isUnchanged = true
    for (const field of selection.of('Query').fields) {
      if (field.schemaName === '__typename') continue
      const entity = rootEntity(this.records, field, this.variables)
      this.entities.push(entity)
      root[field.keyWith(this.variables)] = entity.fields.value
      isUnchanged &&= entity.changedAt <= this.earlier.checkedAt
    }
    return this.object(selection, root, this.earlier.answer, isUnchanged)
  }

  private value(selection: Selection, stored: Value, before: unknown, isUnchanged: boolean) {
    if (stored === before || typeof stored !== 'object' || stored === null) return stored
    if (isList(stored)) return this.list(selection, stored, before, isUnchanged)
    return stored instanceof Entity
      ? this.entity(selection, stored, before as Answer | undefined)
      : this.object(selection, stored, before as Answer | undefined, isUnchanged)
  }

  private entity(selection: Selection, entity: Entity, before?: Answer | null) {
    this.entities.push(entity)
    if (entity.isRemoved) return null
    const isSame = before?.id === entity.id
    // Of another entity nothing can be kept; without an id, the values themselves decide.
    if (!isSame && before?.id !== undefined) before = undefined
    const isUnchanged = isSame && entity.changedAt <= this.earlier.checkedAt
    return this.object(selection, entity.fields, before, isUnchanged)
  }

  private object(
    selection: Selection,
    stored: Fields,
    before: Answer | null | undefined,
    isUnchanged: boolean,
  ): Answer | undefined {
    if (stored === before) return before
    const shape = selection.of(stored.__typename)
    const isNew = !before && this.earlier.answer !== undefined
    if (before?.__typename !== stored.__typename && before?.__typename) before = undefined
    let answer: Record<string, unknown> | undefined
    // Where nothing changed, only what is linked from there can have.
    for (const field of before && isUnchanged ? shape.branches : shape.fields) {
      const old = before?.[field.name]
      const held = stored[field.hasArguments ? field.keyWith(this.variables) : field.name]
      let value = field.selection ? this.value(field.selection, held, old, isUnchanged) : held
      if (value === undefined) {
        // A gap stays as it was; a new one is left only in what is new itself.
        this.isPartial = true
        if (before && (old === undefined || old === null)) continue
        if (!isNew) return undefined
        value = null
      }
      if (before && value === old) continue
      answer ??= {...before}
      answer[field.name] = value
    }
    return answer ?? before ?? {}
  }

  private list(
    selection: Selection,
    stored: readonly Value[],
    before: unknown,
    isUnchanged: boolean,
  ): readonly unknown[] | undefined {
    const old: readonly unknown[] = Array.isArray(before) ? before : []
    const items: unknown[] = []
    let isSame = Array.isArray(before)
    // While something is removed from the list, its places are not those of the records.
    isUnchanged &&= old.length === stored.length
    for (let i = 0; i < stored.length; i++) {
      const item = stored[i]
      const removed = removedFrom(item)
      if (removed) {
        this.entities.push(removed)
        continue
      }
      const place = items.length
      const value = this.value(selection, item, old[place], isUnchanged && place === i)
      if (value === undefined) return undefined
      isSame &&= value === old[place]
      items.push(value)
    }
    return isSame && items.length === old.length ? old : items
  }
}

/** An entry about a thing goes with the thing. */
function removedFrom(item: Value): Entity | undefined {
  if (item instanceof Entity) return item.isRemoved ? item : undefined
  if (typeof item !== 'object' || item === null || isList(item)) return undefined
  for (const name in item) {
    const linked = item[name]
    if (linked instanceof Entity && linked.isRemoved) return linked
  }
  return undefined
}
