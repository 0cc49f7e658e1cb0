import {tokenStore} from '@/data/client/auth/tokenStore'
import {gql, mutateOnce} from '@/data/client/requests'
import {GetMyProfileDocument} from '@/data/operations/account'
import {OnboardDocument, RegisterDocument} from '@/data/operations/auth'
import {onboardVariables, registerVariables} from '../mappers/auth'
import {onSignOut} from '../session/onSignOut'
import {signupSession} from '../session/signupSession'
import {isUnanswered} from './outcome'
import {changePassword, hasPassword, isPasswordUnsure, signsIn} from './passwords'
import {takeTokens} from './takeTokens'

/** The account that this run of the app has registered: registering it again would be refused. */
let registered: {password: string; userId?: string} | undefined
// What was asked for, unless it was refused. The service may have done it, and would refuse it now.
let asked: {email: string; passwords: string[]} | undefined

onSignOut(forgetRegistration)

export function forgetRegistration() {
  registered = undefined
  asked = undefined
}

/** The address may be taken by nobody but the user. */
export function mayBeRegistered(email: string): boolean {
  return asked?.email === email
}

/** A name may be taken by nobody but the user: the answer got lost, or the phone ended the app. */
export async function hasUsername(username: string): Promise<boolean> {
  return (await gql(GetMyProfileDocument)).me.username === username.trim()
}

/** The account exists already, with another password. */
export class WrongPasswordError extends Error {}

/** Makes the account of the sign-up, or sees to it that the one there is has this password. */
export async function ensureRegistered(email: string, password: string) {
  const pendingUserId = signupSession.get()
  if (pendingUserId) return keepPassword(pendingUserId, password)

  if (!isProfileMissing()) registered = {password: await register(email.trim(), password)}
  const {me} = await gql(GetMyProfileDocument)
  registered = {password, ...registered, userId: me.id}
  signupSession.set(me.id)
  await keepPassword(me.id, password)
}

/** Gives the password with which the account was made. */
async function register(email: string, password: string): Promise<string> {
  try {
    const registering = gql(RegisterDocument, registerVariables(email, password))
    await takeTokens(registering.then(({auth}) => auth.register))
    asked = {email, passwords: [password]}
    return password
  } catch (error) {
    const passwords = mayBeRegistered(email) ? asked!.passwords : []
    if (isUnanswered(error)) asked = {email, passwords: [...passwords, password]}
    else for (const earlier of passwords) if (await signsIn(email, earlier)) return earlier
    throw error
  }
}

/** The last step of the sign-up. */
export async function takeUsername(userId: string, username: string) {
  try {
    const {auth} = await mutateOnce(OnboardDocument, onboardVariables(userId, username))
    if (auth?.onboard) tokenStore.set(auth.onboard)
  } catch (error) {
    if (isUnanswered(error) || !(await hasUsername(username))) throw error
  }
}

/** Registered, but its profile could not be read then. */
function isProfileMissing() {
  return registered !== undefined && !registered.userId && tokenStore.get().accessToken !== null
}

async function keepPassword(userId: string, password: string) {
  if (registered?.userId !== userId) {
    // After a restart nobody knows it any more but the service.
    if (!(await hasPassword(password))) throw new WrongPasswordError()
  } else if (registered.password !== password || isPasswordUnsure()) {
    await changePassword({userId, password: registered.password, newPassword: password})
  }
  registered = {userId, password}
}
