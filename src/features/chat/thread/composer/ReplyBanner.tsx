import {useTranslation} from 'react-i18next'
import type {ChatReplyRef} from '@/data/repositories/records/chat'
import {useIsUnsent} from '../../store/useIsUnsent'
import {ComposerBanner} from './ComposerBanner'

type ReplyBannerProps = {
  conversationId: string
  quote: ChatReplyRef
  nameOf: (userId: string) => string
  onCancel: () => void
}

/** What the next message answers. */
export function ReplyBanner({conversationId, quote, nameOf, onCancel}: ReplyBannerProps) {
  const {t} = useTranslation()
  const {id, senderId, excerpt, isImage} = quote
  // A begun reply may wait for days, and its quote must not outlive the message.
  const isUnsent = useIsUnsent(conversationId, id)
  const words = isImage ? t('chat.photo') : excerpt

  return (
    <ComposerBanner
      title={t('chat.replyingTo', {name: nameOf(senderId)})}
      excerpt={isUnsent ? t('chat.quoteRetracted') : words}
      onCancel={onCancel}
    />
  )
}
