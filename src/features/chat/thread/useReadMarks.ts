import {useEffect} from 'react'
import {isAppActive} from '@/platform/device'
import {useChatStore} from '../store/chatStore'
import {isConfirmed} from '../store/mergeMessages'
import {markConversationRead} from '../store/reading'

/** Whoever sees the newest message has read the conversation; under another page, nobody sees it. */
export function useReadMarks(conversationId: string) {
  const isOnScreen = useChatStore(chat => chat.activeConversationId === conversationId)
  const newestId = useChatStore(({threads}) => threads[conversationId]?.items.find(isConfirmed)?.id)
  useEffect(() => {
    if (isOnScreen && newestId && isAppActive()) markConversationRead(conversationId)
  }, [isOnScreen, newestId, conversationId])
}
