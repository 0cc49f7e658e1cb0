import type {SearchHistoryEntry} from '@/data/operations/searchHistory'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'

/** What was searched for, or a collection or person that was found and visited. */
export type HistoryItem = {id: string; label: string; subtitle?: string} & (
  | {type: 'search'; searchTerm: string}
  | {type: 'cluster'; clusterId: string}
  | {type: 'user'; userId: string}
)

/** Without collections and people that have gone. */
export function toHistoryItems(entries: readonly SearchHistoryEntry[] | undefined): HistoryItem[] {
  return mapReadable(entries, ({searchTerm, clusterId, cluster, userId, user}) => {
    if (searchTerm) {
      return {type: 'search', id: `search-${searchTerm}`, label: searchTerm, searchTerm}
    }
    if (clusterId && cluster) {
      const subtitle = `@${cluster.owner.username}`
      return {type: 'cluster', id: clusterId, label: cluster.name, subtitle, clusterId}
    }
    if (userId && user) {
      const {name, username} = user
      return {type: 'user', id: userId, label: name || username, subtitle: `@${username}`, userId}
    }
    return null
  })
}
