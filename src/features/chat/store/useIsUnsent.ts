import {useChatStore} from './chatStore'

/** Whether a message of the conversation was taken back; also false while it is not loaded. */
export function useIsUnsent(conversationId: string, messageId: string | undefined): boolean {
  return useChatStore(({threads}) => {
    const message = threads[conversationId]?.items.find(({id}) => id === messageId)
    return Boolean(message?.deletedAt)
  })
}
