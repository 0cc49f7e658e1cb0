import {Kind, type DocumentNode} from '@0no-co/graphql.web'
import {isRecord} from '@/platform/isRecord'
import type {Variables} from './paging'

type PlainObject = Record<string, unknown>
export type PossibleTypes = Readonly<Record<string, readonly string[]>>

// The parser's own types tell its nodes apart only beside a package that we do without.
type Name = {readonly value: string}
type Value = {readonly kind: string; readonly value?: unknown; readonly name?: Name}
type Directive = {
  readonly name: Name
  readonly arguments?: readonly {readonly name: Name; readonly value: Value}[]
}
type Selections = {readonly selections: readonly Node[]}
type Node = {
  readonly kind: string
  readonly operation?: 'query' | 'mutation' | 'subscription'
  readonly name?: Name
  readonly alias?: Name
  readonly typeCondition?: {readonly name: Name}
  readonly directives?: readonly Directive[]
  readonly selectionSet?: Selections
}

type ProjectionContext = {
  variables: Variables
  fragments: Map<string | undefined, Node>
  possibleTypes: PossibleTypes
}

const ROOT_TYPENAMES = {query: 'Query', mutation: 'Mutation', subscription: 'Subscription'}

export function getOperationDefinition(document: DocumentNode): Node | null {
  return definitionsOf(document).find(({kind}) => kind === Kind.OPERATION_DEFINITION) ?? null
}

function definitionsOf({definitions}: DocumentNode): readonly Node[] {
  return definitions as readonly Node[]
}

/** Gives a plain value the exact form that the service would answer a document with. */
export function projectResult(
  document: DocumentNode,
  value: PlainObject,
  variables: Variables,
  possibleTypes: PossibleTypes,
): PlainObject {
  const operation = getOperationDefinition(document)
  if (!operation) throw new Error('[mock] Document 里没有操作定义')

  const fragments = new Map(
    definitionsOf(document)
      .filter(({kind}) => kind === Kind.FRAGMENT_DEFINITION)
      .map(node => [node.name?.value, node]),
  )
  const root = {__typename: ROOT_TYPENAMES[operation.operation ?? 'query'], ...value}
  return collect(operation.selectionSet, root, {variables, fragments, possibleTypes}, {})
}

function collect(
  selectionSet: Selections | undefined,
  source: PlainObject,
  context: ProjectionContext,
  target: PlainObject,
): PlainObject {
  for (const selection of selectionSet?.selections ?? []) {
    if (!shouldInclude(selection, context.variables)) continue

    const name = selection.name?.value ?? ''
    if (selection.kind === Kind.FIELD) {
      const key = selection.alias?.value ?? name
      const value =
        name === '__typename'
          ? (source.__typename ?? null)
          : projectValue(selection.selectionSet, source[name], context)
      target[key] = key in target ? mergeValues(target[key], value) : value
      continue
    }

    const isInline = selection.kind === Kind.INLINE_FRAGMENT
    const fragment = isInline ? selection : context.fragments.get(name)
    if (!fragment) throw new Error(`[mock] 片段 ${name} 不在 Document 里`)
    if (typeMatches(source.__typename, fragment.typeCondition?.name.value, context.possibleTypes)) {
      collect(fragment.selectionSet, source, context, target)
    }
  }
  return target
}

function projectValue(
  selectionSet: Selections | undefined,
  value: unknown,
  context: ProjectionContext,
): unknown {
  if (value === null || value === undefined) return null
  if (Array.isArray(value)) return value.map(item => projectValue(selectionSet, item, context))
  if (!selectionSet) return value
  if (!isRecord(value)) throw new Error('[mock] 对象字段给了标量值')
  return collect(selectionSet, value, context, {})
}

function typeMatches(typename: unknown, condition: string | undefined, types: PossibleTypes) {
  if (condition === undefined) return true
  if (typeof typename !== 'string') return false
  return typename === condition || (types[condition]?.includes(typename) ?? false)
}

/** One field can be selected twice, with different parts of the same value. */
function mergeValues(earlier: unknown, later: unknown): unknown {
  if (isRecord(earlier) && isRecord(later)) {
    const merged = {...earlier}
    for (const [key, value] of Object.entries(later)) {
      merged[key] = key in merged ? mergeValues(merged[key], value) : value
    }
    return merged
  }
  if (Array.isArray(earlier) && Array.isArray(later) && earlier.length === later.length) {
    return earlier.map((item, index) => mergeValues(item, later[index]))
  }
  return later
}

function shouldInclude({directives = []}: Node, variables: Variables): boolean {
  return directives.every(directive => {
    const name = directive.name.value
    if (name !== 'include' && name !== 'skip') return true
    const condition = directive.arguments?.find(argument => argument.name.value === 'if')
    return isTrue(condition?.value, variables) === (name === 'include')
  })
}

function isTrue(node: Value | undefined, variables: Variables): boolean {
  if (!node) return false
  if (node.kind === Kind.VARIABLE) return Boolean(variables[node.name?.value ?? ''])
  return node.kind === Kind.BOOLEAN && node.value === true
}
