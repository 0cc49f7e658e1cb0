import type {ChatUser} from '@/data/repositories/records/chat'
import {mockProfileDetails} from '../profiles/profiles'
import {imageUrlOf} from './imageUrlOf'

/** Somebody as the author of a post or the owner of an element. */
export function personShape(userId: string) {
  const {id, username, name, avatar, isVerified} = mockProfileDetails(userId)
  const avatarUrl = imageUrlOf(avatar)
  return {
    __typename: 'UserPublicProfile',
    id,
    username,
    name,
    fullName: name,
    avatarUrl,
    isVerifiedProfile: isVerified,
    verifiedProfile: isVerified
      ? {
          __typename: 'VerifiedProfile',
          id: `vp-${id}`,
          slug: username,
          name,
          avatarUrl,
          brand: null,
        }
      : null,
  }
}

export function chatUserShape(user: ChatUser | null) {
  if (!user) return null
  const {id, username, name, avatar} = user
  return {
    __typename: 'UserPublicProfile',
    id,
    username,
    fullName: name,
    avatarUrl: imageUrlOf(avatar),
  }
}
