import {useTranslation} from 'react-i18next'
import type {ChatMessage} from '@/data/repositories/records/chat'
import {ChevronUpIcon, TrashIcon} from '@/ui/icons'
import type {SheetMenuItem} from '@/ui/sheets'
import {discardFailedMessage, retryMessage} from '../../store/sending'

/** For a message that did not reach the service. */
export function useFailedMenu(message: ChatMessage | null): SheetMenuItem[][] {
  const {t} = useTranslation()
  if (!message) return []
  const {conversationId, clientId} = message

  return [
    [
      {
        key: 'resend',
        label: t('chat.resend'),
        Icon: ChevronUpIcon,
        onPress: () => retryMessage(conversationId, clientId ?? ''),
      },
      {
        key: 'delete',
        label: t('chat.deleteMessage'),
        Icon: TrashIcon,
        destructive: true,
        opensSheet: false,
        onPress: () => discardFailedMessage(conversationId, clientId ?? ''),
      },
    ],
  ]
}
