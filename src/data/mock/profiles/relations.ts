import type {UserConnection} from '@/data/repositories/records/users'
import {personIdOf} from '../people'

// Whom the signed-in user follows and blocks, for every screen that shows people.
const followed = new Map<string, boolean>()
const blocked = new Map<string, UserConnection>()

export function isUserFollowed(userId: string): boolean {
  return followed.get(personIdOf(userId)) ?? false
}

export function followedUserIds(): string[] {
  return [...followed].flatMap(([userId, isFollowed]) => (isFollowed ? userId : []))
}

export function setUserFollowed(userId: string, follow: boolean) {
  followed.set(personIdOf(userId), follow)
}

export function isUserBlocked(userId: string): boolean {
  return blocked.has(personIdOf(userId))
}

/** Blocking somebody unfollows them as well. */
export function blockUser(user: UserConnection) {
  blocked.set(user.id, user)
  followed.set(user.id, false)
}

export function unblockUser(userId: string) {
  blocked.delete(personIdOf(userId))
}

export function mockBlockedUsers(): UserConnection[] {
  return [...blocked.values()]
}

const dismissedSuggestions = new Set<string>()

export function isSuggestionDismissed(userId: string): boolean {
  return dismissedSuggestions.has(userId)
}

export function dismissSuggestion(userId: string) {
  dismissedSuggestions.add(userId)
}

export function forgetRelations() {
  followed.clear()
  blocked.clear()
  dismissedSuggestions.clear()
}
