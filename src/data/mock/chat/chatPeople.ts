import type {ChatParticipant, ChatUser} from '@/data/repositories/records/chat'
import {ME, USERS} from '../people'
import {mockOtherProfileDetails} from '../profiles/profiles'
import {viewerId} from '../viewer'

export function chatUserOf(id: string): ChatUser | null {
  const known = USERS.find(user => user.id === id) ?? (id === viewerId() ? ME : undefined)
  if (known) return {id, username: known.username, name: known.fullName, avatar: known.avatar}

  // Everybody with a profile can be written to; other ids are those of gone accounts.
  if (!id.startsWith('u-')) return null
  const {username, name, avatar} = mockOtherProfileDetails(id)
  return {id, username, name, avatar}
}

export function participantOf(
  userId: string,
  role: ChatParticipant['role'],
  joinedAt = new Date().toISOString(),
  lastReadSeq = 0,
): ChatParticipant {
  return {userId, user: chatUserOf(userId), role, joinedAt, lastReadSeq}
}
