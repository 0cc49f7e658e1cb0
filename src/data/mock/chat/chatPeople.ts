import type {ChatParticipant, ChatUser} from '@/data/repositories/records/chat'
import {ME, USERS} from '../people'
import {mockSearchUserById} from '../search/searching'
import {viewerId} from '../viewer'

export function chatUserOf(id: string): ChatUser | null {
  const known = id === viewerId() ? ME : USERS.find(user => user.id === id)
  if (known) return {id, username: known.username, name: known.fullName, avatar: known.avatar}

  const found = mockSearchUserById(id)
  return (
    (found && {id, username: found.username, name: found.name, avatar: found.avatar ?? null}) ??
    null
  )
}

export function participantOf(
  userId: string,
  role: ChatParticipant['role'],
  joinedAt = new Date().toISOString(),
  lastReadSeq = 0,
): ChatParticipant {
  return {userId, user: chatUserOf(userId), role, joinedAt, lastReadSeq}
}
