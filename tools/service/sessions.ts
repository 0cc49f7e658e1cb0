import {randomUUID} from 'node:crypto'
import {ME} from '@/data/mock/people'

export type Tokens = {accessToken: string; refreshToken: string}

type Session = {
  userId: string
  tokens: Tokens
  /** The refresh token before. Its answer may have got lost, so it gives the same pair once more. */
  previous?: {refreshToken: string; acceptedUntil: number}
}

const GRACE_MS = 60_000

/** Hands out tokens: access tokens expire, refresh tokens work once. */
export function createSessions(tokenLifeMs: number) {
  const access = new Map<string, {userId: string; expiresAt: number}>()
  const sessions = new Set<Session>()

  function newTokens(userId: string): Tokens {
    const tokens = {accessToken: randomUUID(), refreshToken: randomUUID()}
    access.set(tokens.accessToken, {userId, expiresAt: Date.now() + tokenLifeMs})
    return tokens
  }

  return {
    issue(userId = ME.id): Tokens {
      const session = {userId, tokens: newTokens(userId)}
      sessions.add(session)
      return session.tokens
    },

    /** Whose token it is, while it is good. */
    userOf(accessToken: string): string | undefined {
      const {userId, expiresAt = 0} = access.get(accessToken) ?? {}
      return expiresAt > Date.now() ? userId : undefined
    },

    isSignedIn: (userId: string) => [...sessions].some(session => session.userId === userId),

    renew(refreshToken: string): Tokens | null {
      for (const session of sessions) {
        const {tokens, previous} = session
        if (tokens.refreshToken === refreshToken) {
          session.previous = {refreshToken, acceptedUntil: Date.now() + GRACE_MS}
          session.tokens = newTokens(session.userId)
          return session.tokens
        }
        if (previous?.refreshToken === refreshToken && previous.acceptedUntil > Date.now()) {
          return tokens
        }
      }
      return null
    },

    end(accessToken: string) {
      access.delete(accessToken)
      for (const session of sessions) {
        if (session.tokens.accessToken === accessToken) sessions.delete(session)
      }
    },

    expireAccess: () => access.clear(),
    /** Every user has to sign in again. */
    endAll() {
      access.clear()
      sessions.clear()
    },
  }
}

export type Sessions = ReturnType<typeof createSessions>
