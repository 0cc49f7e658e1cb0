import {repositories} from '@/data/repositories/repositories'
import {isAppActive, onAppStateChange} from '@/platform/device'
import {forgetChats, useChatStore} from '../store/chatStore'
import {refreshConversations} from '../store/conversationPages'
import {onEvent} from '../store/events'
import {refreshThread} from '../store/loading'
import {markConversationRead, refreshUnreadTotal} from '../store/reading'
import {EMPTY_THREAD, hasGap} from '../store/thread'

const THREAD_POLL_MS = 5000
const LIST_RELOAD_MS = 300_000

let stop: (() => void) | undefined

/** Keeps the conversations up to date for as long as somebody is signed in. */
export function startChatSync() {
  if (stop) return
  const {chat} = repositories
  let isSilent = true
  const stopListening = chat.subscribe(event => {
    if (event.type !== 'connection') isSilent = false
    onEvent(event)
  })
  void refreshUnreadTotal()

  const stopWatching = onAppStateChange(isActive => {
    if (!isActive) return
    chat.reconnect()
    reloadList()
    // What has come meanwhile is seen now.
    const {activeConversationId} = useChatStore.getState()
    if (activeConversationId) markConversationRead(activeConversationId)
  })
  const threadPoll = setInterval(pollThread, THREAD_POLL_MS)
  const listReload = setInterval(() => {
    if (!isAppActive()) return
    // So long a silence may mean that the line has died unnoticed. A new one brings the list along.
    if (isSilent && useChatStore.getState().connected) chat.reconnect()
    else reloadList()
    isSilent = true
  }, LIST_RELOAD_MS)

  stop = () => {
    stopListening()
    stopWatching()
    clearInterval(threadPoll)
    clearInterval(listReload)
  }
}

export function stopChatSync() {
  stop?.()
  stop = undefined
  forgetChats()
}

function reloadList() {
  void refreshConversations()
  void refreshUnreadTotal()
}

/** Stands in for the service's events while the line is down, and for an answer that did not come. */
function pollThread() {
  const {connected, activeConversationId, threads} = useChatStore.getState()
  if (!activeConversationId || !isAppActive()) return
  const thread = threads[activeConversationId] ?? EMPTY_THREAD
  if (!connected || thread.error) void refreshThread(activeConversationId)
  // Messages missing before an own one: the line has died unnoticed. The next one catches up.
  else if (hasGap(thread)) repositories.chat.reconnect()
}
