import type {TFunction} from 'i18next'
import {
  type ChatConversation,
  type ChatParticipant,
  type ChatUser,
  chatPeer,
} from '@/data/repositories/records/chat'

const NAMES_IN_TITLE = 3

/** What the chat calls somebody; nobody is left of a deleted account. */
export function nameOfUser(user: ChatUser | null | undefined, t: TFunction): string {
  return user?.name || user?.username || t('chat.deletedUser')
}

export function conversationTitle(
  conversation: ChatConversation,
  myUserId: string | null | undefined,
  t: TFunction,
): string {
  if (conversation.kind === 'direct') {
    return nameOfUser(chatPeer(conversation, myUserId)?.user, t)
  }
  const names = otherMembers(conversation, myUserId).map(({user}) => nameOfUser(user, t))
  return conversation.name || names.slice(0, NAMES_IN_TITLE).join('、') || t('chat.untitledGroup')
}

export function otherMembers(
  {participants}: ChatConversation,
  myUserId: string | null | undefined,
): ChatParticipant[] {
  return participants.filter(({userId}) => userId !== myUserId)
}
