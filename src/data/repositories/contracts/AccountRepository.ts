import type {
  AccountDetailsForm,
  AccountDetailsInfo,
  ContentFilterSettings,
  DeletionRequestResult,
  EditableProfile,
  HomeChannelsInfo,
  PasswordChange,
  ProfileSaveResult,
  SaveResult,
} from '../records/account'

/** A save that the service refuses is a result; only reading the user first can reject. */
export type AccountRepository = {
  getContentFiltering(): Promise<ContentFilterSettings>
  updateContentFiltering(settings: ContentFilterSettings): Promise<void>
  getHomeChannels(): Promise<HomeChannelsInfo>
  /** Gives the channels that the service stored. */
  setHomeChannels(channels: string[]): Promise<string[]>
  getAccountDetails(): Promise<AccountDetailsInfo>
  saveAccountDetails(form: AccountDetailsForm): Promise<SaveResult>
  updatePassword(change: PasswordChange): Promise<SaveResult>
  requestAccountDeletion(): Promise<DeletionRequestResult>
  getEditableProfile(): Promise<EditableProfile>
  saveProfile(profile: EditableProfile): Promise<ProfileSaveResult>
}
