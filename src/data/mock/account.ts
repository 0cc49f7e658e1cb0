import {DEFAULT_CONTENT_FILTERING} from '@/data/repositories/contentFiltering'
import type {
  AccountDetailsInfo,
  ContentFilterLevel,
  ContentFilterSettings,
  EditableProfile,
} from '@/data/repositories/records/account'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import {forgetSignupNames, ME, rememberSignupNames} from './people'
import {AVATARS} from './pictures'

/** The mock account's own address comes first. */
export const EXISTING_EMAILS = ['wren@tavik.example', 'demo@tavik.example'] as const

let editableProfile: EditableProfile | null = null

export function getMockEditableProfile(): EditableProfile {
  editableProfile ??= firstProfile()
  return {...editableProfile, socialLinks: {...editableProfile.socialLinks}}
}

function firstProfile(): EditableProfile {
  const user = useSessionStore.getState().user
  return {
    username: user?.username ?? '',
    fullName: user?.fullName ?? '',
    bio: '',
    websiteUrl: '',
    socialLinks: {
      instagram: 'wrenly',
      twitter: '',
      tikTok: '',
      spotify: '',
      wechat: '',
      facebook: '',
      telegram: '',
      qq: '',
      dovi: '',
    },
  }
}

/** Takes the input of a profile update. Whoever shows the mock user from now on shows the new names. */
export function updateMockProfile(input: Record<string, unknown>) {
  const before = getMockEditableProfile()
  const textIn = (field: 'username' | 'fullName' | 'bio' | 'websiteUrl') => {
    const text = input[field]
    return isText(text) ? text.trim() : before[field]
  }
  const links = isRecord(input.socialLinks) ? input.socialLinks : {}
  editableProfile = {
    username: textIn('username') || ME.username,
    fullName: textIn('fullName') || ME.fullName,
    bio: textIn('bio'),
    websiteUrl: textIn('websiteUrl'),
    socialLinks: {...before.socialLinks, ...links},
  }
  ME.username = editableProfile.username
  ME.fullName = editableProfile.fullName
  rememberSignupNames(ME)
}

const FIRST_DETAILS: AccountDetailsInfo = {
  email: EXISTING_EMAILS[0],
  phoneNumber: null,
  birthday: '1985-07-19',
  countryCode: 'CN',
}
let accountDetails = FIRST_DETAILS

export function getMockAccountDetails(): AccountDetailsInfo {
  return accountDetails
}

/** Takes the input of a profile update; what it leaves out stays. */
export function applyMockAccountDetailsUpdate(input: Record<string, unknown>) {
  const {email, birthday, countryCode} = input
  accountDetails = {
    ...accountDetails,
    ...(typeof email === 'string' && {email}),
    ...(typeof birthday === 'string' && {birthday}),
    ...(typeof countryCode === 'string' && {countryCode}),
  }
}

const CONTENT_FILTERING = 'contentFiltering'
const storage = getStorage('vellix-mock-backend')
let contentFiltering = readContentFiltering()

export function getMockContentFiltering(): ContentFilterSettings {
  return contentFiltering
}

export function applyMockContentFiltering(settings: ContentFilterSettings) {
  contentFiltering = {...settings}
  writeJson(storage, CONTENT_FILTERING, contentFiltering)
}

function readContentFiltering(): ContentFilterSettings {
  const stored = readJson(storage, CONTENT_FILTERING)
  const levels = isRecord(stored) ? stored : {}
  return {
    explicit: levelOf(levels.explicit) ?? DEFAULT_CONTENT_FILTERING.explicit,
    suggestive: levelOf(levels.suggestive) ?? DEFAULT_CONTENT_FILTERING.suggestive,
    aiGenerated: levelOf(levels.aiGenerated) ?? DEFAULT_CONTENT_FILTERING.aiGenerated,
  }
}

function levelOf(stored: unknown): ContentFilterLevel | undefined {
  return (['Show', 'Blur', 'Hide'] as const).find(level => level === stored)
}

const HOME_CHANNELS = 'homeChannels'

/** Null until the user chose some. */
export function getMockHomeChannels(): string[] | null {
  const channels = readJson(storage, HOME_CHANNELS)
  return Array.isArray(channels) && channels.every(isText) ? channels : null
}

export function setMockHomeChannels(channels: string[]) {
  writeJson(storage, HOME_CHANNELS, channels)
}

/** Whoever signs up finds nothing of what somebody else chose or wrote on this phone. */
export function startMockAccount() {
  editableProfile = null
  accountDetails = FIRST_DETAILS
  ME.avatar = AVATARS[0]
  applyMockContentFiltering(DEFAULT_CONTENT_FILTERING)
  storage.remove(HOME_CHANNELS)
  forgetSignupNames()
}
