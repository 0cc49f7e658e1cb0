import type {InteractionAttribution} from '../interactionSource'
import type {
  ClusterChanges,
  ClusterDetailsInfo,
  ClusterSummary,
  NewCluster,
  ReorderMove,
} from '../records/clusters'
import type {ElementTileItem} from '../records/elements'
import type {CursorPage} from '../records/pages'

export type ClusterRepository = {
  getCluster(clusterId: string): Promise<ClusterDetailsInfo>
  setFollowing(clusterId: string, follow: boolean): Promise<void>
  getElements(
    clusterId: string,
    cursor: string | null,
    pageSize?: number,
  ): Promise<CursorPage<ElementTileItem>>
  getSimilarElements(clusterId: string): Promise<ElementTileItem[]>
  reorderElements(clusterId: string, newOrder: string[], move: ReorderMove): Promise<void>
  removeElements(clusterId: string, elementIds: string[]): Promise<void>
  moveElements(fromClusterId: string, toClusterId: string, elementIds: string[]): Promise<void>
  connectElements(
    clusterId: string,
    elementIds: string[],
    attribution?: InteractionAttribution,
  ): Promise<void>
  updateCluster(clusterId: string, changes: ClusterChanges): Promise<void>
  setPinned(clusterId: string, pinned: boolean): Promise<void>
  deleteCluster(clusterId: string): Promise<void>
  /** Gives the id of the new cluster. */
  createCluster(cluster: NewCluster): Promise<string>
  getSubclusters(clusterId: string): Promise<ClusterSummary[]>
  /** Takes a web address or a local file. */
  setCover(clusterId: string, imageUri: string): Promise<void>
  /** The first page only. */
  searchElements(clusterId: string, searchTerm: string): Promise<CursorPage<ElementTileItem>>
  detachFromParent(clusterId: string): Promise<void>
}
