import type {
  Community,
  CommunityBan,
  CommunityFields,
  CommunityMember,
  CommunityMembership,
} from '../records/communities'
import type {CursorPage} from '../records/pages'

export type CommunityRepository = {
  getCommunity(communityId: string): Promise<Community | null>
  listCommunities(search?: string | null): Promise<Community[]>
  listJoined(): Promise<Community[]>
  join(communityId: string): Promise<CommunityMembership>
  leave(communityId: string): Promise<CommunityMembership>
  create(fields: CommunityFields): Promise<Community>
  update(communityId: string, fields: CommunityFields): Promise<Community>
  setCover(communityId: string, localUri: string): Promise<Community>
  /** Whether the service removed it. */
  removePost(communityId: string, postId: string): Promise<boolean>
  kick(communityId: string, userId: string): Promise<void>
  ban(communityId: string, userId: string, removePosts: boolean): Promise<void>
  unban(communityId: string, userId: string): Promise<void>
  listMembers(communityId: string, cursor?: string | null): Promise<CursorPage<CommunityMember>>
  listBans(communityId: string): Promise<CommunityBan[]>
}
