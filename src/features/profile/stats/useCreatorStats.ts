import {gql} from '@/data/client/requests'
import {
  MyCreatorStatsDocument,
  MyTopClustersDocument,
  MyTopElementsDocument,
} from '@/data/operations/creatorStats'
import {toElementTile} from '@/data/repositories/mappers/elementTiles'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {type ClusterTopMetric, inCapitals, type TopMetric} from './metrics'
import {useLatestAnswer} from './useLatestAnswer'

const RANKING = {pageSize: 20}

/** How the user's own content does, day by day. */
export function useCreatorStats(days: number) {
  const {answer, ...request} = useLatestAnswer(days, async () => {
    // Minutes to the east; the platform counts to the west.
    const utcOffsetMinutes = -new Date().getTimezoneOffset()
    const {myCreatorStats} = await gql(MyCreatorStatsDocument, {days, utcOffsetMinutes})
    return myCreatorStats
  })
  return {stats: answer, ...request}
}

export function useTopElements(metric: TopMetric) {
  const viewerId = useCurrentUser()?.id
  const {answer, ...request} = useLatestAnswer(viewerId ? metric : null, async () => {
    const variables = {sort: inCapitals(metric), meta: RANKING, viewerId: viewerId ?? ''}
    const {myTopElements} = await gql(MyTopElementsDocument, variables)
    return mapReadable(myTopElements.items, ({element, ...counts}) => ({
      element: toElementTile(element),
      ...counts,
    }))
  })
  return {items: answer, ...request}
}

export function useTopClusters(metric: ClusterTopMetric) {
  const {answer, ...request} = useLatestAnswer(metric, async () => {
    const variables = {sort: inCapitals(metric), meta: RANKING}
    return (await gql(MyTopClustersDocument, variables)).myTopClusters.items
  })
  return {items: answer, ...request}
}
