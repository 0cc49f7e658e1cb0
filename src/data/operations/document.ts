import {parse, print, type DefinitionNode, type DocumentNode} from '@0no-co/graphql.web'
import type {TypedDocumentNode} from '@urql/core'

/** One query or mutation with the types of its answer and its variables. */
export interface TypedDocument<Result, Variables> {
  /** What goes on the wire, letter for letter: the persisted hashes are taken over it. */
  readonly text: string
  /** The parsed form: made at first use, the same object ever after. */
  readonly node: TypedDocumentNode<Result, Variables>
}

export type ResultOf<Document> =
  Document extends TypedDocument<infer Result, never> ? Result : never
export type VariablesOf<Document> =
  Document extends TypedDocument<unknown, infer Variables> ? Variables : never

export interface Fragment {
  readonly definition: Definition
  readonly spreads: readonly Fragment[]
}

/** A fragment, with those it spreads itself in the order in which they are to follow it. */
export function fragment(source: string, ...spreads: Fragment[]): Fragment {
  return {definition: new Definition(source), spreads}
}

/** The layout of `source` is free; the fragments follow the operation in the order given. */
export function operation<Result, Variables = Record<string, never>>(
  source: string,
  ...spreads: Fragment[]
): TypedDocument<Result, Variables> {
  return new Operation<Result, Variables>(new Definition(source), spreads)
}

/** Parsed and printed once, however many documents share it. */
class Definition {
  private parsed?: DefinitionNode
  private printed?: string

  constructor(private readonly source: string) {}

  get node(): DefinitionNode {
    return (this.parsed ??= parse(this.source, {noLocation: true}).definitions[0]!)
  }

  get text(): string {
    return (this.printed ??= print(this.node))
  }
}

class Operation<Result, Variables> implements TypedDocument<Result, Variables> {
  private parsed?: TypedDocumentNode<Result, Variables>

  constructor(
    private readonly head: Definition,
    private readonly spreads: readonly Fragment[],
  ) {}

  get text(): string {
    return this.node.loc!.source.body
  }

  get node(): TypedDocumentNode<Result, Variables> {
    return (this.parsed ??= this.assemble())
  }

  private assemble(): DocumentNode {
    const definitions = new Set([this.head])
    const append = ({definition, spreads}: Fragment) => {
      if (definitions.has(definition)) return
      definitions.add(definition)
      spreads.forEach(append)
    }
    this.spreads.forEach(append)

    const parts = [...definitions]
    const body = parts.map(part => part.text).join('\n\n')
    // The client core sends the text named here as it stands instead of printing its own.
    const source = {body, name: 'gql', locationOffset: {line: 1, column: 1}}
    return {
      kind: 'Document' as DocumentNode['kind'],
      definitions: parts.map(part => part.node),
      loc: {start: 0, end: body.length, source},
    }
  }
}
