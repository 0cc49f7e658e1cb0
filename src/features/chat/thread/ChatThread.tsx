import {useEffect, useRef, useState} from 'react'
import type {ChatMessage} from '@/data/repositories/records/chat'
import {useSteadyCallbacks} from '@/platform/useSteadyCallback'
import type {InvertedListHandle} from '@/ui/lists'
import {toggleReaction} from '../store/changing'
import {loadThread} from '../store/loading'
import {AboveKeyboard} from './AboveKeyboard'
import {Composer, type ComposerHandle} from './composer/Composer'
import {ComposerNotice} from './composer/ComposerNotice'
import {type MessageMenu, MessageMenus} from './menus/MessageMenus'
import {MessageList} from './MessageList'
import {ChatImageViewer} from './picture/ChatImageViewer'
import {SeekingSpinner} from './SeekingSpinner'
import {useJumpToMessage} from './useJumpToMessage'
import {useLastConversation} from './useLastConversation'
import {useNameOf} from './useNameOf'
import {useNotice} from './useNotice'
import {useReadMarks} from './useReadMarks'

type ChatThreadProps = {
  conversationId: string
  /** The message to begin with. */
  messageId?: string
  onOpenProfile?: (userId: string) => void
}

export function ChatThread({conversationId, messageId, onOpenProfile}: ChatThreadProps) {
  const {conversation, isGone} = useLastConversation(conversationId)
  const nameOf = useNameOf(conversation)
  const notice = useNotice(conversation, isGone)
  const list = useRef<InvertedListHandle>(null)
  const composer = useRef<ComposerHandle>(null)
  const [menu, setMenu] = useState<MessageMenu | null>(null)
  const [pictureUri, setPictureUri] = useState<string | null>(null)
  useReadMarks(conversationId)

  // First the thread is opened, then the jump waits for it.
  useEffect(() => void loadThread(conversationId), [conversationId])
  const {isSeeking, highlightedId, jumpTo} = useJumpToMessage(conversationId, list, messageId)

  const presses = useSteadyCallbacks({
    onLongPress: (message: ChatMessage) => setMenu({kind: 'message', message}),
    onFailedPress: (message: ChatMessage) => setMenu({kind: 'failed', message}),
    onAvatarPress: (userId: string) => onOpenProfile?.(userId),
    onImagePress: setPictureUri,
    onReplyPress: (answeredId: string) => void jumpTo(answeredId),
    onReactionPress: toggleReaction,
  })

  return (
    <>
      <AboveKeyboard
        list={
          <>
            <MessageList
              ref={list}
              conversationId={conversationId}
              conversation={conversation}
              nameOf={nameOf}
              highlightedId={highlightedId}
              presses={presses}
              onRetry={() => void loadThread(conversationId)}
            />
            {isSeeking && <SeekingSpinner />}
          </>
        }
        composer={
          notice ? (
            <ComposerNotice text={notice} />
          ) : (
            <Composer
              ref={composer}
              conversationId={conversationId}
              conversation={conversation}
              nameOf={nameOf}
            />
          )
        }
      />
      <MessageMenus
        menu={menu}
        onMenu={setMenu}
        canWrite={notice === undefined}
        onReply={message => composer.current?.reply(message)}
        onEdit={message => composer.current?.edit(message)}
      />
      <ChatImageViewer uri={pictureUri} onClose={() => setPictureUri(null)} />
    </>
  )
}
