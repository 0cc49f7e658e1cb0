import type {ChatConversation, ChatParticipant} from '@/data/repositories/records/chat'

export function isAdmin({participants}: ChatConversation, userId: string | null): boolean {
  return participants.some(member => member.userId === userId && member.role === 'admin')
}

/** Admins first, and those who came first before the others. */
export function sortedMembers({participants}: ChatConversation): ChatParticipant[] {
  const rank = ({role}: ChatParticipant) => (role === 'admin' ? 0 : 1)
  return [...participants].sort(
    (one, other) =>
      rank(one) - rank(other) ||
      (one.joinedAt < other.joinedAt ? -1 : one.joinedAt > other.joinedAt ? 1 : 0),
  )
}
