import {clusterCounters, elementCounters, mockCreatorStats} from '../creator/creatorStats'
import {addToHistory, elementHistory, type HistoryKind} from '../creator/elementHistory'
import {idsOf, pageOf, recordOf, textOf, type Variables} from '../paging'
import {feedElementTileShape, successShape} from './elementShapes'
import {imageUrlOf} from './imageUrlOf'
import {answeredAfter} from './resolvers'

const PAGE_SIZE = 40

export const creatorResolvers = answeredAfter(450, {
  MyCreatorStats: ({days, utcOffsetMinutes}) => ({
    myCreatorStats: mockCreatorStats(Number(days ?? 7), Number(utcOffsetMinutes ?? 0)),
  }),
  MyTopElements: variables => {
    const ranked = rankedBy(elementCounters(), variables.sort)
    const {items, meta} = pageOf(ranked, variables, PAGE_SIZE)
    const rows = items.map(({element, ...counters}) => ({
      element: feedElementTileShape(element),
      ...counters,
    }))
    return {myTopElements: {items: rows, meta}}
  },
  MyTopClusters: variables => {
    const ranked = rankedBy(clusterCounters(), variables.sort)
    const {items, meta} = pageOf(ranked, variables, PAGE_SIZE)
    const rows = items.map(({cluster: {id, name, cover}, ...counters}) => ({
      cluster: {id, name, coverImageUrl: imageUrlOf(cover)},
      ...counters,
    }))
    return {myTopClusters: {items: rows, meta}}
  },
  MyViewHistory: variables => ({myViewHistory: historyList('views', variables)}),
  MyDownloadHistory: variables => ({myDownloadHistory: historyList('downloads', variables)}),

  ViewElement: ({input}) => {
    for (const id of idsOf(recordOf(input).elementIds)) addToHistory('views', id)
    return {element: successShape('ElementMutationGroup', 'view')}
  },
  RecordElementEvent: ({input}) => {
    const {eventType, elementId} = recordOf(input)
    if (eventType === 'ELEMENT_DOWNLOADED') addToHistory('downloads', textOf(elementId))
    return {element: successShape('ElementMutationGroup', 'recordElementEvent')}
  },
  RecordImpressions: () => ({
    impressions: successShape('ImpressionMutationGroup', 'recordBatch'),
  }),
})

/** The metric comes in capitals: "VIEWS" ranks by `views`. */
function rankedBy<Row extends object>(rows: Row[], sort: unknown): Row[] {
  const metric = textOf(sort).toLowerCase()
  const countOf = (row: Row) => Number(recordOf(row)[metric] ?? 0)
  return [...rows].sort((a, b) => countOf(b) - countOf(a))
}

function historyList(kind: HistoryKind, variables: Variables) {
  const {items, meta} = pageOf(elementHistory(kind), variables, PAGE_SIZE)
  return {__typename: 'ElementTileList', items: items.map(feedElementTileShape), meta}
}
