import type {Operation} from '@urql/core'
import type {Answer} from './answer'
import {selectionOf} from './documents'
import type {Entity} from './entity'
import type {Variables} from './keys'
import {AnswerReader, type Earlier} from './readAnswer'
import {Records} from './records'
import type {PossibleTypes, Selection} from './selections'
import {AnswerWriter} from './writeAnswer'

const NONE: Variables = {}

/** What an answer speaks of, and whether something is missing from it. */
export type Contents = {
  readonly entities: readonly Entity[]
  readonly isPartial: boolean
}

/** What the service has told, each thing once. */
export class EntityStore {
  readonly records = new Records()

  constructor(private readonly possibleTypes: PossibleTypes = {}) {}

  selectionOf({query, variables}: Operation): Selection | undefined {
    return selectionOf(query, variables ?? NONE, this.possibleTypes)
  }

  /** The answer is missing when a part of it was never told. */
  read(query: Operation, earlier: Earlier): Contents & {answer?: Answer} {
    const reader = new AnswerReader(this.records, query.variables ?? NONE, earlier)
    const selection = this.selectionOf(query)
    const answer = selection && reader.query(selection)
    return {answer, entities: reader.entities, isPartial: reader.isPartial}
  }

  write(operation: Operation, data: Answer): Contents {
    const writer = new AnswerWriter(this.records, operation.variables ?? NONE)
    const selection = this.selectionOf(operation)
    if (selection && operation.kind === 'query') writer.query(selection, data)
    else if (selection) writer.event(selection, data)
    return writer
  }
}
