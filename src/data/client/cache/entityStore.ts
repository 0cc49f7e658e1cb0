import type {Operation} from '@urql/core'
import {Documents} from './documents'
import type {Variables} from './keys'
import {AnswerReader, type Earlier} from './readAnswer'
import type {Entity} from './entity'
import {Records} from './records'
import type {PossibleTypes, Selection} from './selections'
import {AnswerWriter, type Answer} from './writeAnswer'

const NONE: Variables = {}

/** What the service has told, each thing once. */
export class EntityStore {
  readonly records = new Records()
  private readonly documents: Documents

  constructor(possibleTypes: PossibleTypes = {}) {
    this.documents = new Documents(possibleTypes)
  }

  selectionOf({query, variables}: Operation): Selection | undefined {
    return this.documents.selectionOf(query, variables ?? NONE)
  }

  /** The answer is missing when any part of it was never told. */
  read(query: Operation, earlier: Earlier): {answer?: Answer; entities: readonly Entity[]} {
    const reader = new AnswerReader(this.records, query.variables ?? NONE, earlier)
    const selection = this.selectionOf(query)
    return {answer: selection && reader.query(selection), entities: reader.entities}
  }

  /** Returns the entities that the answer speaks of. */
  write(operation: Operation, data: Answer): readonly Entity[] {
    const writer = new AnswerWriter(this.records, operation.variables ?? NONE)
    const selection = this.selectionOf(operation)
    if (selection && operation.kind === 'query') writer.query(selection, data)
    else if (selection) writer.event(selection, data)
    return writer.entities
  }
}
