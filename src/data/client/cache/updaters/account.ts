import {isRecord} from '@/platform/isRecord'
import type {UpdaterCache} from '../config'
import {asId, asRecord, asText, inputOf, plainValues, type Input} from './input'

const SOCIAL_LINKS = [
  'instagram',
  'spotify',
  'tikTok',
  'twitter',
  'wechat',
  'facebook',
  'telegram',
  'qq',
  'dovi',
]

export function updateCurrentUserAge(cache: UpdaterCache, variables: unknown) {
  writeCurrentUserField(cache, variables, 'age')
}

export function updateCurrentUserGender(cache: UpdaterCache, variables: unknown) {
  writeCurrentUserField(cache, variables, 'gender')
}

export function updateUserProfileDetails(cache: UpdaterCache, variables: unknown) {
  const input = inputOf(variables)
  const id = asId(input.userId)
  if (id === undefined) return
  const shared = {
    ...plainValues(input, ['bio', 'fullName', 'websiteUrl']),
    ...socialLinksOf(input),
  }
  const own = plainValues(input, ['birthday', 'countryCode', 'email'])
  writeIfHeld(cache, `User:${id}`, {...shared, ...own})
  writeIfHeld(cache, `UserPublicProfile:${id}`, shared)
}

export function updateUsername(cache: UpdaterCache, result: unknown) {
  const {id: givenId, username: givenName} = asRecord(result)
  const id = asId(givenId)
  const username = asText(givenName)
  if (id === undefined || username === undefined) return
  writeIfHeld(cache, `User:${id}`, {username})
  writeIfHeld(cache, `UserPublicProfile:${id}`, {username})
}

export function updateAvatar(cache: UpdaterCache, result: unknown) {
  const {id: givenId, avatarUrl} = asRecord(result)
  const id = asId(givenId)
  if (id === undefined) return
  writeIfHeld(cache, `User:${id}`, {avatarUrl: asText(avatarUrl) ?? null})
  writeIfHeld(cache, `UserPublicProfile:${id}`, {avatarUrl: asText(avatarUrl) ?? null})
}

function writeCurrentUserField(cache: UpdaterCache, variables: unknown, field: string) {
  const input = inputOf(variables)
  const id = asId(input.userId)
  if (id !== undefined) writeIfHeld(cache, `User:${id}`, plainValues(input, [field]))
}

function writeIfHeld(cache: UpdaterCache, key: string, fields: Input) {
  const isHeld = cache.readFieldByKey(key, 'id') !== undefined
  if (isHeld && Object.keys(fields).length > 0) cache.writeEntityByKey(key, fields)
}

function socialLinksOf({socialLinks}: Input): Input {
  if (!isRecord(socialLinks)) return {}
  const links = plainValues(socialLinks, SOCIAL_LINKS)
  // The service leaves the links alone unless one of these four is given.
  if (!SOCIAL_LINKS.slice(0, 4).some(name => name in links)) return {}
  const none = Object.fromEntries(SOCIAL_LINKS.map(name => [name, null]))
  const addresses = {instagramUrl: null, tiktokUrl: null, twitterUrl: null}
  return {socialLinks: {__typename: 'UserProfileSocialLinks', ...none, ...addresses, ...links}}
}
