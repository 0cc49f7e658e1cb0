import {useChatStore} from './chatStore'

/** Undefined once the user has left it, or the service no longer knows it. */
export function useConversation(conversationId: string) {
  return useChatStore(({conversations}) => conversations.find(({id}) => id === conversationId))
}
