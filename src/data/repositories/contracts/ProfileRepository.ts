import type {InteractionAttribution} from '../interactionSource'
import type {ClusterSummary, ReorderMove} from '../records/clusters'
import type {ElementTileItem} from '../records/elements'
import type {CursorPage} from '../records/pages'
import type {ProfileDetails, ProfileSearchFilters, UserConnection} from '../records/users'

/** A user id that is null or left out means the signed-in user. */
export type UserId = string | null

export type ProfileRepository = {
  getProfile(userId?: UserId): Promise<ProfileDetails>
  getElements(
    userId: UserId | undefined,
    cursor: string | null,
    pageSize?: number,
  ): Promise<CursorPage<ElementTileItem>>
  /** The first page only. */
  searchElements(
    userId: UserId | undefined,
    searchTerm: string,
    filters?: ProfileSearchFilters,
  ): Promise<CursorPage<ElementTileItem>>
  saveElementsToProfile(elementIds: string[], attribution?: InteractionAttribution): Promise<void>
  reorderElements(newOrder: string[], move: ReorderMove): Promise<void>
  removeElementsFromProfile(elementIds: string[]): Promise<void>
  searchCollections(userId: UserId | undefined, searchTerm: string): Promise<ClusterSummary[]>
  getCollections(userId?: UserId): Promise<ClusterSummary[]>
  setFollowing(userId: string, follow: boolean): Promise<void>
  getFollowers(userId?: UserId, searchTerm?: string): Promise<UserConnection[]>
  getFollowing(userId?: UserId, searchTerm?: string): Promise<UserConnection[]>
  updateAvatar(localUri: string): Promise<void>
  setBlocked(userId: string, blocked: boolean): Promise<void>
  getBlocked(): Promise<UserConnection[]>
  reportUser(userId: string): Promise<void>
}
