import type {EditableProfile} from '@/data/repositories/records/account'
import type {TextKey} from '@/i18n/texts'

export const MAX_BIO_LENGTH = 240
export const MAX_PROFILE_FIELD_LENGTH = 100
const MAX_SOCIAL_LINKS = 2

/** With or without http(s), without a port: a host with a name at its end, then any path. */
const WEBSITE_PATTERN =
  /^(?:https?:\/\/)?(?:[a-z0-9](?:[a-z0-9-]{0,61}[a-z0-9])?\.)+[a-z]{2,63}(?:[/?#]\S*)?$/i

/** How a profile that is to be saved differs from what was typed. */
export function toProfile(form: EditableProfile): EditableProfile {
  const {username, fullName, bio, websiteUrl, socialLinks} = form
  const links = Object.entries(socialLinks).map(([network, handle]) => [network, handle.trim()])
  return {
    username: username.trim(),
    fullName: fullName.trim(),
    bio: bio.trim(),
    websiteUrl: websiteUrl.trim(),
    socialLinks: Object.fromEntries(links) as EditableProfile['socialLinks'],
  }
}

type ProfileErrors = Partial<Record<keyof EditableProfile, TextKey>>

/** The key of each field's error. */
export function validateProfile(form: EditableProfile): ProfileErrors {
  const {username, fullName, bio, websiteUrl, socialLinks} = toProfile(form)
  const handles = Object.values(socialLinks)
  const isTooLong = (text: string) => text.length > MAX_PROFILE_FIELD_LENGTH
  const isWebsite = websiteUrl === '' || WEBSITE_PATTERN.test(websiteUrl)

  const errors: ProfileErrors = {}
  if (!username || isTooLong(username)) errors.username = 'postLogin.username.required'
  if (!fullName || isTooLong(fullName)) errors.fullName = 'errors.fullNameRequired'
  if (bio.length > MAX_BIO_LENGTH) errors.bio = 'errors.pleaseTryAgain'
  if (!isWebsite || isTooLong(websiteUrl)) errors.websiteUrl = 'errors.invalidUrl'
  // Only pasted addresses are that long.
  if (handles.some(isTooLong)) errors.socialLinks = 'errors.invalidUrl'

  const isComplete = Object.keys(errors).length === 0
  const hasTooMany = handles.filter(Boolean).length > MAX_SOCIAL_LINKS
  return isComplete && hasTooMany ? {socialLinks: 'errors.maxTwoSocials'} : errors
}

/** As typed: a blank at the end counts, too. */
export function isSameProfile(one: EditableProfile, other: EditableProfile): boolean {
  const {socialLinks: links, ...fields} = one
  return (
    Object.entries(fields).every(([name, text]) => other[name as keyof typeof fields] === text) &&
    Object.entries(links).every(
      ([network, handle]) => other.socialLinks[network as keyof typeof links] === handle,
    )
  )
}
