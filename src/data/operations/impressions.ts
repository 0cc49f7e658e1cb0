import {operation} from './document'
import type {Success} from './schema'

export type ImpressionInput = {
  targetType: 'ELEMENT'
  targetId: string
  userInteractionSource: string
  slateId?: string | null
  contextId?: string | null
  position?: number | null
  viewable?: true
}

export const RecordImpressionsDocument = operation<
  {impressions: {recordBatch: Success}},
  {input: {impressions: ImpressionInput[]}}
>`
  mutation RecordImpressions($input: RecordImpressionsInput!) {
    impressions { recordBatch(input: $input) { success } }
  }
`

export type ElementViewInput = {
  userId: string
  elementIds: string[]
  userInteractionSource: string
  slateId: string | null
  contextId: string | null
}

export const ViewElementDocument = operation<{element: {view: Success}}, {input: ElementViewInput}>`
  mutation ViewElement($input: ViewElementInput!) {
    __typename
    element { view(input: $input) { success __typename } __typename }
  }
`

export type ElementEventInput = {
  userId: string
  elementId: string
  eventType: 'ELEMENT_VIEWED' | 'ELEMENT_SHARED' | 'ELEMENT_DOWNLOADED' | 'ELEMENT_LINK_COPIED'
  viewTime?: number
  userInteractionSource?: string
  slateId?: string | null
  contextId?: string | null
}

export const RecordElementEventDocument = operation<
  {element: {recordElementEvent: Success}},
  {input: ElementEventInput}
>`
  mutation RecordElementEvent($input: RecordElementEventInput!) {
    __typename
    element { recordElementEvent(input: $input) { success __typename } __typename }
  }
`
