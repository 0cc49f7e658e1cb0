import type {Community} from '../records/communities'

export function aCommunity(id: string, details: Partial<Community> = {}): Community {
  return {
    id,
    name: id,
    description: null,
    rules: null,
    avatarUrl: null,
    coverUrl: null,
    memberCount: 0,
    postCount: 0,
    viewerIsMember: false,
    viewerIsBanned: false,
    viewerIsOwner: false,
    owner: null,
    ...details,
  }
}
