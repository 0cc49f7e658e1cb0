import type {
  DefinitionNode,
  DocumentNode,
  FragmentDefinitionNode,
  OperationDefinitionNode,
} from '@0no-co/graphql.web'
import type {Variables} from './keys'
import {Selection, type PossibleTypes} from './selections'
import {switchingVariables} from './switches'

/** Hands out what operations select, compiled once for each document. */
export class Documents {
  private readonly compiled = new WeakMap<DocumentNode, CompiledDocument>()
  private readonly possibleTypes: PossibleTypes

  constructor(possibleTypes: PossibleTypes) {
    this.possibleTypes = possibleTypes
  }

  selectionOf(document: DocumentNode, variables: Variables): Selection | undefined {
    let compiled = this.compiled.get(document)
    if (!compiled) {
      compiled = new CompiledDocument(document, this.possibleTypes)
      this.compiled.set(document, compiled)
    }
    return compiled.selectionWith(variables)
  }
}

class CompiledDocument {
  private readonly operation?: OperationDefinitionNode
  private readonly fragments: ReadonlyMap<string, FragmentDefinitionNode>
  private readonly possibleTypes: PossibleTypes
  private readonly switches: readonly string[]
  /** One for each position of the switches. */
  private readonly selections = new Map<string, Selection>()

  constructor({definitions}: DocumentNode, possibleTypes: PossibleTypes) {
    const fragments: FragmentDefinitionNode[] = definitions.filter(isFragment)
    this.operation = definitions.find(isOperation)
    this.fragments = new Map(fragments.map(fragment => [fragment.name.value, fragment]))
    this.possibleTypes = possibleTypes
    this.switches = [this.operation, ...fragments].flatMap(definition =>
      definition ? switchingVariables(definition.selectionSet) : [],
    )
  }

  selectionWith(variables: Variables): Selection | undefined {
    if (!this.operation) return undefined
    const position = this.switches.length ? this.positionWith(variables) : ''
    let selection = this.selections.get(position)
    if (!selection) {
      const {fragments, possibleTypes} = this
      const scope = {fragments, possibleTypes, variables}
      this.selections.set(
        position,
        (selection = new Selection([this.operation.selectionSet], scope)),
      )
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
