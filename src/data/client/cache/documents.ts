import type {
  DefinitionNode,
  DocumentNode,
  FragmentDefinitionNode,
  OperationDefinitionNode,
} from '@0no-co/graphql.web'
import type {Variables} from './keys'
import {Selection, type PossibleTypes} from './selections'
import {switchingVariables} from './switches'

const compiled = new WeakMap<DocumentNode, CompiledDocument>()

/** What an operation selects; each document is compiled at its first use. */
export function selectionOf(
  document: DocumentNode,
  variables: Variables,
  possibleTypes: PossibleTypes,
): Selection | undefined {
  let known = compiled.get(document)
  if (known?.possibleTypes !== possibleTypes) {
    known = new CompiledDocument(document, possibleTypes)
    compiled.set(document, known)
  }
  return known.selectionWith(variables)
}

class CompiledDocument {
  private readonly operation?: OperationDefinitionNode
  private readonly fragments: ReadonlyMap<string, FragmentDefinitionNode>
  private readonly switches: readonly string[]
  /** One for each position of the switches. */
  private readonly selections = new Map<string, Selection>()

  constructor(
    {definitions}: DocumentNode,
    readonly possibleTypes: PossibleTypes,
  ) {
    const fragments: FragmentDefinitionNode[] = definitions.filter(isFragment)
    this.operation = definitions.find(isOperation)
    this.fragments = new Map(fragments.map(fragment => [fragment.name.value, fragment]))
    this.switches = [this.operation, ...fragments].flatMap(definition =>
      definition ? switchingVariables(definition.selectionSet) : [],
    )
  }

  selectionWith(variables: Variables): Selection | undefined {
    if (!this.operation) return undefined
    const position = this.switches.length > 0 ? this.positionWith(variables) : ''
    let selection = this.selections.get(position)
    if (!selection) {
      const {fragments, possibleTypes} = this
      selection = new Selection([this.operation.selectionSet], {
        fragments,
        possibleTypes,
        variables,
      })
      this.selections.set(position, selection)
    }
    return selection
  }

  private positionWith(variables: Variables): string {
    return JSON.stringify(this.switches.map(name => variables[name] ?? null))
  }
}

function isOperation(node: DefinitionNode): node is OperationDefinitionNode {
  return 'operation' in node
}

function isFragment(node: DefinitionNode): node is FragmentDefinitionNode {
  return 'typeCondition' in node
}
