import {Entity, REMOVED, UNKNOWN, type Fields} from './entity'
import {mergeFields} from './sharing'

export type Undo = Map<Entity, Fields>

export class Records {
  /** Moves on with every answer and every change. */
  clock = 0
  private readonly types = new Map<string, Map<string, Entity>>()
  private undo: Undo | null = null

  find(typename: string, id: string): Entity | undefined {
    return this.types.get(typename)?.get(id)
  }

  /** Links to a removed entity stay dead: whoever speaks of its id again gets a new one. */
  entity(typename: string, id: string): Entity {
    let entities = this.types.get(typename)
    if (!entities) {
      entities = new Map()
      this.types.set(typename, entities)
    }
    let entity = entities.get(id)
    if (!entity || entity.isRemoved) {
      entity = new Entity(typename, id)
      entities.set(id, entity)
    }
    return entity
  }

  /** Everything held of one type, in the order of arrival. */
  allOf(typename: string): Iterable<Entity> {
    return this.types.get(typename)?.values() ?? []
  }

  /** Adds what an answer says to what is known of the entity. */
  learn(entity: Entity, fields: Fields) {
    this.replace(entity, entity.fields === UNKNOWN ? fields : mergeFields(entity.fields, fields))
  }

  replace(entity: Entity, fields: Fields) {
    if (entity.fields === fields) return
    if (this.undo && !this.undo.has(entity)) this.undo.set(entity, entity.fields)
    entity.fields = fields
    entity.changedAt = this.clock
  }

  /** The entity vanishes from every list, and a field that links it reads null. */
  remove(entity: Entity) {
    this.replace(entity, REMOVED)
  }

  /** Runs the change and hands back what takes it away again. */
  record(change: () => void): Undo {
    const undo: Undo = new Map()
    this.undo = undo
    try {
      change()
    } finally {
      this.undo = null
    }
    return undo
  }

  takeBack(undo: Undo) {
    for (const [entity, fields] of undo) this.replace(entity, fields)
  }
}
