import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {ChatMessage} from '@/data/repositories/records/chat'
import type {InvertedListHandle} from '@/ui/lists'
import {toggleReaction} from '../store/changing'
import {useChatStore} from '../store/chatStore'
import {loadThread} from '../store/loading'
import {markConversationRead} from '../store/reading'
import {retryMessage} from '../store/sending'
import {useConversation} from '../store/useConversation'
import {AboveKeyboard} from './AboveKeyboard'
import {Composer} from './composer/Composer'
import type {Subject} from './composer/ComposerBanner'
import {MessageList} from './MessageList'
import {useJumpToMessage} from './useJumpToMessage'
import {useNameOf} from './useNameOf'

type ChatThreadProps = {
  conversationId: string
  /** The message to begin with. */
  messageId?: string
}

/** Placeholder: menus, photos and the pages behind avatars are still to come. */
export function ChatThread({conversationId, messageId}: ChatThreadProps) {
  const conversation = useConversation(conversationId)
  const nameOf = useNameOf(conversation)
  const list = useRef<InvertedListHandle>(null)
  const {highlightedId, jumpTo} = useJumpToMessage(conversationId, list)
  const [subject, setSubject] = useState<Subject>()
  // Other functions would draw all bubbles anew.
  const [presses] = useState(() => ({
    onLongPress: (message: ChatMessage) => setSubject({kind: 'reply', message}),
    onFailedPress: (message: ChatMessage) => retryMessage(conversationId, message.clientId ?? ''),
    onAvatarPress() {},
    onImagePress() {},
    onReplyPress: (answeredId: string) => void jumpTo(answeredId),
    onReactionPress: toggleReaction,
  }))

  const open = useEffectEvent(async () => {
    await loadThread(conversationId)
    markConversationRead(conversationId)
    if (messageId) await jumpTo(messageId)
  })
  useEffect(() => {
    useChatStore.setState({activeConversationId: conversationId})
    void open()
    return () => useChatStore.setState({activeConversationId: null})
  }, [conversationId])

  return (
    <AboveKeyboard
      list={
        <MessageList
          ref={list}
          conversationId={conversationId}
          highlightedId={highlightedId}
          presses={presses}
        />
      }
      composer={
        <Composer
          conversationId={conversationId}
          conversation={conversation}
          subject={subject}
          onSubjectDone={() => setSubject(undefined)}
          nameOf={nameOf}
          onPickImage={() => {}}
        />
      }
    />
  )
}
