import {useTranslation} from 'react-i18next'
import type {ChatMessage} from '@/data/repositories/records/chat'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {copyLink, useToastStore} from '@/ui/feedback'
import {CopyIcon, ForwardIcon, PencilIcon, ReplyIcon, TrashIcon} from '@/ui/icons'
import type {SheetMenuItem} from '@/ui/sheets'
import {retractMessage} from '../../store/changing'

type MessageMenuOptions = {
  /** The user is still in the conversation, and nobody is blocked. */
  canWrite: boolean
  onReply: () => void
  onForward: () => void
  onEdit: () => void
}

/** What the user may do with a message, depending on whose it is and what became of it. */
export function useMessageMenu(
  message: ChatMessage | null,
  {canWrite, onReply, onForward, onEdit}: MessageMenuOptions,
): SheetMenuItem[][] {
  const {t} = useTranslation()
  const myUserId = useCurrentUser()?.id
  if (!message) return []

  const {id, conversationId, senderId, body, status, deletedAt} = message
  const isMine = senderId === myUserId
  const isSent = status === 'sent'
  const isSettled = isSent && deletedAt === null

  async function unsend() {
    try {
      await retractMessage(conversationId, id)
    } catch {
      useToastStore.getState().showError({text: t('chat.retractFailed')})
    }
  }

  const rows: (SheetMenuItem & {isOffered: boolean})[] = [
    {
      key: 'reply',
      label: t('chat.reply'),
      Icon: ReplyIcon,
      isOffered: isSettled && canWrite,
      onPress: onReply,
    },
    {
      key: 'copy',
      label: t('chat.copy'),
      Icon: CopyIcon,
      isOffered: body !== '',
      onPress: () => void copyLink(body, 'chat.copied').catch(() => {}),
    },
    {
      key: 'forward',
      label: t('chat.forward'),
      Icon: ForwardIcon,
      isOffered: isSettled,
      opensSheet: true,
      onPress: onForward,
    },
    {
      key: 'edit',
      label: t('chat.edit'),
      Icon: PencilIcon,
      isOffered: isSettled && isMine && body !== '' && canWrite,
      onPress: onEdit,
    },
  ]
  const unsending: SheetMenuItem = {
    key: 'retract',
    label: t('chat.retract'),
    Icon: TrashIcon,
    destructive: true,
    opensSheet: false,
    onPress: () => void unsend(),
  }
  return [rows.filter(({isOffered}) => isOffered), isMine && isSent ? [unsending] : []]
}
