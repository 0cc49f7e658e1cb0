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
import {type ClusterTopMetric, inCapitals, type TopMetric} from './metrics'

const RANKING = {pageSize: 20}

/** How the user's own content does, day by day. */
export function useCreatorStats(days: number) {
  const {latest, ...request} = useAnswer(
    useCallback(async () => {
      // Minutes to the east; the platform counts to the west.
      const utcOffsetMinutes = -new Date().getTimezoneOffset()
      const {myCreatorStats} = await gql(MyCreatorStatsDocument, {days, utcOffsetMinutes})
      return myCreatorStats
    }, [days]),
  )
  return {stats: latest, ...request}
}

export function useTopElements(metric: TopMetric) {
  const {latest, ...request} = useAnswer(
    useCallback(async () => {
      const variables = {sort: inCapitals(metric), meta: RANKING, viewerId: requireUserId()}
      const {myTopElements} = await gql(MyTopElementsDocument, variables)
      return mapReadable(myTopElements.items, ({element, ...counts}) => ({
        element: toElementTile(element),
        ...counts,
      }))
    }, [metric]),
  )
  return {items: latest, ...request}
}

export function useTopClusters(metric: ClusterTopMetric) {
  const {latest, ...request} = useAnswer(
    useCallback(async () => {
      const variables = {sort: inCapitals(metric), meta: RANKING}
      return (await gql(MyTopClustersDocument, variables)).myTopClusters.items
    }, [metric]),
  )
  return {items: latest, ...request}
}
