import {type Ref, type RefObject, useEffect, useImperativeHandle, useMemo, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import type {ChatConversation, ChatMessage} from '@/data/repositories/records/chat'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {LogoSpinner} from '@/ui/buttons'
import {LoadErrorState} from '@/ui/chrome'
import {InvertedList, type InvertedListHandle} from '@/ui/lists'
import {nameOfUser} from '../conversations/names'
import {useChatStore} from '../store/chatStore'
import {loadOlderMessages} from '../store/loading'
import {EMPTY_THREAD} from '../store/thread'
import type {MessageBubbleProps} from './bubble/MessageBubbleProps'
import {guessHeight} from './guessHeight'
import {MessageRow} from './MessageRow'
import {runPlace} from './messageRuns'
import {TypingLine} from './TypingLine'
import {useFate} from './useFate'
import {useMessageTime} from './useMessageTime'

type Presses = Pick<
  MessageBubbleProps,
  | 'onLongPress'
  | 'onFailedPress'
  | 'onAvatarPress'
  | 'onImagePress'
  | 'onReplyPress'
  | 'onReactionPress'
>

type MessageListProps = {
  conversationId: string
  conversation: ChatConversation | undefined
  nameOf: (userId: string) => string
  highlightedId: string | undefined
  /** Asks for the messages again, when the first answer did not come. */
  onRetry: () => void
  /** Each should stay the same function, or all bubbles are drawn anew. */
  presses: Presses
  ref?: Ref<InvertedListHandle>
}

/** The messages of a conversation, from the newest at the bottom to the first ever. */
export function MessageList({
  conversationId,
  conversation,
  nameOf,
  highlightedId,
  presses,
  onRetry,
  ref,
}: MessageListProps) {
  const {t} = useTranslation()
  const me = useCurrentUser()
  const {items, nextCursor, loadingOlder, loaded, error} = useChatStore(
    ({threads}) => threads[conversationId] ?? EMPTY_THREAD,
  )
  const timeOf = useMessageTime()
  const retractedIds = useMemo(
    () => new Set(items.flatMap(({id, deletedAt}) => (deletedAt ? id : []))),
    [items],
  )
  const fate = useFate(items, conversation, me?.id)
  const isGroup = conversation?.kind === 'group'

  const list = useRef<InvertedListHandle>(null)
  useImperativeHandle(ref, () => ({showRow: key => list.current?.showRow(key)}))
  useShownWhenSent(items[0], list)

  function labelOf({senderId, sender}: ChatMessage) {
    if (senderId === me?.id) return t('chat.youRetracted')
    if (!isGroup) return t('chat.messageRetracted')
    return t('chat.retractedNamed', {name: nameOfUser(sender, t)})
  }

  function renderRow(message: ChatMessage, index: number) {
    const {hasSeparator, isFirst, isLast} = runPlace(items, index, nextCursor !== null)
    const {id, senderId, sender} = message
    const mine = senderId === me?.id
    const ownFate = fate?.id === id ? fate.text : undefined
    return (
      <MessageRow
        {...presses}
        message={message}
        time={hasSeparator ? timeOf(message.createdAt) : undefined}
        fate={ownFate}
        mine={mine}
        myUserId={me?.id}
        showSenderName={isGroup && !mine && isFirst}
        showAvatar={isLast}
        avatar={(mine ? me?.avatar : undefined) ?? sender?.avatar ?? null}
        avatarSeed={senderId}
        firstInRun={isFirst}
        lastInRun={isLast && !ownFate}
        highlighted={id === highlightedId}
        nameOf={nameOf}
        quoteRetracted={retractedIds.has(message.replyTo?.id ?? '')}
        retractedLabel={message.deletedAt ? labelOf(message) : ''}
      />
    )
  }

  if (items.length === 0 && !loaded) {
    return (
      <View style={styles.middle}>
        <LogoSpinner size={40} />
      </View>
    )
  }
  if (items.length === 0 && error) return <LoadErrorState onRetry={onRetry} />
  return (
    <InvertedList
      ref={list}
      items={items}
      keyOf={keyOfMessage}
      guessHeight={guessHeight}
      renderRow={renderRow}
      belowNewest={<TypingLine conversation={conversation} />}
      aboveOldest={loadingOlder && <LogoSpinner size={20} style={styles.spinner} />}
      onOldestNear={nextCursor ? () => void loadOlderMessages(conversationId) : undefined}
    />
  )
}

/** A message keeps its row when the service's copy takes its place. */
export function keyOfMessage({id, clientId}: ChatMessage) {
  return clientId ?? id
}

/** Whoever sends something wants to see it, also from far up. */
function useShownWhenSent(
  newest: ChatMessage | undefined,
  list: RefObject<InvertedListHandle | null>,
) {
  const key = newest?.status === 'sending' ? keyOfMessage(newest) : undefined
  useEffect(() => {
    if (key) list.current?.showRow(key)
  }, [key, list])
}

const styles = StyleSheet.create({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  spinner: {alignSelf: 'center', margin: 16},
})
