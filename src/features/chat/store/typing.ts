import {CHAT_TYPING_THROTTLE_MS, CHAT_TYPING_TTL_MS} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {useChatStore} from './chatStore'

type Typing = ReturnType<typeof useChatStore.getState>['typing']

/** A little later than the mark itself, so that it has expired for sure. */
const CLEANUP_DELAY_MS = CHAT_TYPING_TTL_MS + 50

/** Who types in a conversation right now. */
export function typingUserIds({typing}: {typing: Typing}, conversationId: string): string[] {
  const now = Date.now()
  return Object.entries(typing[conversationId] ?? {}).flatMap(([userId, expiry]) =>
    expiry > now ? userId : [],
  )
}

export function noteTyping(conversationId: string, userId: string) {
  useChatStore.setState(({typing}) => ({
    typing: {
      ...typing,
      [conversationId]: {...typing[conversationId], [userId]: Date.now() + CHAT_TYPING_TTL_MS},
    },
  }))
  setTimeout(() => {
    // Whoever goes on typing has a later mark, with a timer of its own.
    const expiry = useChatStore.getState().typing[conversationId]?.[userId] ?? Infinity
    if (expiry <= Date.now()) forgetTyping(conversationId, userId)
  }, CLEANUP_DELAY_MS)
}

export function forgetTyping(conversationId: string, userId: string) {
  const {typing} = useChatStore.getState()
  if (!typing[conversationId]?.[userId]) return
  const {[userId]: _expiry, ...others} = typing[conversationId]
  useChatStore.setState({typing: {...typing, [conversationId]: others}})
}

const lastSignals = new Map<string, number>()

/** Tells the others that the user types, but not with every letter. */
export function notifyTyping(conversationId: string) {
  const now = Date.now()
  const lastSignal = lastSignals.get(conversationId) ?? -Infinity
  if (now - lastSignal < CHAT_TYPING_THROTTLE_MS) return
  lastSignals.set(conversationId, now)
  repositories.chat.sendTyping(conversationId).catch(() => {
    // Nobody misses it.
  })
}
