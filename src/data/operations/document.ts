import {parse, print, type DefinitionNode, type DocumentNode} from '@0no-co/graphql.web'
import type {TypedDocumentNode} from '@urql/core'

/** One query or mutation with the types of its answer and its variables. */
export type TypedDocument<Result, Variables> = {
  /** What goes on the wire, letter for letter: the persisted hashes are taken over it. */
  readonly text: string
  /** The parsed form: made at first use, the same object ever after. */
  readonly node: TypedDocumentNode<Result, Variables>
}

export type ResultOf<Document> =
  Document extends TypedDocument<infer Result, never> ? Result : never
export type VariablesOf<Document> =
  Document extends TypedDocument<unknown, infer Variables> ? Variables : never

/** Laid out freely, with the fragments below it in the order in which they are to follow. */
export function operation<Result, Variables = Record<string, never>>(
  strings: TemplateStringsArray,
  ...parts: Part[]
): TypedDocument<Result, Variables> {
  return new Operation<Result, Variables>(new Definition(strings, parts))
}

export function fragment(strings: TemplateStringsArray, ...parts: Part[]): Fragment {
  return new Definition(strings, parts)
}

export type Fragment = Definition
type Part = string | Fragment

/** Parsed and printed once, however many documents share it. */
class Definition {
  private parsed?: DefinitionNode
  private printed?: string

  constructor(
    private readonly strings: readonly string[],
    private readonly parts: readonly Part[],
  ) {}

  get fragments(): Fragment[] {
    return this.parts.filter(part => typeof part !== 'string')
  }

  get node(): DefinitionNode {
    return (this.parsed ??= parse(this.source(), {noLocation: true}).definitions[0]!)
  }

  get text(): string {
    return (this.printed ??= print(this.node))
  }

  private source() {
    const inserted = this.parts.map(part => (typeof part === 'string' ? part : ''))
    return this.strings.map((string, index) => string + (inserted[index] ?? '')).join('')
  }
}

class Operation<Result, Variables> implements TypedDocument<Result, Variables> {
  private assembled?: TypedDocumentNode<Result, Variables>

  constructor(private readonly definition: Definition) {}

  get text() {
    return this.node.loc!.source.body
  }

  get node() {
    return (this.assembled ??= assemble(this.definition))
  }
}

function assemble(operation: Definition): DocumentNode {
  const definitions = new Set<Definition>()
  const append = (definition: Definition) => {
    if (definitions.has(definition)) return
    definitions.add(definition)
    definition.fragments.forEach(append)
  }
  append(operation)

  const parts = [...definitions]
  const body = parts.map(part => part.text).join('\n\n')
  // The client core sends this body as it stands; without it, it would print one of its own.
  const source = {body, name: 'gql', locationOffset: {line: 1, column: 1}}
  return {
    kind: 'Document' as DocumentNode['kind'],
    definitions: parts.map(part => part.node),
    loc: {start: 0, end: body.length, source},
  }
}
