import type {EntityLink, UpdaterCache} from '../config'
import {asId, asNumber, asRecord, asText, inputOf} from './input'

/**
 * Takes a cluster out of the one that it lay within. It goes on naming that one until it is asked for
 * again: an older answer may still list it there.
 */
export function removeFromParentCluster(cache: UpdaterCache, variables: unknown) {
  const cluster = `Cluster:${asId(inputOf(variables).clusterId)}`
  const parent = asText(asRecord(cache.readFieldByKey(cluster, 'parentCluster')).__ref)
  const list = asRecord(parent && cache.readFieldByKey(parent, 'subClusters'))
  if (!parent || !Array.isArray(list.items)) return
  const items = list.items.filter(item => (item as EntityLink | null)?.__ref !== cluster)
  const count = asNumber(asRecord(list.meta).count)
  const meta = count !== undefined && {
    meta: {...asRecord(list.meta), count: cache.count(`${parent}.subClusters`, count, -1)},
  }
  cache.writeEntityByKey(parent, {subClusters: {...list, items, ...meta}})
}
