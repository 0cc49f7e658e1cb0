import type {ProfileDetails, UserConnection} from '@/data/repositories/records/users'
import type {FollowedCluster} from '../clusters/clusterDetails'
import {mockOtherProfileDetails} from '../profiles/profiles'
import {imageUrlOf} from './imageUrlOf'

export function profileShape(profile: ProfileDetails) {
  const {username, name} = profile
  const avatarUrl = imageUrlOf(profile.avatar)
  return {
    __typename: 'UserPublicProfile',
    id: profile.id,
    avatarUrl,
    name,
    username,
    bio: profile.bio ?? null,
    websiteUrl: profile.websiteUrl ?? null,
    socialLinks: {__typename: 'UserProfileSocialLinks', ...profile.socialLinks},
    isFollowed: profile.isFollowed,
    isBlockedByUser: profile.isBlocked,
    statistics: {
      __typename: 'UserPublicProfileStatistics',
      numberOfElements: profile.elementCount,
      numberOfClusters: profile.collectionCount,
      numberOfFollowedClusters: profile.followedClusterCount,
      numberOfFollowers: profile.followerCount,
      numberOfFollowing: profile.followingCount,
    },
    verifiedProfile: profile.isVerified
      ? {__typename: 'VerifiedProfile', slug: username, name, avatarUrl, brand: null}
      : null,
  }
}

export function verifiedProfileShape(userId: string) {
  const profile = mockOtherProfileDetails(userId)
  const {id, username, name} = profile
  const avatarUrl = imageUrlOf(profile.avatar)
  return {
    __typename: 'UserPublicProfile',
    id,
    avatarUrl,
    name,
    username,
    isFollowed: profile.isFollowed,
    bio: profile.bio ?? null,
    websiteUrl: profile.websiteUrl ?? null,
    socialLinks: null,
    verifiedProfile: profile.isVerified
      ? {
          __typename: 'VerifiedProfile',
          id: `vp-${id}`,
          avatarUrl,
          coverImage: null,
          isPublic: true,
          name,
          slug: username,
          status: null,
          verifiedAt: null,
          brand: null,
        }
      : null,
  }
}

export function blockedUserShape({id, username, name, avatar, isVerified}: UserConnection) {
  return {
    __typename: 'User',
    id,
    username,
    fullName: name,
    avatarUrl: imageUrlOf(avatar),
    isVerifiedProfile: isVerified,
  }
}

export function connectionShape({
  id,
  name,
  username,
  avatar,
  isVerified,
  isFollowed,
}: UserConnection) {
  return {
    __typename: 'UserPublicProfile',
    id,
    avatarUrl: imageUrlOf(avatar),
    fullName: name,
    username,
    isFollowed,
    verifiedProfile: isVerified
      ? {
          __typename: 'VerifiedProfile',
          id: `vp-${id}`,
          slug: username,
          name,
          avatarUrl: null,
          brand: null,
        }
      : null,
  }
}

export function followedClusterShape({id, name, elementCount, cover, owner}: FollowedCluster) {
  const coverImageUrl = imageUrlOf(cover)
  return {
    __typename: 'Cluster',
    id,
    name,
    slug: id,
    coverImageUrl,
    numberOfElements: elementCount,
    owner: {__typename: 'UserPublicProfile', ...owner},
    coverImage: coverImageUrl && {__typename: 'CoverImage', hash: null},
    isFollowed: true,
    cover: coverImageUrl && {__typename: 'StaticImage', notSafeForWorkStatus: 'SAFE'},
  }
}
