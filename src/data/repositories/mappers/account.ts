import {COUNTRIES} from '@/i18n/countries'
import {DEFAULT_CONTENT_FILTERING, fromApiLevel, toApiLevel} from '../contentFiltering'
import {normalizeDob} from '../dateOfBirth'
import type {
  AccountDetailsForm,
  AccountDetailsInfo,
  ContentFilterSettings,
  EditableProfile,
  EditableSocialLinks,
} from '../records/account'
import type {Maybe} from './maybe'

export type AccountAnswer = {
  id: string
  username: string
  email: string
  name?: Maybe<string>
  fullName?: Maybe<string>
  bio?: Maybe<string>
  websiteUrl?: Maybe<string>
  phoneNumber?: Maybe<string>
  birthday?: Maybe<string>
  countryCode?: Maybe<string>
  socialLinks?: Maybe<{[Network in keyof EditableSocialLinks]?: Maybe<string>}>
  contentFilteringSettings?: Maybe<{
    explicit?: Maybe<string>
    suggestive?: Maybe<string>
    aiGenerated?: Maybe<string>
  }>
}

const SOCIAL_LINKS = [
  'instagram',
  'twitter',
  'tikTok',
  'spotify',
  'wechat',
  'facebook',
  'telegram',
  'qq',
  'dovi',
] as const satisfies readonly (keyof EditableSocialLinks)[]

/** A level that the app does not know stands for the category's default. */
export function mapContentFiltering({
  contentFilteringSettings: stored,
}: Pick<AccountAnswer, 'contentFilteringSettings'>): ContentFilterSettings {
  const {explicit, suggestive, aiGenerated} = DEFAULT_CONTENT_FILTERING
  return {
    explicit: fromApiLevel(stored?.explicit, explicit),
    suggestive: fromApiLevel(stored?.suggestive, suggestive),
    aiGenerated: fromApiLevel(stored?.aiGenerated, aiGenerated),
  }
}

export function contentFilteringVariables(userId: string, settings: ContentFilterSettings) {
  return {
    input: {
      userId,
      settings: {
        explicit: toApiLevel(settings.explicit),
        suggestive: toApiLevel(settings.suggestive),
        aiGenerated: toApiLevel(settings.aiGenerated),
      },
    },
  }
}

export function mapAccountDetails(me: AccountAnswer): AccountDetailsInfo {
  return {
    email: me.email,
    phoneNumber: me.phoneNumber ?? null,
    birthday: me.birthday ?? null,
    countryCode: me.countryCode ?? null,
  }
}

/** The service forgets what a save leaves out, so the profile's texts go along unchanged. */
export function accountDetailsVariables(me: AccountAnswer, form: AccountDetailsForm) {
  const birthday = normalizeDob(form.birthday) ?? me.birthday
  const countryCode = knownCountryCode(form.countryCode) ?? me.countryCode
  const socialLinks = givenSocialLinks(me)
  return {
    input: {
      userId: me.id,
      email: form.email.trim(),
      ...(birthday ? {birthday} : {}),
      ...(countryCode ? {countryCode} : {}),
      ...(me.fullName ? {fullName: me.fullName} : {}),
      ...(me.bio ? {bio: me.bio} : {}),
      ...(me.websiteUrl ? {websiteUrl: me.websiteUrl} : {}),
      ...(Object.keys(socialLinks).length ? {socialLinks} : {}),
    },
  }
}

export function mapEditableProfile(me: AccountAnswer): EditableProfile {
  const link = (network: keyof EditableSocialLinks) => me.socialLinks?.[network] ?? ''
  return {
    username: me.username,
    fullName: me.fullName || me.name || '',
    bio: me.bio ?? '',
    websiteUrl: me.websiteUrl ?? '',
    socialLinks: {
      instagram: link('instagram'),
      twitter: link('twitter'),
      tikTok: link('tikTok'),
      spotify: link('spotify'),
      wechat: link('wechat'),
      facebook: link('facebook'),
      telegram: link('telegram'),
      qq: link('qq'),
      dovi: link('dovi'),
    },
  }
}

function knownCountryCode(typed: string | null): string | undefined {
  const code = typed?.trim().toUpperCase()
  return COUNTRIES.find(country => country.code === code)?.code
}

function givenSocialLinks({socialLinks}: AccountAnswer): Partial<EditableSocialLinks> {
  const given: Partial<EditableSocialLinks> = {}
  for (const network of SOCIAL_LINKS) {
    const link = socialLinks?.[network]
    if (link) given[network] = link
  }
  return given
}
