import type {Community, CommunityUser} from '../records/communities'
import type {Maybe} from './maybe'

export type CommunityUserAnswer = {
  id: string
  username?: Maybe<string>
  fullName?: Maybe<string>
  avatarUrl?: Maybe<string>
}

export type CommunityAnswer = {
  id: string
  name: Maybe<string>
  description?: Maybe<string>
  rules?: Maybe<string>
  avatarUrl?: Maybe<string>
  coverUrl?: Maybe<string>
  memberCount?: Maybe<number>
  postCount?: Maybe<number>
  viewerIsMember?: Maybe<boolean>
  viewerIsBanned?: Maybe<boolean>
  viewerIsOwner?: Maybe<boolean>
  owner?: Maybe<CommunityUserAnswer>
}

export function mapCommunity(community: CommunityAnswer): Community {
  return {
    id: community.id,
    name: community.name ?? '',
    description: community.description ?? null,
    rules: community.rules ?? null,
    avatarUrl: community.avatarUrl ?? null,
    coverUrl: community.coverUrl ?? null,
    memberCount: community.memberCount ?? 0,
    postCount: community.postCount ?? 0,
    viewerIsMember: community.viewerIsMember ?? false,
    viewerIsBanned: community.viewerIsBanned ?? false,
    viewerIsOwner: community.viewerIsOwner ?? false,
    owner: community.owner ? mapCommunityUser(community.owner) : null,
  }
}

export function mapCommunityUser(user: CommunityUserAnswer): CommunityUser {
  return {
    id: user.id,
    username: user.username ?? null,
    fullName: user.fullName ?? null,
    avatarUrl: user.avatarUrl ?? null,
  }
}
