import type {ApiError} from '@/data/client/apiError'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {gql} from '@/data/client/requests'
import {GetMyProfileDocument} from '@/data/operations/account'
import {LoginDocument, RegisterDocument} from '@/data/operations/auth'
import {classifyLoginError} from '../loginErrors'
import {registerVariables} from '../mappers/auth'
import {onSignOut} from '../session/onSignOut'
import {signupSession} from '../session/signupSession'
import {changePassword} from './ApiAccountRepository'

/** The account that this run of the app has registered: registering it again would be refused. */
let registered: {password: string; userId?: string} | undefined

onSignOut(forgetRegistration)

export function forgetRegistration() {
  registered = undefined
}

/** The account exists already, with another password. */
export class WrongPasswordError extends Error {}

/** Makes the account of the sign-up, or sees to it that the one there is has this password. */
export async function ensureRegistered(email: string, password: string) {
  const pendingUserId = signupSession.get()
  if (pendingUserId) return keepPassword(pendingUserId, password)

  if (!isProfileMissing()) {
    const {auth} = await gql(RegisterDocument, registerVariables(email, password))
    tokenStore.set(auth.register)
    registered = {password}
  }
  const {me} = await gql(GetMyProfileDocument)
  registered = {password, ...registered, userId: me.id}
  signupSession.set(me.id)
  await keepPassword(me.id, password)
}

/** Registered, but its profile could not be read then. */
function isProfileMissing() {
  return registered !== undefined && !registered.userId && tokenStore.get().accessToken !== null
}

async function keepPassword(userId: string, password: string) {
  if (registered?.userId !== userId) return confirmPassword(userId, password)
  if (registered.password === password) return

  await changePassword({userId, password: registered.password, newPassword: password})
  registered = {userId, password}
}

/** After a restart nobody knows the password any more but the service. */
async function confirmPassword(userId: string, password: string) {
  const {me} = await gql(GetMyProfileDocument)
  const {auth} = await gql(LoginDocument, {input: {identifier: me.email, password}}).catch(
    (error: ApiError) => {
      throw classifyLoginError(error) === 'invalidCredentials' ? new WrongPasswordError() : error
    },
  )
  tokenStore.set(auth.login)
  registered = {userId, password}
}
