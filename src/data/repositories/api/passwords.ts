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

/** Asked for without an answer: if the service has taken it, it calls the old one wrong from then on. */
let unansweredPassword: string | undefined
onSignOut(() => {
  unansweredPassword = undefined
})

export async function changePassword(input: VariablesOf<typeof ChangePasswordDocument>['input']) {
  try {
    const {auth} = await gql(ChangePasswordDocument, {input})
    requireSuccess(auth?.changePassword, 'changePassword')
  } catch (error) {
    if (isUnanswered(error)) unansweredPassword = input.newPassword
    const mayBeChanged = input.newPassword === unansweredPassword
    if (!mayBeChanged || !(await hasPassword(input.newPassword).catch(() => false))) throw error
  }
}
