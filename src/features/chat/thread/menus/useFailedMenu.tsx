import {useTranslation} from 'react-i18next'
import type {ChatMessage} from '@/data/repositories/records/chat'
import {useTheme} from '@/platform/theme'
import {ChevronUpIcon, TrashIcon} from '@/ui/icons'
import {SHEET_MENU_ICON_SIZE, type SheetMenuItem} from '@/ui/sheets'
import {discardFailedMessage, retryMessage} from '../../store/sending'

/** For a message that did not reach the service. */
export function useFailedMenu(message: ChatMessage | null): SheetMenuItem[][] {
  const {t} = useTranslation()
  const {colors} = useTheme()
  if (!message) return []
  const {conversationId, clientId} = message

  return [
    [
      {
        key: 'resend',
        label: t('chat.resend'),
        icon: <ChevronUpIcon size={SHEET_MENU_ICON_SIZE} color={colors.surfaceInverted} />,
        onPress: () => retryMessage(conversationId, clientId ?? ''),
      },
      {
        key: 'delete',
        label: t('chat.deleteMessage'),
        icon: <TrashIcon size={SHEET_MENU_ICON_SIZE} color={colors.alert} />,
        destructive: true,
        onPress: () => discardFailedMessage(conversationId, clientId ?? ''),
      },
    ],
  ]
}
