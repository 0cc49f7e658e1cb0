import {mutateOnce, queryOnce} from '@/data/client/requests'
import {
  ChangePasswordDocument,
  EditUsernameDocument,
  GetMyProfileDocument,
  RequestAccountDeletionDocument,
  UpdateContentFilteringSettingsDocument,
  UpdateProfileDocument,
} from '@/data/operations/account'
import type {AccountRepository} from '@/data/repositories/contracts/AccountRepository'
import {DEFAULT_HOME_CHANNELS} from '@/data/repositories/homeChannels'
import {
  accountDetailsVariables,
  contentFilteringVariables,
  mapAccountDetails,
  mapContentFiltering,
  mapEditableProfile,
} from '@/data/repositories/mappers/account'
import type {
  AccountDetailsForm,
  ContentFilterSettings,
  DeletionRequestResult,
  EditableProfile,
  PasswordChange,
  ProfileSaveResult,
  SaveResult,
} from '@/data/repositories/records/account'
import {requireUserId, useSessionStore} from '@/data/repositories/session/sessionStore'
import {getMockEditableProfile, getMockHomeChannels, setMockHomeChannels} from '../account'
import {listJoinedCommunities} from '../communities/mockCommunities'
import {wait} from '../wait'

/** Cannot be had, to rehearse the refusal. */
const TAKEN_USERNAME = 'taken'

export class MockAccountRepository implements AccountRepository {
  async getContentFiltering() {
    return mapContentFiltering(await fetchMe())
  }

  async updateContentFiltering(settings: ContentFilterSettings) {
    const variables = contentFilteringVariables(requireUserId(), settings)
    await mutateOnce(UpdateContentFilteringSettingsDocument, variables)
  }

  async getHomeChannels() {
    const catalog = DEFAULT_HOME_CHANNELS.map(channel => ({...channel}))
    return {
      catalog,
      mine: getMockHomeChannels() ?? catalog.map(({key}) => key),
      communities: listJoinedCommunities().map(({id, name, avatarUrl}) => ({id, name, avatarUrl})),
    }
  }

  async setHomeChannels(channels: string[]) {
    setMockHomeChannels(channels)
    return channels
  }

  async getAccountDetails() {
    return mapAccountDetails(await fetchMe())
  }

  async saveAccountDetails(form: AccountDetailsForm): Promise<SaveResult> {
    const me = await fetchMe()
    return saved(mutateOnce(UpdateProfileDocument, accountDetailsVariables(me, form)))
  }

  async updatePassword({password, newPassword}: PasswordChange): Promise<SaveResult> {
    const input = {userId: requireUserId(), password, newPassword}
    return saved(mutateOnce(ChangePasswordDocument, {input}))
  }

  async requestAccountDeletion(): Promise<DeletionRequestResult> {
    try {
      await mutateOnce(RequestAccountDeletionDocument, {input: {userId: requireUserId()}})
      return {ok: true}
    } catch (error) {
      return {ok: false, error: messageOf(error)}
    }
  }

  async getEditableProfile() {
    return mapEditableProfile(await fetchMe())
  }

  async saveProfile({username, ...texts}: EditableProfile): Promise<ProfileSaveResult> {
    const refusal = {success: false, reason: 'username_update_failed'} as const
    if (username.trim().toLowerCase() === TAKEN_USERNAME) {
      await wait(600)
      return {...refusal, errorMessage: null}
    }

    const userId = requireUserId()
    if (username !== getMockEditableProfile().username) {
      try {
        await mutateOnce(EditUsernameDocument, {input: {userId, username}})
      } catch (error) {
        return {...refusal, errorMessage: messageOf(error)}
      }
    }
    try {
      await mutateOnce(UpdateProfileDocument, {input: {userId, ...texts}})
    } catch {
      return {success: false}
    }

    const {user, updateUser} = useSessionStore.getState()
    const names = {username: username.trim(), fullName: texts.fullName.trim()}
    if (user) updateUser({...user, ...names})
    return {success: true}
  }
}

async function fetchMe() {
  return (await queryOnce(GetMyProfileDocument, {})).me
}

async function saved(change: Promise<unknown>): Promise<SaveResult> {
  return change.then(
    () => ({didSave: true}),
    () => ({didSave: false, error: null}),
  )
}

function messageOf(error: unknown): string | null {
  return error instanceof Error ? error.message : null
}
