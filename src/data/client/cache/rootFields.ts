import type {Entity} from './entity'
import type {Variables} from './keys'
import type {Records} from './records'
import type {Field} from './selections'

export const ROOT_QUERY_ENTITY_KEY = 'Query'

/** Each field of the query root is an entity of its own, so that queries never hang together by it. */
export function rootEntity(records: Records, field: Field, variables: Variables): Entity {
  return records.entity(rootTypename(field.name), field.argumentsWith(variables))
}

export function rootTypename(fieldName: string): string {
  return `${ROOT_QUERY_ENTITY_KEY}.${fieldName}`
}
