import {useLastPresent} from '@/platform/useLastPresent'
import {useConversation} from '../store/useConversation'

/** Goes on showing a conversation that the user has left, or was removed from. */
export function useLastConversation(conversationId: string) {
  const conversation = useConversation(conversationId) ?? null
  const lastSeen = useLastPresent(conversation)
  return {conversation: lastSeen ?? undefined, isGone: conversation === null && lastSeen !== null}
}
