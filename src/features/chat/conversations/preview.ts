import type {TFunction} from 'i18next'
import type {ChatConversation} from '@/data/repositories/records/chat'
import {nameOfUser} from './names'

/** The last message in one line, as the list of conversations shows it. */
export function previewOf(
  {kind, lastMessage}: ChatConversation,
  myUserId: string | null | undefined,
  t: TFunction,
): string {
  if (!lastMessage) return t('chat.noMessagesYet')
  const {senderId, sender, body, image, localImageUri, deletedAt} = lastMessage
  const isMine = senderId === myUserId
  if (deletedAt) return t(isMine ? 'chat.youRetracted' : 'chat.messageRetracted')

  const text = body || (image || localImageUri ? t('chat.photo') : '')
  if (isMine) return t('chat.youPrefix', {text})
  return kind === 'group' ? `${nameOfUser(sender, t)}: ${text}` : text
}

/** Up to "99+", as more digits say nothing more. */
export function formatBadgeCount(count: number): string {
  return count > 99 ? '99+' : `${count}`
}
