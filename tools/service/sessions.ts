import {randomUUID} from 'node:crypto'

export type Tokens = {accessToken: string; refreshToken: string}

type Session = {
  tokens: Tokens
  /** The refresh token before. Its answer may have got lost, so it gives the same pair once more. */
  previous?: {refreshToken: string; acceptedUntil: number}
}

const GRACE_MS = 60_000

/** Hands out tokens: access tokens expire, refresh tokens work once. */
export function createSessions(tokenLifeMs: number) {
  const expiryOf = new Map<string, number>()
  const sessions = new Set<Session>()

  function newTokens(): Tokens {
    const tokens = {accessToken: randomUUID(), refreshToken: randomUUID()}
    expiryOf.set(tokens.accessToken, Date.now() + tokenLifeMs)
    return tokens
  }

  return {
    issue(): Tokens {
      const session = {tokens: newTokens()}
      sessions.add(session)
      return session.tokens
    },

    isValid: (accessToken: string) => (expiryOf.get(accessToken) ?? 0) > Date.now(),

    renew(refreshToken: string): Tokens | null {
      for (const session of sessions) {
        const {tokens, previous} = session
        if (tokens.refreshToken === refreshToken) {
          session.previous = {refreshToken, acceptedUntil: Date.now() + GRACE_MS}
          session.tokens = newTokens()
          return session.tokens
        }
        if (previous?.refreshToken === refreshToken && previous.acceptedUntil > Date.now()) {
          return tokens
        }
      }
      return null
    },

    end(accessToken: string) {
      expiryOf.delete(accessToken)
      for (const session of sessions) {
        if (session.tokens.accessToken === accessToken) sessions.delete(session)
      }
    },

    expireAccess: () => expiryOf.clear(),
    /** Every user has to sign in again. */
    endAll() {
      expiryOf.clear()
      sessions.clear()
    },
  }
}

export type Sessions = ReturnType<typeof createSessions>
