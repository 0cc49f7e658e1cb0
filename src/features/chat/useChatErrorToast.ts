import {useTranslation} from 'react-i18next'
import {
  CHAT_MAX_GROUP_MEMBERS,
  ChatError,
  type ChatErrorCode,
} from '@/data/repositories/records/chat'
import type {TextKey} from '@/i18n/texts'
import {useToastStore} from '@/ui/feedback'

/** The text for each refusal that the user can do something about. */
type Reasons = Partial<Record<ChatErrorCode, TextKey>>

/** Tells why the chat has refused something, or only that it did not work. */
export function useChatErrorToast() {
  const {t} = useTranslation()

  return (error: unknown, otherwise: TextKey, reasons: Reasons = {}) => {
    const code = error instanceof ChatError ? error.code : null
    const text = t((code && reasons[code]) ?? otherwise, {count: CHAT_MAX_GROUP_MEMBERS})
    useToastStore.getState().showError({text})
  }
}
