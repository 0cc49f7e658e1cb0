import type {
  MeSummary,
  ProfileDetails,
  ProfileSocialLinks,
  UserConnection,
  UserSummary,
} from '../records/users'
import {imageFromUrl} from './images'
import type {Maybe} from './maybe'

export type UserAnswer = {
  id: string
  username: string
  name?: Maybe<string>
  fullName?: Maybe<string>
  avatarUrl?: Maybe<string>
  verifiedProfile?: Maybe<object>
  isVerifiedProfile?: Maybe<boolean>
  isFollowed?: Maybe<boolean>
}

export type SocialLinksAnswer = {[Network in keyof ProfileSocialLinks]?: Maybe<string>}

export type ProfileAnswer = UserAnswer & {
  bio?: Maybe<string>
  websiteUrl?: Maybe<string>
  isBlockedByUser?: Maybe<boolean>
  socialLinks?: Maybe<SocialLinksAnswer>
  statistics?: Maybe<{
    numberOfFollowers?: Maybe<number>
    numberOfFollowing?: Maybe<number>
    numberOfElements?: Maybe<number>
    numberOfClusters?: Maybe<number>
    numberOfFollowedClusters?: Maybe<number>
  }>
}

const SOCIAL_LINKS = [
  'instagram',
  'instagramUrl',
  'twitter',
  'twitterUrl',
  'tikTok',
  'tiktokUrl',
  'spotify',
  'wechat',
  'facebook',
  'telegram',
  'qq',
  'dovi',
] as const satisfies readonly (keyof ProfileSocialLinks)[]

export function mapUserSummary(user: UserAnswer): UserSummary {
  return {
    id: user.id,
    username: user.username,
    fullName: user.fullName || user.name || user.username,
    avatar: imageFromUrl(user.avatarUrl),
  }
}

export function mapMeSummary({me}: {me: UserAnswer}): MeSummary {
  return {...mapUserSummary(me), hasVerifiedProfile: me.verifiedProfile != null}
}

export function mapConnection(user: UserAnswer): UserConnection {
  return {
    id: user.id,
    name: user.fullName || user.name || user.username,
    username: user.username,
    avatar: imageFromUrl(user.avatarUrl),
    isVerified: isVerified(user),
    isFollowed: user.isFollowed === true,
  }
}

export function isVerified({isVerifiedProfile, verifiedProfile}: UserAnswer): boolean {
  return isVerifiedProfile ?? verifiedProfile != null
}

export function mapProfileDetails(user: ProfileAnswer, viewerId: string): ProfileDetails {
  const {statistics, bio, websiteUrl} = user
  const socialLinks = mapProfileSocialLinks(user.socialLinks)
  return {
    id: user.id,
    username: user.username,
    name: user.name || user.fullName || user.username,
    avatar: imageFromUrl(user.avatarUrl),
    isVerified: user.verifiedProfile != null,
    isBlocked: user.id !== viewerId && user.isBlockedByUser === true,
    followerCount: statistics?.numberOfFollowers ?? 0,
    followingCount: statistics?.numberOfFollowing ?? 0,
    followerAvatars: [],
    elementCount: statistics?.numberOfElements ?? 0,
    collectionCount: statistics?.numberOfClusters ?? 0,
    followedClusterCount: statistics?.numberOfFollowedClusters ?? 0,
    ...(bio == null ? {} : {bio}),
    ...(websiteUrl == null ? {} : {websiteUrl}),
    ...(socialLinks ? {socialLinks} : {}),
    isFollowed: user.isFollowed === true,
  }
}

function mapProfileSocialLinks(links: Maybe<SocialLinksAnswer>): ProfileSocialLinks | undefined {
  if (!links) return undefined
  const given: ProfileSocialLinks = {}
  for (const network of SOCIAL_LINKS) {
    const link = links[network]
    if (link != null) given[network] = link
  }
  return given
}
