import {isRecord} from '@/platform/isRecord'
import type {Answer} from './answer'
import type {Selection} from './selections'

/** The field that a mutation is about: the first one in its namespace. */
export type MutationField = {
  /** Its names in the schema: "userFollow.create". */
  readonly name: string
  /** Its names in the answer. */
  readonly path: readonly string[]
}

export function mutationField(selection: Selection): MutationField | undefined {
  for (const group of selection.of(undefined).fields) {
    if (group.schemaName === '__typename') continue
    if (!group.selection) return {name: group.schemaName, path: [group.name]}
    const fields = group.selection.of(undefined).fields
    const field = fields.find(({schemaName}) => schemaName !== '__typename')
    if (field)
      return {name: `${group.schemaName}.${field.schemaName}`, path: [group.name, field.name]}
  }
  return undefined
}

export function valueAt(data: Answer | null | undefined, path: readonly string[]): unknown {
  return path.reduce<unknown>((value, name) => (isRecord(value) ? value[name] : undefined), data)
}

export function answerWith(path: readonly string[], value: unknown): Answer {
  return path.reduceRight<unknown>((inner, name) => ({[name]: inner}), value) as Answer
}
