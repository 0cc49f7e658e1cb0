import type {Exchange} from '@urql/core'
import {authExchange} from '@urql/exchange-auth'
import {
  addAuthToOperation,
  didAuthError,
  toAuthState,
  tokenSentWith,
  willAuthError,
} from './authRules'
import {refreshTokens} from './refreshTokens'
import {tokenStore} from './tokenStore'

/**
 * Adds the access token, and renews it once when the service refuses it. An exchange whose client
 * was replaced gets no token: what it still holds was asked for by another user.
 */
export function authenticationExchange(isInUse: () => boolean): Exchange {
  const getAuth = () => (isInUse() ? toAuthState(tokenStore.get().accessToken) : undefined)
  let refusedToken: string | undefined

  return authExchange(async () => {
    await tokenStore.whenReady()
    return {
      addAuthToOperation: operation => addAuthToOperation(operation, getAuth()),
      willAuthError: operation => isInUse() && willAuthError(operation, getAuth()),
      didAuthError(error, operation) {
        const isRefused = isInUse() && didAuthError(error, operation)
        if (isRefused) refusedToken = tokenSentWith(operation)
        return isRefused
      },
      async refreshAuth() {
        const {accessToken} = tokenStore.get()
        // A late refusal of an earlier token says nothing about the new one.
        if (!accessToken || accessToken === refusedToken) await refreshTokens()
      },
    }
  })
}
