import {gql, mutateOnce} from '@/data/client/requests'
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
import {MoveSubclustersDocument} from '@/data/operations/clusterLists'
import {
  ClusterDetailsDocument,
  GetClusterElementsUserDocument,
  SimilarElementsForClusterDocument,
} from '@/data/operations/clusters'
import type {VariablesOf} from '@/data/operations/document'
import {SearchClusterElementsDocument} from '@/data/operations/search'
import type {ClusterRepository} from '../contracts/ClusterRepository'
import {attributionInput, type InteractionAttribution} from '../interactionSource'
import {ELEMENT_LIST_PAGE_SIZE} from '../listSizes'
import {mapClusterDetails, mapClusterListItem} from '../mappers/clusters'
import {mapElementTile} from '../mappers/elements'
import {META, toPage} from '../mappers/pages'
import {mapFoundElements} from '../mappers/search'
import {editConnections} from '../profileElements'
import type {ClusterChanges, NewCluster, ReorderMove} from '../records/clusters'
import {requireUserId} from '../session/sessionStore'
import {uploadImage} from '../uploadImage'
import {ApiProfileRepository} from './ApiProfileRepository'
import {createOnce} from './createOnce'
import {requireFound, requireSuccess} from './outcome'

export class ApiClusterRepository implements ClusterRepository {
  async getCluster(clusterId: string) {
    const viewerId = requireUserId()
    const {cluster} = await gql(ClusterDetailsDocument, {id: clusterId, userId: viewerId})
    return mapClusterDetails(requireFound(cluster, 'cluster'), viewerId)
  }

  async setFollowing(clusterId: string, follow: boolean) {
    const input = {clusterId, userId: requireUserId()}
    if (follow) {
      const {cluster} = await mutateOnce(FollowClusterDocument, {input})
      requireSuccess(cluster?.follow, 'followCluster')
    } else {
      const {cluster} = await mutateOnce(UnfollowClusterDocument, {input})
      requireSuccess(cluster?.unfollow, 'unfollowCluster')
    }
  }

  async getElements(clusterId: string, cursor: string | null, pageSize = ELEMENT_LIST_PAGE_SIZE) {
    const variables = {clusterId, viewerId: requireUserId(), meta: META(pageSize, cursor)}
    const {elements} = await gql(GetClusterElementsUserDocument, variables)
    return toPage(elements, ({element}) => mapElementTile(element))
  }

  async getSimilarElements(clusterId: string) {
    const variables = {clusterId, viewerId: requireUserId()}
    const {clusterRecommendations} = await gql(SimilarElementsForClusterDocument, variables)
    return toPage(clusterRecommendations?.elementsV2, mapElementTile).items
  }

  async reorderElements(clusterId: string, _newOrder: string[], move: ReorderMove) {
    const {elementId, insertAfterElementId} = move
    const input = {clusterId, elementId, insertAfterElementId}
    const {cluster} = await mutateOnce(ReorderClusterElementDocument, {input})
    requireSuccess(cluster?.reorderElement, 'reorderElement')
  }

  async removeElements(clusterId: string, elementIds: string[]) {
    await editConnections({
      userId: requireUserId(),
      elementIds,
      clusterIdsToConnect: [],
      clusterIdsToDisconnect: [clusterId],
      userInteractionSource: 'UNSPECIFIED',
    })
  }

  async moveElements(fromClusterId: string, toClusterId: string, elementIds: string[]) {
    await editConnections({
      userId: requireUserId(),
      elementIds,
      clusterIdsToConnect: [toClusterId],
      clusterIdsToDisconnect: [fromClusterId],
      userInteractionSource: 'UNSPECIFIED',
    })
  }

  async connectElements(
    clusterId: string,
    elementIds: string[],
    attribution?: InteractionAttribution,
  ) {
    await editConnections({
      userId: requireUserId(),
      elementIds,
      clusterIdsToConnect: [clusterId],
      clusterIdsToDisconnect: [],
      ...attributionInput(attribution),
    })
  }

  async updateCluster(clusterId: string, changes: ClusterChanges) {
    await editCluster({id: clusterId, ...changes})
  }

  async setPinned(clusterId: string, pinned: boolean) {
    const input = {clusterId, userId: requireUserId()}
    if (pinned) {
      const {userProfile} = await mutateOnce(PinClusterToProfileDocument, {input})
      requireSuccess(userProfile?.pinCluster, 'pinCluster')
    } else {
      const {userProfile} = await mutateOnce(UnpinClusterFromProfileDocument, {input})
      requireSuccess(userProfile?.unpinCluster, 'unpinCluster')
    }
  }

  async deleteCluster(clusterId: string) {
    const input = {clusterIds: [clusterId], userId: requireUserId()}
    const {cluster} = await mutateOnce(DeleteClustersDocument, {input})
    requireSuccess(cluster?.delete, 'deleteClusters')
  }

  async createCluster({name, isPrivate, parentClusterId = null}: NewCluster) {
    const input = {name, isPrivate, userId: requireUserId(), parentClusterId}
    return createOnce(['cluster', input], {
      create: async () => (await mutateOnce(CreateClusterDocument, {input})).cluster.create.id,
      find: async () => {
        const clusters = await (parentClusterId
          ? this.getSubclusters(parentClusterId)
          : new ApiProfileRepository().getCollections())
        return clusters.find(other => other.name === name && other.elementCount === 0)?.id
      },
    })
  }

  async getSubclusters(clusterId: string) {
    const {cluster} = await gql(MoveSubclustersDocument, {clusterId})
    return toPage(cluster?.subClusters, mapClusterListItem).items
  }

  async setCover(clusterId: string, imageUri: string) {
    const isWebAddress = /^https?:/.test(imageUri)
    await editCluster(
      isWebAddress
        ? {id: clusterId, coverImageUrl: imageUri}
        : {id: clusterId, coverUploadId: await uploadImage(imageUri, 'COVER', 'cluster')},
    )
  }

  async searchElements(clusterId: string, searchTerm: string) {
    const variables = {
      clusterId,
      searchTerm,
      viewerId: requireUserId(),
      meta: META(ELEMENT_LIST_PAGE_SIZE),
    }
    const {searchElements} = await gql(SearchClusterElementsDocument, variables)
    return mapFoundElements(searchElements)
  }

  async detachFromParent(clusterId: string) {
    const input = {clusterId, userId: requireUserId()}
    const {cluster} = await mutateOnce(DetachClusterFromParentDocument, {input})
    requireSuccess(cluster?.detachFromParent, 'detachFromParent')
  }
}

async function editCluster(input: VariablesOf<typeof EditClusterDocument>['input']) {
  const {cluster} = await mutateOnce(EditClusterDocument, {input})
  // This change answers with the collection instead of a success flag.
  requireSuccess({success: cluster?.edit != null}, 'editCluster')
}
