import {toApiError} from '@/data/client/apiError'
import {gql} from '@/data/client/requests'
import {ChangePasswordDocument, GetMyProfileDocument} from '@/data/operations/account'
import {LoginDocument} from '@/data/operations/auth'
import type {VariablesOf} from '@/data/operations/document'
import {classifyLoginError} from '../loginErrors'
import {loginVariables} from '../mappers/auth'
import type {LoginCredentials} from '../records/auth'
import {onSignOut} from '../session/onSignOut'
import {isUnanswered, requireSuccess} from './outcome'
import {takeTokens} from './takeTokens'

export async function logIn(credentials: LoginCredentials) {
  const loggingIn = gql(LoginDocument, loginVariables(credentials))
  await takeTokens(loggingIn.then(({auth}) => auth.login))
}

export async function signsIn(identifier: string, password: string): Promise<boolean> {
  try {
    await logIn({identifier, password})
    return true
  } catch (error) {
    if (classifyLoginError(toApiError(error)) === 'invalidCredentials') return false
    throw error
  }
}

/** Whether the user's account opens with it. */
export async function hasPassword(password: string): Promise<boolean> {
  const {me} = await gql(GetMyProfileDocument)
  return signsIn(me.email, password)
}

/** The old one, then those of which nothing was heard: only the service knows which one counts. */
let candidates: readonly string[] = []
onSignOut(() => {
  candidates = []
})

export const isPasswordUnsure = () => candidates.length > 0

export async function changePassword(
  change: VariablesOf<typeof ChangePasswordDocument>['input'],
): Promise<void> {
  const {newPassword} = change
  const sent = candidates[0] === change.password ? candidates : []
  const current = await findPassword(sent)
  if (current !== newPassword) {
    try {
      const input = {...change, password: current ?? change.password}
      const {auth} = await gql(ChangePasswordDocument, {input})
      requireSuccess(auth?.changePassword, 'changePassword')
    } catch (error) {
      if (!isUnanswered(error)) throw error
      candidates = [...new Set([change.password, ...sent, newPassword])]
      if (!(await hasPassword(newPassword).catch(() => false))) throw error
    }
  }
  candidates = []
}

async function findPassword(passwords: readonly string[]): Promise<string | undefined> {
  for (const password of passwords) if (await hasPassword(password)) return password
  return undefined
}
