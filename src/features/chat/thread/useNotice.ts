import {useTranslation} from 'react-i18next'
import {type ChatConversation, chatPeer} from '@/data/repositories/records/chat'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useBlockedIds} from '@/data/repositories/useWithoutBlocked'

/** Why the user cannot write any more; undefined for as long as they can. */
export function useNotice(conversation: ChatConversation | undefined, isGone: boolean) {
  const {t} = useTranslation()
  const myUserId = useCurrentUser()?.id
  const peerId = (conversation && chatPeer(conversation, myUserId)?.userId) ?? ''
  const blockedIds = useBlockedIds()

  if (isGone) return t(conversation?.kind === 'group' ? 'chat.notInGroup' : 'chat.errorBlocked')
  return blockedIds.has(peerId) ? t('chat.blockedNotice') : undefined
}
