import {
  CHAT_MAX_GROUP_MEMBERS,
  ChatError,
  type ChatConversation,
  type ChatParticipant,
} from '@/data/repositories/records/chat'
import {newId} from '../ids'
import {viewerId} from '../viewer'
import {participantOf} from './chatPeople'
import type {ChatState} from './chatState'

/** A direct conversation that nobody wrote in yet is not listed. */
export function listedConversations(chat: ChatState): ChatConversation[] {
  return chat.conversations.filter(({kind, lastSeq}) => kind === 'group' || lastSeq > 0)
}

export function unreadTotal(chat: ChatState): number {
  return chat.conversations.reduce((total, {unreadCount}) => total + unreadCount, 0)
}

export function startDirect(chat: ChatState, userId: string): ChatConversation {
  const me = viewerId()
  if (userId === me) throw new ChatError('Cannot message yourself', null)
  const existing = chat.conversations.find(
    ({kind, participants}) => kind === 'direct' && participants.some(p => p.userId === userId),
  )
  if (existing) return existing
  return open(chat, 'direct', null, [participantOf(me, 'admin'), participantOf(userId, 'admin')])
}

export function createGroup(
  chat: ChatState,
  name: string | null | undefined,
  userIds: string[],
): ChatConversation {
  const me = viewerId()
  const others = [...new Set(userIds)].filter(id => id !== me)
  checkSize(others.length + 1)
  return open(chat, 'group', groupName(name), [
    participantOf(me, 'admin'),
    ...others.map(id => participantOf(id, 'member')),
  ])
}

function open(
  chat: ChatState,
  kind: ChatConversation['kind'],
  name: string | null,
  participants: ChatParticipant[],
): ChatConversation {
  return chat.addConversation({
    id: newId('conv_'),
    kind,
    name,
    participants,
    unreadCount: 0,
    lastSeq: 0,
    lastMessage: null,
    lastActivityAt: new Date().toISOString(),
    mentionedMe: false,
  })
}

export function renameGroup(chat: ChatState, id: string, name: string | null | undefined) {
  groupThatIRun(chat, id)
  return chat.rename(id, groupName(name))
}

export function addMembers(chat: ChatState, id: string, userIds: string[]) {
  const {participants} = groupThatIRun(chat, id)
  const added = [...new Set(userIds)].filter(
    userId => !participants.some(participant => participant.userId === userId),
  )
  checkSize(participants.length + added.length)
  const newcomers = added.map(userId => participantOf(userId, 'member'))
  return chat.setParticipants(id, [...participants, ...newcomers])
}

export function removeMember(chat: ChatState, id: string, userId: string) {
  const {participants} = groupThatIRun(chat, id)
  return chat.setParticipants(
    id,
    participants.filter(p => p.userId !== userId),
  )
}

export function setMemberRole(
  chat: ChatState,
  id: string,
  userId: string,
  role: ChatParticipant['role'],
) {
  const {participants} = groupThatIRun(chat, id)
  return chat.setParticipants(
    id,
    participants.map(p => (p.userId === userId ? {...p, role} : p)),
  )
}

export function leaveGroup(chat: ChatState, id: string) {
  const me = viewerId()
  const {participants} = chat.conversation(id)
  const admins = participants.filter(({role}) => role === 'admin')
  const isOnlyAdmin = admins.length === 1 && admins[0]?.userId === me
  if (isOnlyAdmin && participants.length > 1) throw new ChatError('Last admin', 'CHAT_LAST_ADMIN')
  chat.setParticipants(
    id,
    participants.filter(({userId}) => userId !== me),
  )
}

export function markRead(chat: ChatState, id: string, messageId: string): ChatConversation {
  const conversation = chat.conversation(id)
  const messages = chat.messagesOf(id)
  const read = messages.find(message => message.id === messageId)
  if (!read) return conversation

  const me = viewerId()
  const later = messages.filter(({seq}) => seq > read.seq)
  const before = conversation.participants.find(({userId}) => userId === me)?.lastReadSeq ?? 0
  return chat.noteRead(id, Math.max(before, read.seq), {
    unreadCount: later.filter(({senderId}) => senderId !== me).length,
    mentionedMe:
      conversation.mentionedMe && later.some(({mentionUserIds}) => mentionUserIds.includes(me)),
  })
}

function groupThatIRun(chat: ChatState, id: string): ChatConversation {
  const conversation = chat.conversation(id)
  if (conversation.kind !== 'group') throw new ChatError('Not a group', null)
  const me = conversation.participants.find(({userId}) => userId === viewerId())
  if (me?.role !== 'admin') throw new ChatError('Admins only', 'CHAT_NOT_ADMIN')
  return conversation
}

function checkSize(members: number) {
  if (members > CHAT_MAX_GROUP_MEMBERS) throw new ChatError('Group is full', 'CHAT_GROUP_FULL')
}

function groupName(name: string | null | undefined): string | null {
  return name?.trim() || null
}
