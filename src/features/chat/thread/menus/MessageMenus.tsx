import type {ChatMessage} from '@/data/repositories/records/chat'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useLastPresent} from '@/platform/useLastPresent'
import {SheetMenuModal} from '@/ui/sheets'
import {toggleReaction} from '../../store/changing'
import {useChatStore} from '../../store/chatStore'
import {ChatForwardSheet} from './ChatForwardSheet'
import {ChatMessageSheet} from './ChatMessageSheet'
import {useFailedMenu} from './useFailedMenu'
import {useMessageMenu} from './useMessageMenu'

/** Which sheet is up, and the message that it is about. */
export type MessageMenu = {kind: 'message' | 'failed' | 'forward'; message: ChatMessage}

type MessageMenusProps = {
  menu: MessageMenu | null
  onMenu: (menu: MessageMenu | null) => void
  canWrite: boolean
  onReply: (message: ChatMessage) => void
  onEdit: (message: ChatMessage) => void
}

/** All that rises from below when a message is held, or one that failed is tapped. */
export function MessageMenus({menu, onMenu, canWrite, onReply, onEdit}: MessageMenusProps) {
  const myUserId = useCurrentUser()?.id
  // A sheet keeps its rows while it leaves.
  const message = useLastPresent(menu?.message ?? null)
  const close = () => onMenu(null)
  const rows = useMessageMenu(message, {
    canWrite,
    onReply: () => message && onReply(message),
    onEdit: () => message && onEdit(message),
    onForward: () => message && onMenu({kind: 'forward', message}),
  })
  const failedRows = useFailedMenu(message)
  const isSettled = message?.status === 'sent' && message.deletedAt === null
  const ownReactions = message?.reactions.filter(({userIds}) => userIds.includes(myUserId ?? ''))

  return (
    <>
      <ChatMessageSheet
        visible={menu?.kind === 'message'}
        onClose={close}
        showReactions={isSettled && canWrite}
        reactedEmojis={ownReactions?.map(({emoji}) => emoji) ?? []}
        onReact={emoji => message && toggleReaction(latest(message), emoji)}
        groups={rows}
      />
      <SheetMenuModal
        visible={menu?.kind === 'failed'}
        onClose={close}
        awaitDismiss
        groups={failedRows}
      />
      <ChatForwardSheet
        message={menu?.kind === 'forward' ? menu.message : null}
        myUserId={myUserId}
        onClose={close}
      />
    </>
  )
}

/** The message may have changed while the sheet was up. */
function latest(message: ChatMessage): ChatMessage {
  const {items = []} = useChatStore.getState().threads[message.conversationId] ?? {}
  return items.find(({id}) => id === message.id) ?? message
}
