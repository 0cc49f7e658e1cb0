import type {ImageSource} from '@/data/repositories/records/images'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {signupSession} from '@/data/repositories/session/signupSession'
import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import {AVATARS} from './pictures'

export type MockUser = {
  id: string
  username: string
  fullName: string
  avatar: ImageSource | null
}

const SIGNUP_NAMES = 'signupNames'
const storage = getStorage('vellix-mock-backend')

/** The signed-in user of the mock world, by the name that the session or a sign-up remembers. */
export const ME: MockUser = {
  id: 'u-me',
  username: 'wren',
  fullName: 'Wren',
  avatar: AVATARS[0],
  ...rememberedNames(),
}

function rememberedNames() {
  const {user} = useSessionStore.getState()
  const names = user?.id === 'u-me' ? user : signupSession.get() && readJson(storage, SIGNUP_NAMES)
  const {username, fullName} = isRecord(names) ? names : {}
  return isText(username) && username && isText(fullName) ? {username, fullName} : {}
}

/** Until a sign-up ends in a session, nobody else does. */
export function rememberSignupNames({username, fullName}: Pick<MockUser, 'username' | 'fullName'>) {
  writeJson(storage, SIGNUP_NAMES, {username, fullName})
}

export function forgetSignupNames() {
  storage.remove(SIGNUP_NAMES)
}

const INES: MockUser = {
  id: 'u-2',
  username: 'ines.calder',
  fullName: 'Ines Calder',
  avatar: AVATARS[1],
}
const TOMAS: MockUser = {id: 'u-3', username: 'tomas', fullName: 'Tomas', avatar: AVATARS[2]}
const OLIVE: MockUser = {id: 'u-4', username: 'olivearchive', fullName: 'Olive', avatar: AVATARS[3]}

export const OTHER_USERS = [INES, TOMAS, OLIVE] as const
export const USERS: readonly MockUser[] = [ME, ...OTHER_USERS]

/** The app's own account: the first follower of everyone who signs up. */
export const OFFICIAL_ACCOUNT = {
  id: 'u-tavik',
  name: 'Tavik',
  username: 'tavik',
  avatar: null,
  isVerified: true,
  isFollowed: false,
}

/** The id of somebody who is known by name only. */
export function userIdOf(username: string): string {
  return `u-${username}`
}

/** Others may have been named by their names only, but everybody has one id. */
export function personIdOf(userId: string): string {
  return OTHER_USERS.find(({username}) => userIdOf(username) === userId)?.id ?? userId
}

type Appearance = {avatar: ImageSource | null; isVerified: boolean}

const appearances = new Map<string, Appearance>()

/** Whoever invents somebody shows their looks here, so that they look the same on their profile. */
export function introduce(userId: string, appearance: Appearance) {
  if (!appearances.has(userId)) appearances.set(userId, appearance)
}

export function appearanceOf(userId: string): Appearance | undefined {
  return appearances.get(userId)
}

/** Facts of the signed-in account that signing up and logging in change. */
export const mockMeAccount = {
  createdAt: '2024-05-14T09:00:00.000Z',
  signedUpAt: null as string | null,
}
export const mockPartnerSession = {active: false}
