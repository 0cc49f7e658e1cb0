export type ContentFilterLevel = 'Show' | 'Blur' | 'Hide'

export type ContentFilterSettings = {
  explicit: ContentFilterLevel
  suggestive: ContentFilterLevel
  aiGenerated: ContentFilterLevel
}

export type HomeChannel = {
  key: string
  /** Always pinned, never removable. */
  fixed: boolean
}

export type HomeChannelsInfo = {
  catalog: HomeChannel[]
  /** Null when the user never chose. */
  mine: string[] | null
  communities: {id: string; name: string; avatarUrl: string | null}[]
}

export type AccountDetailsInfo = {
  email: string
  phoneNumber: string | null
  /** "YYYY-MM-DD" */
  birthday: string | null
  /** ISO 3166-1 alpha-2 */
  countryCode: string | null
}

export type AccountDetailsForm = {
  email: string
  birthday: string | null
  countryCode: string | null
}

export type EditableSocialLinks = {
  instagram: string
  twitter: string
  tikTok: string
  spotify: string
  wechat: string
  facebook: string
  telegram: string
  qq: string
  dovi: string
}

/** Every text is empty when unset. */
export type EditableProfile = {
  username: string
  fullName: string
  bio: string
  websiteUrl: string
  socialLinks: EditableSocialLinks
}

export type PasswordChange = {
  /** The current one. */
  password: string
  newPassword: string
}

/** `error` is the service's own message. */
export type SaveResult = {didSave: true} | {didSave: false; error: string | null}

export type DeletionRequestResult = {ok: true} | {ok: false; error: string | null}

export type ProfileSaveResult =
  | {success: true}
  | {success: false; reason?: 'username_update_failed'; errorMessage?: string | null}
