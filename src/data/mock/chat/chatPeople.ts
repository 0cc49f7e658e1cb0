import type {ChatParticipant, ChatUser} from '@/data/repositories/records/chat'
import {ME, USERS} from '../people'
import {mockOtherProfileDetails} from '../profiles/profiles'
import {mockSearchUserById} from '../search/searching'
import {viewerId} from '../viewer'

export function chatUserOf(id: string): ChatUser | null {
  const known = id === viewerId() ? ME : USERS.find(user => user.id === id)
  if (known) return {id, username: known.username, name: known.fullName, avatar: known.avatar}

  const found = mockSearchUserById(id) ?? (isPerson(id) ? mockOtherProfileDetails(id) : null)
  return found && {id, username: found.username, name: found.name, avatar: found.avatar ?? null}
}

/** Everybody whose profile can be opened can be written to; other ids are those of gone accounts. */
function isPerson(id: string): boolean {
  return id.startsWith('u-')
}

export function participantOf(
  userId: string,
  role: ChatParticipant['role'],
  joinedAt = new Date().toISOString(),
  lastReadSeq = 0,
): ChatParticipant {
  return {userId, user: chatUserOf(userId), role, joinedAt, lastReadSeq}
}
