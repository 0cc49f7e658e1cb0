import {Kind, type ArgumentNode, type ValueNode} from '@0no-co/graphql.web'

export type Variables = Readonly<Record<string, unknown>>

/** The arguments of a field as text, whatever their order; empty for a field without any. */
export function argumentsText(nodes: readonly ArgumentNode[], variables: Variables): string {
  if (nodes.length === 0) return ''
  const values = nodes.map(node => [node.name.value, valueOf(node.value, variables)] as const)
  return stableStringify(Object.fromEntries(values))
}

/** A field is stored under its name in the answer, with the arguments that it was asked with. */
export function makeFieldKey(name: string, args: string | object = ''): string {
  if (args === '') return name
  return `${name}(${typeof args === 'string' ? args : stableStringify(args)})`
}

export function splitFieldKey(key: string): {name: string; args: string} {
  const open = key.indexOf('(')
  return open < 0
    ? {name: key, args: ''}
    : {name: key.slice(0, open), args: key.slice(open + 1, -1)}
}

/** The id that makes an object of an answer an entity. */
export function idOf(data: Variables): string | undefined {
  const id = data.id ?? data._id
  if (typeof id === 'string') return id
  return typeof id === 'number' ? String(id) : undefined
}

export function splitEntityKey(key: string): {typename: string; id: string} {
  const colon = key.indexOf(':')
  return colon < 0
    ? {typename: key, id: ''}
    : {typename: key.slice(0, colon), id: key.slice(colon + 1)}
}

/**
 * JSON with sorted names. As on the wire, a member without a value is no member, so that a first page
 * is found whether or not its request spelled out the missing cursor.
 */
function stableStringify(value: unknown): string {
  if (typeof value !== 'object' || value === null) return JSON.stringify(value) ?? 'null'
  if (Array.isArray(value)) return `[${value.map(stableStringify).join()}]`
  let members = ''
  for (const name of Object.keys(value).sort()) {
    const member = (value as Variables)[name]
    if (member === undefined) continue
    members += `${members && ','}${JSON.stringify(name)}:${stableStringify(member)}`
  }
  return `{${members}}`
}

export function valueOf(node: ValueNode, variables: Variables): unknown {
  if ('name' in node) return variables[node.name.value]
  if ('values' in node) return node.values.map(item => valueOf(item, variables))
  if ('fields' in node) {
    const members = node.fields.map(field => [field.name.value, valueOf(field.value, variables)])
    return Object.fromEntries(members)
  }
  if (!('value' in node)) return null
  return node.kind === Kind.INT || node.kind === Kind.FLOAT ? Number(node.value) : node.value
}
