import type {ImageSource} from './images'

export type UserSummary = {
  id: string
  username: string
  fullName: string
  avatar: ImageSource | null
}

/** The signed-in user, as the session keeps it. */
export type MeSummary = UserSummary & {hasVerifiedProfile: boolean}

/** A row in lists of followers, followed and blocked users. */
export type UserConnection = {
  id: string
  name: string
  username: string
  avatar: ImageSource | null
  isVerified: boolean
  isFollowed: boolean
}

export type ProfileSocialLinks = {
  instagram?: string
  instagramUrl?: string
  twitter?: string
  twitterUrl?: string
  tikTok?: string
  tiktokUrl?: string
  spotify?: string
  wechat?: string
  facebook?: string
  telegram?: string
  qq?: string
  dovi?: string
}

export type ProfileDetails = {
  id: string
  username: string
  name: string
  avatar: ImageSource | null
  isVerified: boolean
  /** The viewer blocks this user. */
  isBlocked: boolean
  followerCount: number
  followingCount: number
  /** Filled by the profile page from the first followers; null for each that is still to come. */
  followerAvatars: ({avatar: ImageSource | null; seed: string} | null)[]
  elementCount: number
  collectionCount: number
  followedClusterCount: number
  bio?: string
  websiteUrl?: string
  socialLinks?: ProfileSocialLinks
  isFollowed: boolean
}

export type ProfileSearchFilters = {
  elementType: 'all' | 'images' | 'videos' | 'urls' | 'notes'
  sortBy: 'relevance' | 'newest' | 'oldest' | 'mostPopular'
}

export const DEFAULT_PROFILE_SEARCH_FILTERS: ProfileSearchFilters = {
  elementType: 'all',
  sortBy: 'relevance',
}
