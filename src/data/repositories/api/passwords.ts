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

async function hasPassword(password: string): Promise<boolean> {
  const {me} = await gql(GetMyProfileDocument)
  return signsIn(me.email, password)
}

/** The one that the user's account opens with. */
export async function findPassword(passwords: readonly string[]): Promise<string | undefined> {
  for (const password of passwords) if (await hasPassword(password)) return password
  return undefined
}

/** Nothing was heard of these. One that the service has taken makes the old password wrong. */
let unanswered: {password: string; newPasswords: string[]} | undefined
onSignOut(() => {
  unanswered = undefined
})

export async function changePassword(
  change: VariablesOf<typeof ChangePasswordDocument>['input'],
): Promise<void> {
  const {newPassword} = change
  const sent = unanswered?.password === change.password ? unanswered.newPasswords : []
  const taken = await findPassword(sent)
  if (taken !== newPassword) {
    try {
      const input = {...change, password: taken ?? change.password}
      const {auth} = await gql(ChangePasswordDocument, {input})
      requireSuccess(auth?.changePassword, 'changePassword')
    } catch (error) {
      if (!isUnanswered(error)) throw error
      const newPasswords = [...new Set([...sent, newPassword])]
      unanswered = {password: change.password, newPasswords}
      if (!(await hasPassword(newPassword).catch(() => false))) throw error
    }
  }
  unanswered = undefined
}
