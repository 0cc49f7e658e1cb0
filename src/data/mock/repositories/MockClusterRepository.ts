import {mutateOnce, queryOnce} from '@/data/client/requests'
import {
  CreateClusterDocument,
  DeleteClustersDocument,
  DetachClusterFromParentDocument,
  EditClusterDocument,
  FollowClusterDocument,
  PinClusterToProfileDocument,
  ReorderClusterElementDocument,
  UnfollowClusterDocument,
  UnpinClusterFromProfileDocument,
} from '@/data/operations/clusterEdits'
import {ClusterDetailsDocument, GetClusterElementsUserDocument} from '@/data/operations/clusters'
import {SimilarElementsDocument} from '@/data/operations/elements'
import type {ClusterRepository} from '@/data/repositories/contracts/ClusterRepository'
import {ELEMENT_LIST_PAGE_SIZE} from '@/data/repositories/listSizes'
import {mapClusterDetails} from '@/data/repositories/mappers/clusters'
import {mapElementTile} from '@/data/repositories/mappers/elements'
import {META, toPage} from '@/data/repositories/mappers/pages'
import {editConnections} from '@/data/repositories/profileElements'
import type {ClusterChanges, NewCluster, ReorderMove} from '@/data/repositories/records/clusters'
import {requireUserId} from '@/data/repositories/session/sessionStore'
import {mockClusterDetails, mockClusterSearch, mockSubclusters} from '../clusters/clusterDetails'
import {reorderClusterElements} from '../clusters/clusterElements'
import {isMyCluster, ownClusterMeta} from '../clusters/ownClusters'
import {after, wait} from '../wait'

const LATENCY_MS = 450

export class MockClusterRepository implements ClusterRepository {
  async getCluster(id: string) {
    const userId = requireUserId()
    const {cluster} = await queryOnce(ClusterDetailsDocument, {id, userId})
    if (!cluster) throw new Error('mock: no such collection')
    return mapClusterDetails(cluster, userId, mockClusterDetails(id).isPinned)
  }

  async setFollowing(clusterId: string, follow: boolean) {
    const input = {clusterId, userId: requireUserId()}
    await mutateOnce(follow ? FollowClusterDocument : UnfollowClusterDocument, {input})
  }

  async getElements(clusterId: string, cursor: string | null, pageSize = ELEMENT_LIST_PAGE_SIZE) {
    const variables = {clusterId, viewerId: requireUserId(), meta: META(pageSize, cursor)}
    const {elements} = await queryOnce(GetClusterElementsUserDocument, variables)
    return toPage(elements, ({element}) => mapElementTile(element))
  }

  async getSimilarElements(clusterId: string) {
    const {similarElementsV2} = await queryOnce(SimilarElementsDocument, {
      elementIds: [`${clusterId}-similar`],
      meta: META(ELEMENT_LIST_PAGE_SIZE),
      viewerId: requireUserId(),
    })
    return toPage(similarElementsV2, mapElementTile).items
  }

  async reorderElements(clusterId: string, newOrder: string[], move: ReorderMove) {
    const {elementId, insertAfterElementId} = move
    const input = {clusterId, elementId, insertAfterElementId}
    await mutateOnce(ReorderClusterElementDocument, {input})
    reorderClusterElements(clusterId, newOrder)
  }

  async removeElements(clusterId: string, elementIds: string[]) {
    if (!isMyCluster(clusterId)) await refuse('no permission to edit this collection')
    await connect(elementIds, [], [clusterId])
  }

  async moveElements(fromClusterId: string, toClusterId: string, elementIds: string[]) {
    await connect(elementIds, [toClusterId], [fromClusterId])
  }

  async connectElements(clusterId: string, elementIds: string[]) {
    await connect(elementIds, [clusterId], [])
  }

  async updateCluster(id: string, changes: ClusterChanges) {
    await mutateOnce(EditClusterDocument, {input: {id, ...changes}})
  }

  async setPinned(clusterId: string, pinned: boolean) {
    const input = {clusterId, userId: requireUserId()}
    await mutateOnce(pinned ? PinClusterToProfileDocument : UnpinClusterFromProfileDocument, {
      input,
    })
  }

  async deleteCluster(id: string) {
    const input = {clusterIds: [id], userId: requireUserId()}
    await mutateOnce(DeleteClustersDocument, {input})
  }

  async createCluster({name, isPrivate, parentClusterId = null}: NewCluster) {
    const input = {name, isPrivate, userId: requireUserId(), parentClusterId}
    return (await mutateOnce(CreateClusterDocument, {input})).cluster.create.id
  }

  async getSubclusters(clusterId: string) {
    await wait(LATENCY_MS)
    return mockSubclusters(clusterId)
  }

  async setCover(id: string, coverImageUrl: string) {
    await mutateOnce(EditClusterDocument, {input: {id, coverImageUrl}})
  }

  async searchElements(clusterId: string, searchTerm: string) {
    const items = mockClusterSearch(clusterId, searchTerm)
    return after(LATENCY_MS, {items, nextCursor: null})
  }

  async detachFromParent(clusterId: string) {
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
