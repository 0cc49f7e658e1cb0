import {CLIENT_HEADERS, USER_AGENT} from '@/data/client/auth/clientIdentity'
import {refreshTokens} from '@/data/client/auth/refreshTokens'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {apiPool, apiSettled, currentApiUrl} from '@/data/client/endpoints/apiEndpoints'
import {openEventStream} from '@/platform/connection/eventStream'
import type {ChatStreamEvent} from '../records/chat'
import {onSignOut} from '../session/onSignOut'
import {parseStreamEvent} from './chatStreamEvents'

type Listener = (event: ChatStreamEvent) => void

const SHORTEST_PAUSE_MS = 1000
const LONGEST_PAUSE_MS = 4999

/** The live connection to the service, open for as long as somebody listens. */
export class ChatRealtime {
  private readonly listeners = new Set<Listener>()
  private closeStream: (() => void) | undefined
  private retryTimer: ReturnType<typeof setTimeout> | undefined
  /** Where the service goes on after a break. */
  private lastEventId: string | null = null
  private isOpen = false

  constructor() {
    apiPool?.subscribe(() => this.reconnect())
    onSignOut(() => {
      // Not a single event more: the next user would go on from it.
      this.disconnect()
      this.lastEventId = null
    })
  }

  subscribe(listener: Listener): () => void {
    this.listeners.add(listener)
    if (this.listeners.size === 1) void this.connect()
    return () => {
      if (this.listeners.delete(listener) && this.listeners.size === 0) this.disconnect()
    }
  }

  reconnect() {
    if (this.listeners.size === 0) return
    this.disconnect()
    void this.connect()
  }

  private async connect() {
    if (!currentApiUrl() || this.listeners.size === 0) return
    await tokenStore.whenReady()
    await apiSettled()

    const apiUrl = currentApiUrl()
    const {accessToken} = tokenStore.get()
    if (!apiUrl || !accessToken || this.listeners.size === 0 || this.closeStream) return
    this.closeStream = openEventStream(
      {
        url: chatStreamUrl(apiUrl),
        headers: {
          ...CLIENT_HEADERS,
          'User-Agent': USER_AGENT,
          Authorization: `Bearer ${accessToken}`,
        },
        lastEventId: this.lastEventId,
      },
      {
        onOpen: () => this.reportOpen(true),
        onEvent: ({event = '', id, data}) => this.receive(event, id, data),
        onError: status => this.recover(status === 401 ? accessToken : undefined),
      },
    )
  }

  private disconnect() {
    clearTimeout(this.retryTimer)
    this.retryTimer = undefined
    this.closeStream?.()
    this.closeStream = undefined
    this.reportOpen(false)
  }

  private receive(name: string, id: string | undefined, data: string) {
    if (name === 'message.created' && id) this.lastEventId = id
    const event = parseStreamEvent(name, data)
    if (event) this.emit(event)
  }

  private recover(refusedToken: string | undefined) {
    this.closeStream = undefined
    this.reportOpen(false)
    this.scheduleRetry(refusedToken)
  }

  private scheduleRetry(refusedToken: string | undefined) {
    if (this.listeners.size === 0 || this.retryTimer !== undefined) return
    // All phones of a service that went down must not come back at the same moment.
    const pause = SHORTEST_PAUSE_MS + Math.random() * (LONGEST_PAUSE_MS - SHORTEST_PAUSE_MS)
    this.retryTimer = setTimeout(() => void this.retry(refusedToken), pause)
  }

  private async retry(refusedToken: string | undefined) {
    this.retryTimer = undefined
    // A request may have renewed it meanwhile.
    const isRefused = tokenStore.get().accessToken === refusedToken
    if (!isRefused || (await refreshTokens())) return this.connect()
    // Only the network may have been in the way: the session is over when its tokens are gone.
    if (tokenStore.get().refreshToken) this.scheduleRetry(refusedToken)
  }

  private reportOpen(isOpen: boolean) {
    if (this.isOpen === isOpen) return
    this.isOpen = isOpen
    this.emit({type: 'connection', state: isOpen ? 'open' : 'closed'})
  }

  private emit(event: ChatStreamEvent) {
    for (const listener of this.listeners) {
      try {
        listener(event)
      } catch (error) {
        console.warn('[chat] 实时事件处理出错', error)
      }
    }
  }
}

export function chatStreamUrl(apiUrl: string): string {
  return `${apiUrl.replace(/\/graphql\/?$/, '').replace(/\/$/, '')}/chat/stream`
}
