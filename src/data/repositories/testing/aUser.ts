import type {MeSummary} from '../records/users'

/** Somebody to sign in as. */
export function aUser(id: string, details: Partial<MeSummary> = {}): MeSummary {
  return {id, username: id, fullName: id, avatar: null, hasVerifiedProfile: false, ...details}
}
