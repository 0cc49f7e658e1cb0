import {mutateOnce, queryOnce} from '@/data/client/requests'
import {
  DetachClusterFromParentDocument,
  EditClusterDocument,
  ReorderClusterElementDocument,
} from '@/data/operations/clusterEdits'
import {ClusterDetailsDocument} from '@/data/operations/clusters'
import {SimilarElementsDocument} from '@/data/operations/elements'
import {ApiClusterRepository} from '@/data/repositories/api/ApiClusterRepository'
import {ELEMENT_LIST_PAGE_SIZE} from '@/data/repositories/listSizes'
import {mapClusterDetails} from '@/data/repositories/mappers/clusters'
import {mapElementTile} from '@/data/repositories/mappers/elements'
import {META, toPage} from '@/data/repositories/mappers/pages'
import {editConnections} from '@/data/repositories/profileElements'
import type {ReorderMove} from '@/data/repositories/records/clusters'
import {requireUserId} from '@/data/repositories/session/sessionStore'
import {mockClusterDetails, mockClusterSearch, mockSubclusters} from '../clusters/clusterDetails'
import {reorderClusterElements} from '../clusters/clusterElements'
import {isMyCluster, ownClusterMeta} from '../clusters/ownClusters'
import {after, wait} from '../wait'
import {asAnswered} from './asAnswered'

const LATENCY_MS = 450

export class MockClusterRepository extends ApiClusterRepository {
  override async getCluster(id: string) {
    const userId = requireUserId()
    const {cluster} = await queryOnce(ClusterDetailsDocument, {id, userId})
    if (!cluster) throw new Error('mock: no such collection')
    return mapClusterDetails(cluster, userId, mockClusterDetails(id).isPinned)
  }

  override async getSimilarElements(clusterId: string) {
    const {similarElementsV2} = await queryOnce(SimilarElementsDocument, {
      elementIds: [`${clusterId}-similar`],
      meta: META(ELEMENT_LIST_PAGE_SIZE),
      viewerId: requireUserId(),
    })
    return toPage(similarElementsV2, mapElementTile).items
  }

  override async reorderElements(clusterId: string, newOrder: string[], move: ReorderMove) {
    const {elementId, insertAfterElementId} = move
    const input = {clusterId, elementId, insertAfterElementId}
    await mutateOnce(ReorderClusterElementDocument, {input})
    reorderClusterElements(clusterId, newOrder)
  }

  override async removeElements(clusterId: string, elementIds: string[]) {
    if (!isMyCluster(clusterId)) await refuse('no permission to edit this collection')
    await connect(elementIds, [], [clusterId])
  }

  override async connectElements(clusterId: string, elementIds: string[]) {
    await connect(elementIds, [clusterId], [])
  }

  override async getSubclusters(clusterId: string) {
    await wait(LATENCY_MS)
    return mockSubclusters(clusterId)
  }

  override async setCover(id: string, coverImageUrl: string) {
    await mutateOnce(EditClusterDocument, {input: {id, coverImageUrl}})
  }

  override async searchElements(clusterId: string, searchTerm: string) {
    const items = mockClusterSearch(clusterId, searchTerm).map(asAnswered)
    return after(LATENCY_MS, {items, nextCursor: null})
  }

  override async detachFromParent(clusterId: string) {
    if (ownClusterMeta(clusterId)?.parentId === undefined) await refuse('not a sub collection')
    const input = {clusterId, userId: requireUserId()}
    await mutateOnce(DetachClusterFromParentDocument, {input})
  }
}

async function connect(
  elementIds: string[],
  clusterIdsToConnect: string[],
  clusterIdsToDisconnect: string[],
) {
  await editConnections({
    userId: requireUserId(),
    elementIds,
    clusterIdsToConnect,
    clusterIdsToDisconnect,
    userInteractionSource: 'UNSPECIFIED',
  })
}

async function refuse(reason: string): Promise<never> {
  await wait(LATENCY_MS)
  throw new Error(`mock: ${reason}`)
}
