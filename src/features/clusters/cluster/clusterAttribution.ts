import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'

/** What the service is told about whatever begins in a collection. */
export function clusterAttribution({id, canEdit}: Pick<ClusterDetailsInfo, 'id' | 'canEdit'>) {
  const {CollectionOwn, CollectionOther} = INTERACTION_SOURCE
  return {source: canEdit ? CollectionOwn : CollectionOther, contextId: id}
}
