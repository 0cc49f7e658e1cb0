import type {Answer} from './answer'
import type {Entity, Fields, Value} from './entity'
import {idOf, type Variables} from './keys'
import type {Records} from './records'
import {rootEntity} from './rootFields'
import type {Selection, Shape} from './selections'

/** Takes an answer apart into entities, and lists every entity that it speaks of. */
export class AnswerWriter {
  readonly entities: Entity[] = []
  /** The service left something out. */
  isPartial = false

  constructor(
    private readonly records: Records,
    private readonly variables: Variables,
  ) {}

  query(selection: Selection, data: Answer) {
    for (const field of selection.of('Query').fields) {
      if (field.schemaName === '__typename') continue
      const value = data[field.name]
      this.isPartial ||= value === undefined
      if (value === undefined) continue
      const root = rootEntity(this.records, field, this.variables)
      this.entities.push(root)
      const stored = field.selection ? this.value(field.selection, value) : (value as Value)
      this.records.learn(root, {value: stored})
    }
  }

  /** Of a mutation or an event only the entities are of use afterwards. */
  event(selection: Selection, data: Answer) {
    for (const field of selection.of(undefined).branches)
      this.value(field.selection!, data[field.name])
  }

  private value(selection: Selection, value: unknown): Value {
    if (Array.isArray(value)) return this.list(selection, value)
    if (typeof value === 'object' && value !== null) return this.object(selection, value as Answer)
    return value === undefined ? undefined : null
  }

  private list(selection: Selection, items: readonly unknown[]): readonly Value[] {
    let stored: Value[] | undefined
    for (let i = 0; i < items.length; i++) {
      const item = this.value(selection, items[i])
      if (item === items[i]) continue
      stored ??= items.slice() as Value[]
      stored[i] = item
    }
    return stored ?? (items as readonly Value[])
  }

  private object(selection: Selection, data: Answer): Value {
    const shape = selection.of(data.__typename)
    const fields = shape.hasArguments ? this.renamed(shape, data) : this.linked(shape, data)
    const id = shape.hasId ? idOf(data) : undefined
    const {typename} = shape
    if (id === undefined || typeof typename !== 'string' || !typename) return fields

    const entity = this.records.entity(typename, id)
    this.entities.push(entity)
    this.records.learn(entity, fields)
    return entity
  }

  /** The answer's own object is kept, and copied only to put entities in their places. */
  private linked(shape: Shape, data: Answer): Fields {
    let fields: Record<string, Value> | undefined
    for (const field of shape.branches) {
      const value = data[field.name]
      this.isPartial ||= value === undefined
      if (value === null || value === undefined) continue
      const stored = this.value(field.selection!, value)
      if (stored === value) continue
      fields ??= {...data} as Record<string, Value>
      fields[field.name] = stored
    }
    return fields ?? (data as Fields)
  }

  private renamed(shape: Shape, data: Answer): Fields {
    const fields: Record<string, Value> = {}
    for (const field of shape.fields) {
      const value = data[field.name]
      this.isPartial ||= value === undefined
      if (value === undefined) continue
      fields[field.keyWith(this.variables)] = field.selection
        ? this.value(field.selection, value)
        : (value as Value)
    }
    return fields
  }
}
