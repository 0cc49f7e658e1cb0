import {useCallback} from 'react'
import {gql} from '@/data/client/requests'
import {
  MyCreatorStatsDocument,
  MyTopClustersDocument,
  MyTopElementsDocument,
} from '@/data/operations/creatorStats'
import {toElementTile} from '@/data/repositories/mappers/elementTiles'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import {requireUserId} from '@/data/repositories/session/sessionStore'
import {useAnswer} from '@/platform/connection/useAnswer'
import {useLastPresent} from '@/platform/useLastPresent'
import {type ClusterTopMetric, inCapitals, type TopMetric} from './metrics'

const RANKING = {pageSize: 20}

/** How the user's own content does, day by day. */
export function useCreatorStats(days: number) {
  const {answer, ...request} = useNumbers(
    useCallback(async () => {
      // Minutes to the east; the platform counts to the west.
      const utcOffsetMinutes = -new Date().getTimezoneOffset()
      const {myCreatorStats} = await gql(MyCreatorStatsDocument, {days, utcOffsetMinutes})
      return myCreatorStats
    }, [days]),
  )
  return {stats: answer, ...request}
}

export function useTopElements(metric: TopMetric) {
  const {answer, ...request} = useNumbers(
    useCallback(async () => {
      const variables = {sort: inCapitals(metric), meta: RANKING, viewerId: requireUserId()}
      const {myTopElements} = await gql(MyTopElementsDocument, variables)
      return mapReadable(myTopElements.items, ({element, ...counts}) => ({
        element: toElementTile(element),
        ...counts,
      }))
    }, [metric]),
  )
  return {items: answer, ...request}
}

export function useTopClusters(metric: ClusterTopMetric) {
  const {answer, ...request} = useNumbers(
    useCallback(async () => {
      const variables = {sort: inCapitals(metric), meta: RANKING}
      return (await gql(MyTopClustersDocument, variables)).myTopClusters.items
    }, [metric]),
  )
  return {items: answer, ...request}
}

/** Those of before stay until there are others. */
function useNumbers<Numbers extends object>(ask: () => Promise<Numbers>) {
  const {answer, hasFailed: error, retry: reload} = useAnswer(ask)
  return {answer: useLastPresent(answer), error, loading: !answer && !error, reload}
}
