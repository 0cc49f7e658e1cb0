import type {TypedDocument} from '@/data/operations/document'
import {ElementDetailsByIdDocument, ElementSavedStateDocument} from '@/data/operations/elements'
import {requireFound} from './api/outcome'
import {mapElementDetails} from './mappers/elementDetails'
import type {ElementDetails} from './records/elements'

type Query = <Result, Variables extends Record<string, unknown>>(
  document: TypedDocument<Result, Variables>,
  variables: Variables,
) => Promise<Result>

/** The query function decides the road: every data source brings its own. */
export async function fetchElementDetails(
  query: Query,
  elementId: string,
  viewerId: string,
): Promise<ElementDetails> {
  const [{elementView}, {areSavedToLibrary}] = await Promise.all([
    query(ElementDetailsByIdDocument, {id: elementId, viewerId}),
    query(ElementSavedStateDocument, {elementId, userId: viewerId}),
  ])
  return mapElementDetails({elementView: requireFound(elementView, 'element')}, {areSavedToLibrary})
}
