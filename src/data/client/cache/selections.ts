import type {FieldNode, FragmentDefinitionNode, SelectionSetNode} from '@0no-co/graphql.web'
import {argumentsText, makeFieldKey, type Variables} from './keys'
import {isIncluded} from './switches'

export type PossibleTypes = Readonly<Record<string, readonly string[]>>

/** A field of a document, with everything worked out that does not hang on the variables. */
export class Field {
  /** Its name in the answer. */
  readonly name: string
  readonly schemaName: string
  readonly hasArguments: boolean
  private readonly keys = new WeakMap<Variables, FieldKey>()

  constructor(
    private readonly node: FieldNode,
    readonly selection: Selection | null,
  ) {
    this.name = node.alias?.value ?? node.name.value
    this.schemaName = node.name.value
    this.hasArguments = !!node.arguments?.length
  }

  /** Its name with its arguments, under which its owner stores it. */
  keyWith(variables: Variables): string {
    return this.hasArguments ? this.keysWith(variables).key : this.name
  }

  argumentsWith(variables: Variables): string {
    return this.hasArguments ? this.keysWith(variables).args : ''
  }

  private keysWith(variables: Variables): FieldKey {
    let keys = this.keys.get(variables)
    if (!keys) {
      const args = argumentsText(this.node.arguments ?? [], variables)
      keys = {args, key: makeFieldKey(this.name, args)}
      this.keys.set(variables, keys)
    }
    return keys
  }
}

type FieldKey = {
  readonly args: string
  readonly key: string
}

/** What is selected on objects of one type. */
export type Shape = {
  readonly typename: unknown
  readonly fields: readonly Field[]
  /** Those of the fields below which entities or arguments may lie. */
  readonly branches: readonly Field[]
  readonly hasArguments: boolean
  readonly hasId: boolean
}

const ANY_TYPE = Symbol()

type Scope = {
  readonly fragments: ReadonlyMap<string, FragmentDefinitionNode>
  readonly possibleTypes: PossibleTypes
  readonly variables: Variables
}

/** The selection sets that meet on one object, flattened once for each type that comes by. */
export class Selection {
  private readonly shapes = new Map<unknown, Shape>()
  private last?: Shape
  /** Its objects are stored as they come. */
  readonly isPlain: boolean

  constructor(
    private readonly sets: readonly SelectionSetNode[],
    private readonly scope: Scope,
  ) {
    this.isPlain = sets.flatMap(set => this.fieldsOf(set, ANY_TYPE)).every(isPlain)
  }

  of(typename: unknown): Shape {
    if (this.last?.typename === typename && this.last) return this.last
    let shape = this.shapes.get(typename)
    if (!shape) {
      shape = this.flatten(typename)
      this.shapes.set(typename, shape)
    }
    this.last = shape
    return shape
  }

  private flatten(typename: unknown): Shape {
    const nodes = new Map<string, FieldNode[]>()
    for (const node of this.sets.flatMap(set => this.fieldsOf(set, typename))) {
      const name = node.alias?.value ?? node.name.value
      nodes.set(name, [...(nodes.get(name) ?? []), node])
    }
    const fields = [...nodes.values()].map(same => {
      const sets = same.flatMap(node => node.selectionSet ?? [])
      return new Field(same[0]!, sets.length ? new Selection(sets, this.scope) : null)
    })
    return {
      typename,
      fields,
      branches: fields.filter(({selection}) => selection && !selection.isPlain),
      hasArguments: fields.some(field => field.hasArguments),
      hasId: fields.some(({name}) => name === 'id' || name === '_id'),
    }
  }

  private fieldsOf(set: SelectionSetNode, typename: unknown): FieldNode[] {
    return set.selections.flatMap(node => {
      if (!isIncluded(node, this.scope.variables)) return []
      if (isField(node)) return node
      const fragment = 'name' in node ? this.scope.fragments.get(node.name.value) : node
      const condition = fragment?.typeCondition?.name.value
      return fragment && this.applies(condition, typename)
        ? this.fieldsOf(fragment.selectionSet, typename)
        : []
    })
  }

  private applies(condition: string | undefined, typename: unknown): boolean {
    if (condition === undefined || typename === ANY_TYPE) return true
    if (typeof typename !== 'string') return false
    return typename === condition || !!this.scope.possibleTypes[condition]?.includes(typename)
  }
}

function isPlain({name, alias, arguments: args, selectionSet}: FieldNode): boolean {
  const isId = ['id', '_id'].includes(alias?.value ?? name.value)
  return !isId && !args?.length && !selectionSet
}

function isField(node: SelectionSetNode['selections'][number]): node is FieldNode {
  return node.kind === 'Field'
}
