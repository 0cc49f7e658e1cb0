import type {CommunityUser} from '@/data/repositories/records/communities'

export function communityUserName({username, fullName}: CommunityUser): string {
  return username ? `@${username}` : (fullName ?? '')
}
