export type CommunityUser = {
  id: string
  username: string | null
  fullName: string | null
  avatarUrl: string | null
}

export type Community = {
  id: string
  name: string
  description: string | null
  rules: string | null
  avatarUrl: string | null
  coverUrl: string | null
  memberCount: number
  postCount: number
  viewerIsMember: boolean
  viewerIsBanned: boolean
  viewerIsOwner: boolean
  owner: CommunityUser | null
}

export type CommunityFields = {name: string; description: string | null; rules: string | null}

/** What joining or leaving changed, as far as the service says. */
export type CommunityMembership = {
  community: Community | null
  /** The user's home channels. */
  channels: string[] | null
}

export type CommunityMember = {user: CommunityUser; isOwner: boolean; joinedAt: string}

export type CommunityBan = {user: CommunityUser; createdAt: string}
