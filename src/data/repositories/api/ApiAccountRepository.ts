import {toApiError} from '@/data/client/apiError'
import {gql, mutateOnce, withinSession} from '@/data/client/requests'
import {
  EditUsernameDocument,
  GetMyProfileDocument,
  RequestAccountDeletionDocument,
  UpdateContentFilteringSettingsDocument,
  UpdateProfileDocument,
} from '@/data/operations/account'
import type {VariablesOf} from '@/data/operations/document'
import {HomeChannelsDocument, SetHomeChannelsDocument} from '@/data/operations/feeds'
import type {AccountRepository} from '../contracts/AccountRepository'
import {
  accountDetailsVariables,
  contentFilteringVariables,
  mapAccountDetails,
  mapContentFiltering,
  mapEditableProfile,
} from '../mappers/account'
import {mapReadable} from '../mappers/mapReadable'
import type {
  AccountDetailsForm,
  ContentFilterSettings,
  DeletionRequestResult,
  EditableProfile,
  PasswordChange,
  ProfileSaveResult,
  SaveResult,
} from '../records/account'
import {requireUserId} from '../session/sessionStore'
import {requireNoRefusal, requireSuccess} from './outcome'
import {changePassword} from './passwords'

export class ApiAccountRepository implements AccountRepository {
  async getContentFiltering() {
    return mapContentFiltering(await fetchMe())
  }

  async updateContentFiltering(settings: ContentFilterSettings) {
    const variables = contentFilteringVariables(requireUserId(), settings)
    const {user} = await gql(UpdateContentFilteringSettingsDocument, variables)
    requireSuccess(user?.updateContentFilteringSettings, 'updateContentFilteringSettings')
  }

  async getHomeChannels() {
    const {homeChannels} = await gql(HomeChannelsDocument)
    return {
      catalog: mapReadable(homeChannels?.catalog, ({key, fixed}) => ({key, fixed})),
      mine: homeChannels?.mine ?? null,
      communities: mapReadable(homeChannels?.communities, ({id, name, avatarUrl}) => ({
        id,
        name,
        avatarUrl: avatarUrl ?? null,
      })),
    }
  }

  async setHomeChannels(channels: string[]) {
    const input = {userId: requireUserId(), channels}
    const {user} = await gql(SetHomeChannelsDocument, {input})
    requireNoRefusal(user?.setHomeChannels?.success, 'setHomeChannels')
    return user?.setHomeChannels?.channels ?? channels
  }

  async getAccountDetails() {
    return mapAccountDetails(await afterSaves(fetchMe))
  }

  saveAccountDetails(form: AccountDetailsForm): Promise<SaveResult> {
    return save(async () => {
      const me = await fetchMe()
      try {
        await updateProfile(accountDetailsVariables(me, form))
        return {didSave: true}
      } catch (error) {
        return {didSave: false, error: wordsOfService(error)}
      }
    })
  }

  async updatePassword({password, newPassword}: PasswordChange): Promise<SaveResult> {
    try {
      await changePassword({userId: requireUserId(), password, newPassword})
      return {didSave: true}
    } catch (error) {
      return {didSave: false, error: wordsOfService(error)}
    }
  }

  async requestAccountDeletion(): Promise<DeletionRequestResult> {
    try {
      const input = {userId: requireUserId()}
      const {auth} = await gql(RequestAccountDeletionDocument, {input})
      requireSuccess(auth?.requestProfileDeletion, 'requestProfileDeletion')
      return {ok: true}
    } catch (error) {
      return {ok: false, error: wordsOfService(error)}
    }
  }

  async getEditableProfile() {
    return mapEditableProfile(await afterSaves(fetchMe))
  }

  saveProfile({username, ...texts}: EditableProfile): Promise<ProfileSaveResult> {
    return save(async () => {
      const {id: userId, email, username: currentUsername} = await fetchMe()
      if (username !== currentUsername) {
        try {
          await mutateOnce(EditUsernameDocument, {input: {userId, username}})
        } catch (error) {
          const errorMessage = wordsOfService(error)
          return {success: false, reason: 'username_update_failed', errorMessage}
        }
      }
      try {
        await updateProfile({input: {userId, email, ...texts}})
        return {success: true}
      } catch {
        return {success: false}
      }
    })
  }
}

let lastSave: Promise<unknown> = Promise.resolve()

/** Forms send back all that they have read, which must not be older than what is being saved. */
async function afterSaves<Result>(task: () => Promise<Result>): Promise<Result> {
  await withinSession(lastSave)
  return task()
}

function save<Result>(task: () => Promise<Result>): Promise<Result> {
  const result = afterSaves(task)
  lastSave = result.catch(() => {})
  return result
}

/** Why it refused. For a broken connection or a silent refusal, the screens find their own words. */
function wordsOfService(error: unknown): string | null {
  const {kind, graphQLErrors} = toApiError(error)
  return (kind === 'graphql' && graphQLErrors[0]?.message) || null
}

async function fetchMe() {
  return (await gql(GetMyProfileDocument)).me
}

export async function updateProfile(variables: VariablesOf<typeof UpdateProfileDocument>) {
  const {user} = await mutateOnce(UpdateProfileDocument, variables)
  requireSuccess(user?.updateProfile, 'updateProfile')
}
