/** An empty page ends nothing: the feed asks again for what the service is still choosing. */
export type ForYouRechargeState = {
  status: 'idle' | 'waiting' | 'given-up'
  /** Of this wait: how often the service had nothing yet, and how often asking failed. */
  answeredAttemptCount: number
  failureCount: number
}

export type ForYouRechargeAction =
  | {type: 'content-page' | 'reset' | 'revive'}
  | {type: 'empty-page' | 'request-failed'; isRecoveryRequest: boolean}

const FOR_YOU_RECHARGE_POLL_DELAYS_MS = [2000, 4000, 8000, 8000, 8000, 8000, 8000]
const FOR_YOU_RECHARGE_MAX_FAILURES = 15

const MAX_EMPTY_ANSWERS = FOR_YOU_RECHARGE_POLL_DELAYS_MS.length

export const INITIAL_FOR_YOU_RECHARGE_STATE: ForYouRechargeState = {
  status: 'idle',
  answeredAttemptCount: 0,
  failureCount: 0,
}
const FRESH_WAIT: ForYouRechargeState = {...INITIAL_FOR_YOU_RECHARGE_STATE, status: 'waiting'}

export function forYouRechargeReducer(
  state: ForYouRechargeState,
  action: ForYouRechargeAction,
): ForYouRechargeState {
  switch (action.type) {
    case 'content-page':
    case 'reset':
      return state.status === 'idle' ? state : INITIAL_FOR_YOU_RECHARGE_STATE
    case 'revive':
      return state.status === 'given-up' ? FRESH_WAIT : state
    case 'empty-page':
      if (action.isRecoveryRequest) {
        return afterAttempt({...state, answeredAttemptCount: state.answeredAttemptCount + 1})
      }
      return state.status === 'given-up' ? state : FRESH_WAIT
    case 'request-failed':
      if (!action.isRecoveryRequest) return state
      return afterAttempt({...state, failureCount: state.failureCount + 1})
  }
}

function afterAttempt(state: ForYouRechargeState): ForYouRechargeState {
  return {...state, status: isSpent(state) ? 'given-up' : 'waiting'}
}

function isSpent({answeredAttemptCount, failureCount}: ForYouRechargeState) {
  return answeredAttemptCount >= MAX_EMPTY_ANSWERS || failureCount >= FOR_YOU_RECHARGE_MAX_FAILURES
}

/** How long to wait before asking again, if at all. */
export function getForYouRechargePollDelayMs(state: ForYouRechargeState): number | undefined {
  if (state.status !== 'waiting' || isSpent(state)) return undefined
  const attempts = Math.max(state.answeredAttemptCount, state.failureCount)
  return FOR_YOU_RECHARGE_POLL_DELAYS_MS[Math.min(attempts, MAX_EMPTY_ANSWERS - 1)]
}
