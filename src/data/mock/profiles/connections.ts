import type {UserConnection} from '@/data/repositories/records/users'
import {MOCK_NEW_ACCOUNT} from '@/platform/config'
import {ME, OFFICIAL_ACCOUNT, USERS, type MockUser} from '../people'
import {findUser, mockOtherProfileDetails} from './profiles'
import {followedUserIds, followerIds, isUserFollowed} from './relations'

export function mockProfileFollowers(userId: string | null, term: string): UserConnection[] {
  return named(term, userId === null || userId === ME.id ? myFollowers() : followersOf(userId))
}

export function mockProfileFollowing(userId: string | null, term: string): UserConnection[] {
  const isMe = userId === null || userId === ME.id
  return named(term, isMe ? followedByMe() : followersOf(userId).slice(0, 2))
}

function followedByMe(): UserConnection[] {
  return followedUserIds(ME.id).map(toConnection)
}

function toConnection(userId: string): UserConnection {
  const {id, name, username, avatar, isVerified, isFollowed} = mockOtherProfileDetails(userId)
  return {id, name, username, avatar, isVerified, isFollowed}
}

function myFollowers(): UserConnection[] {
  const followers = followerIds(ME.id).map(toConnection)
  if (MOCK_NEW_ACCOUNT) return followers
  return [...followers, {...OFFICIAL_ACCOUNT, isFollowed: isUserFollowed(OFFICIAL_ACCOUNT.id)}]
}

function followersOf(userId: string): UserConnection[] {
  const user = findUser(userId)
  return USERS.filter(other => other !== user)
    .slice(0, 5)
    .map(connectionOf)
}

function connectionOf({id, username, fullName, avatar}: MockUser): UserConnection {
  return {id, name: fullName, username, avatar, isVerified: false, isFollowed: isUserFollowed(id)}
}

function named(term: string, connections: UserConnection[]): UserConnection[] {
  const wanted = term.trim().toLowerCase()
  return connections.filter(
    ({name, username}) =>
      name.toLowerCase().includes(wanted) || username.toLowerCase().includes(wanted),
  )
}
