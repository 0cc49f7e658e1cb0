import {randomUUID} from 'node:crypto'

export type Tokens = {accessToken: string; refreshToken: string}

/** Hands out tokens: access tokens expire, refresh tokens work once. */
export function createSessions(tokenLifeMs: number) {
  const expiryOf = new Map<string, number>()
  const refreshTokens = new Set<string>()

  function issue(): Tokens {
    const tokens = {accessToken: randomUUID(), refreshToken: randomUUID()}
    expiryOf.set(tokens.accessToken, Date.now() + tokenLifeMs)
    refreshTokens.add(tokens.refreshToken)
    return tokens
  }

  return {
    issue,
    isValid: (accessToken: string) => (expiryOf.get(accessToken) ?? 0) > Date.now(),
    renew: (refreshToken: string) => (refreshTokens.delete(refreshToken) ? issue() : null),
    expireAccess: () => expiryOf.clear(),
    /** Every user has to sign in again. */
    endAll() {
      expiryOf.clear()
      refreshTokens.clear()
    },
  }
}

export type Sessions = ReturnType<typeof createSessions>
