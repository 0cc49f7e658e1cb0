import type {UserConnection} from '@/data/repositories/records/users'
import {personIdOf} from '../people'
import {viewerId} from '../viewer'

type Relations = {followed: Map<string, boolean>; blocked: Map<string, UserConnection>}

/** Whom each user follows and blocks, for every screen that shows people. */
const relations = new Map<string, Relations>()

function relationsOf(userId: string): Relations {
  const known = relations.get(userId) ?? {followed: new Map(), blocked: new Map()}
  relations.set(userId, known)
  return known
}

export function isUserFollowed(userId: string): boolean {
  return relationsOf(viewerId()).followed.get(personIdOf(userId)) ?? false
}

export function followedUserIds(followerId = viewerId()): string[] {
  const {followed} = relationsOf(followerId)
  return [...followed].flatMap(([userId, isFollowed]) => (isFollowed ? userId : []))
}

export function followerIds(userId: string): string[] {
  return [...relations.keys()].filter(id => followedUserIds(id).includes(userId))
}

export function setUserFollowed(userId: string, follow: boolean) {
  relationsOf(viewerId()).followed.set(personIdOf(userId), follow)
}

export function isUserBlocked(userId: string): boolean {
  return relationsOf(viewerId()).blocked.has(personIdOf(userId))
}

/** Blocking somebody unfollows them as well. */
export function blockUser(user: UserConnection) {
  relationsOf(viewerId()).blocked.set(user.id, user)
  setUserFollowed(user.id, false)
}

export function unblockUser(userId: string) {
  relationsOf(viewerId()).blocked.delete(personIdOf(userId))
}

export function mockBlockedUsers(): UserConnection[] {
  return [...relationsOf(viewerId()).blocked.values()]
}

const dismissedSuggestions = new Set<string>()

export function isSuggestionDismissed(userId: string): boolean {
  return dismissedSuggestions.has(userId)
}

export function dismissSuggestion(userId: string) {
  dismissedSuggestions.add(userId)
}

export function forgetRelations() {
  relations.clear()
  dismissedSuggestions.clear()
}
