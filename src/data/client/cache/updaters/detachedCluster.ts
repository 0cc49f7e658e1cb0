import type {UpdaterCache} from '../config'
import {asId, asLink, asNumber, asRecord, inputOf} from './input'

/**
 * Takes a cluster out of the one that it lay within. It goes on naming that one until it is asked for
 * again: an older answer may still list it there.
 */
export function removeFromParentCluster(cache: UpdaterCache, variables: unknown) {
  const cluster = `Cluster:${asId(inputOf(variables).clusterId)}`
  const parent = asLink(cache.readFieldByKey(cluster, 'parentCluster'))
  const list = asRecord(parent && cache.readFieldByKey(parent, 'subClusters'))
  if (!parent || !Array.isArray(list.items)) return
  const items = list.items.filter(item => asLink(item) !== cluster)
  const count = asNumber(asRecord(list.meta).count)
  const meta = count !== undefined && {
    meta: {...asRecord(list.meta), count: cache.count(`${parent}.subClusters`, count, -1)},
  }
  cache.writeEntityByKey(parent, {subClusters: {...list, items, ...meta}})
}
