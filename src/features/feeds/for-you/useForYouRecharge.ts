import {useEffect, useEffectEvent, useReducer, useRef} from 'react'
import type {SettleNotice} from '@/data/client/lists/paginatedQuery'
import {onAppStateChange} from '@/platform/device'
import {
  forYouRechargeReducer,
  getForYouRechargePollDelayMs,
  INITIAL_FOR_YOU_RECHARGE_STATE,
} from './recharge'

/** Knows how the feed's requests end, and which of them the recharge has sent itself. */
export function useForYouRecharge() {
  const [state, dispatch] = useReducer(forYouRechargeReducer, INITIAL_FOR_YOU_RECHARGE_STATE)
  const isRecovering = useRef(false)
  const hasRequestFailed = useRef(false)

  return {
    state,
    dispatch,
    /** A request that was not the recharge's own was the last to end, and failed. */
    hasRequestFailed: () => hasRequestFailed.current,

    /** Tells whether this is such a failure, and the first in a row. */
    settle(notice: SettleNotice): boolean {
      const isRecoveryRequest = isRecovering.current
      const hadFailed = hasRequestFailed.current
      isRecovering.current = false
      hasRequestFailed.current = notice.status === 'error' && !isRecoveryRequest

      if (notice.status === 'error') dispatch({type: 'request-failed', isRecoveryRequest})
      else if (notice.itemCount > 0) dispatch({type: 'content-page'})
      else dispatch({type: 'empty-page', isRecoveryRequest})
      return hasRequestFailed.current && !hadFailed
    },

    /** Gives what `request` says: whether it was sent. */
    send(request: () => boolean, {isRecovery}: {isRecovery: boolean}): boolean {
      const wasRecovering = isRecovering.current
      // Before the request, as the cache may answer at once.
      isRecovering.current = isRecovery
      const isSent = request()
      if (!isSent) isRecovering.current = wasRecovering
      return isSent
    },

    forget() {
      isRecovering.current = false
      hasRequestFailed.current = false
    },
  }
}

type Asking = {
  askAgain: () => boolean
  /** Another request is under way. */
  isBusy: boolean
  /** The feed is in use, and its page shows. */
  isActive: boolean
}

/** Asks for more after ever longer waits, and at once when the user comes back to the app. */
export function useRechargeRequests(
  {state, dispatch, send, hasRequestFailed}: ReturnType<typeof useForYouRecharge>,
  {askAgain, isBusy, isActive}: Asking,
) {
  const recover = useEffectEvent(() => void send(askAgain, {isRecovery: true}))

  const delay = getForYouRechargePollDelayMs(state)
  useEffect(() => {
    if (delay === undefined || isBusy) return
    const timer = setTimeout(() => recover(), delay)
    return () => clearTimeout(timer)
    // Each empty answer starts a wait of its own, also where it is as long as the last.
  }, [state, delay, isBusy])

  const revive = useEffectEvent(() => {
    const isWaiting = state.status !== 'idle'
    if (isWaiting) dispatch({type: 'revive'})
    if (isWaiting || hasRequestFailed()) send(askAgain, {isRecovery: true})
  })
  useEffect(() => {
    if (isActive) return onAppStateChange(isForeground => isForeground && revive())
  }, [isActive])
}
