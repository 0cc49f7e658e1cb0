import {useTranslation} from 'react-i18next'
import type {ChatConversation} from '@/data/repositories/records/chat'
import {ActionConfirmationSheet} from '@/ui/sheets'
import {ChatAvatar} from '../conversations/ChatAvatar'
import {conversationTitle} from '../conversations/names'

type LeaveGroupSheetProps = {
  visible: boolean
  conversation: ChatConversation
  myUserId: string | null
  onClose: () => void
  onConfirm: () => void
}

export function LeaveGroupSheet({conversation, myUserId, ...sheet}: LeaveGroupSheetProps) {
  const {t} = useTranslation()
  return (
    <ActionConfirmationSheet
      {...sheet}
      leading={<ChatAvatar conversation={conversation} myUserId={myUserId} />}
      title={t('chat.leaveGroupTitle', {name: conversationTitle(conversation, myUserId, t)})}
      description={t('chat.leaveGroupDescription')}
      actionLabel={t('chat.leaveGroup')}
    />
  )
}
