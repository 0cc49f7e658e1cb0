import type {Change} from './change'
import type {EntityName, UpdaterCache} from './config'
import {Entity, type Fields, type Value} from './entity'
import {idOf, makeFieldKey, splitEntityKey, splitFieldKey} from './keys'
import type {Records} from './records'
import {ROOT_QUERY_ENTITY_KEY, rootTypename} from './rootFields'

/** The records as the updater of a change sees them. */
export class CacheView implements UpdaterCache {
  constructor(
    private readonly records: Records,
    private readonly change: Change,
    private readonly askedAt: number | undefined,
  ) {}

  keyOfEntity(entity: EntityName): string | null {
    if (typeof entity !== 'object' || entity === null) return entity
    const fields = entity as Readonly<Record<string, unknown>>
    const id = idOf(fields)
    const {__typename: typename} = fields
    return typeof typename === 'string' && id !== undefined ? `${typename}:${id}` : null
  }

  /** A name without arguments also finds the field that was asked with some. */
  readFieldByKey(entityKey: string, fieldKey: string): unknown {
    if (entityKey === ROOT_QUERY_ENTITY_KEY) {
      const [root] = this.rootsOf(fieldKey)
      return root?.fields.value
    }
    const fields = this.find(entityKey)?.fields
    if (!fields || fieldKey in fields) return fields?.[fieldKey]
    return fields[keysOf(fields, fieldKey)[0] ?? fieldKey]
  }

  rootFieldKeys(name: string): string[] {
    return Array.from(this.rootsOf(name), ({id}) => makeFieldKey(name, id))
  }

  writeFieldByKey(entityKey: string, fieldKey: string, value: unknown) {
    this.writeEntityByKey(entityKey, {[fieldKey]: value})
  }

  writeField(entity: EntityName, fieldKey: string, value: unknown) {
    this.writeEntity(entity, {[fieldKey]: value})
  }

  writeEntity(entity: EntityName, fields: object) {
    const key = this.keyOfEntity(entity)
    if (key !== null) this.writeEntityByKey(key, fields)
  }

  /** A name without arguments stands for that field with every set of arguments it was asked with. */
  writeEntityByKey(entityKey: string, fields: object) {
    if (entityKey === ROOT_QUERY_ENTITY_KEY) return this.writeRoots(fields)
    const entity = this.entity(entityKey)
    const written: Record<string, Value> = {__typename: entity.typename, ...entity.fields}
    for (const [key, value] of Object.entries(fields)) {
      const known = keysOf(written, key)
      for (const target of known.length ? known : [key]) written[target] = this.stored(value)
    }
    this.records.replace(entity, written)
  }

  count(place: string, told: number, difference: number): number {
    return this.change.count(place, told, difference, this.askedAt)
  }

  removeEntity(entity: EntityName) {
    const known = this.find(this.keyOfEntity(entity))
    if (known) this.records.remove(known)
  }

  invalidateEntity(entity: EntityName) {
    const known = this.find(this.keyOfEntity(entity))
    if (known) this.records.replace(known, {...known.fields})
  }

  private writeRoots(fields: object) {
    for (const [key, value] of Object.entries(fields)) {
      const {name, args} = splitFieldKey(key)
      const known = [...this.rootsOf(key)]
      const roots = known.length ? known : [this.records.entity(rootTypename(name), args)]
      for (const root of roots) this.records.replace(root, {value: this.stored(value)})
    }
  }

  private rootsOf(fieldKey: string): Iterable<Entity> {
    const {name, args} = splitFieldKey(fieldKey)
    const exact = this.records.find(rootTypename(name), args)
    if (exact) return [exact]
    return args ? [] : this.records.allOf(rootTypename(name))
  }

  private find(entityKey: unknown): Entity | undefined {
    // After a bad answer, what stands in a list of links may be none.
    if (typeof entityKey !== 'string') return undefined
    const {typename, id} = splitEntityKey(entityKey)
    const entity = this.records.find(typename, id)
    return entity?.isRemoved ? undefined : entity
  }

  private entity(entityKey: string): Entity {
    const {typename, id} = splitEntityKey(entityKey)
    return this.records.entity(typename, id)
  }

  /** Links written as text lead to their entities from here on. */
  private stored(value: unknown): Value {
    if (typeof value !== 'object' || value === null || value instanceof Entity)
      return value as Value
    if (Array.isArray(value)) return value.map(item => this.stored(item))
    if ('__ref' in value && typeof value.__ref === 'string') return this.entity(value.__ref)
    return Object.fromEntries(
      Object.entries(value).map(([name, member]) => [name, this.stored(member)]),
    )
  }
}

function keysOf(fields: Fields, fieldKey: string): string[] {
  return Object.keys(fields).filter(key => key === fieldKey || key.startsWith(`${fieldKey}(`))
}
