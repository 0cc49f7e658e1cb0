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

/** Nothing was heard of these. One that the service has taken makes the old password wrong. */
let unanswered: {password: string; newPasswords: string[]} | undefined
onSignOut(() => {
  unanswered = undefined
})

export async function changePassword(
  change: VariablesOf<typeof ChangePasswordDocument>['input'],
): Promise<void> {
  const {newPassword} = change
  const newPasswords = unanswered?.password === change.password ? unanswered.newPasswords : []
  let {password} = change
  for (const wanted of newPasswords) if (await hasPassword(wanted)) password = wanted
  try {
    if (password !== newPassword) {
      const {auth} = await gql(ChangePasswordDocument, {input: {...change, password}})
      requireSuccess(auth?.changePassword, 'changePassword')
    }
  } catch (error) {
    if (!isUnanswered(error)) throw error
    unanswered = {password: change.password, newPasswords: [...newPasswords, newPassword]}
    if (!(await hasPassword(newPassword).catch(() => false))) throw error
  }
  unanswered = undefined
}
