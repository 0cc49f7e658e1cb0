import {mutateOnce} from '@/data/client/requests'
import {
  EditUsernameDocument,
  RequestAccountDeletionDocument,
  UpdateProfileDocument,
} from '@/data/operations/account'
import {ApiAccountRepository} from '@/data/repositories/api/ApiAccountRepository'
import {DEFAULT_HOME_CHANNELS} from '@/data/repositories/homeChannels'
import type {
  DeletionRequestResult,
  EditableProfile,
  ProfileSaveResult,
} from '@/data/repositories/records/account'
import {requireUserId, useSessionStore} from '@/data/repositories/session/sessionStore'
import {getMockEditableProfile, getMockHomeChannels, setMockHomeChannels} from '../account'
import {listJoinedCommunities} from '../communities/mockCommunities'
import {wait} from '../wait'

/** Cannot be had, to rehearse the refusal. */
const TAKEN_USERNAME = 'taken'

export class MockAccountRepository extends ApiAccountRepository {
  override async getHomeChannels() {
    const catalog = DEFAULT_HOME_CHANNELS.map(channel => ({...channel}))
    return {
      catalog,
      mine: getMockHomeChannels() ?? catalog.map(({key}) => key),
      communities: listJoinedCommunities().map(({id, name, avatarUrl}) => ({id, name, avatarUrl})),
    }
  }

  override async setHomeChannels(channels: string[]) {
    setMockHomeChannels(channels)
    return channels
  }

  override async requestAccountDeletion(): Promise<DeletionRequestResult> {
    try {
      await mutateOnce(RequestAccountDeletionDocument, {input: {userId: requireUserId()}})
      return {ok: true}
    } catch (error) {
      return {ok: false, error: messageOf(error)}
    }
  }

  override async saveProfile({username, ...texts}: EditableProfile): Promise<ProfileSaveResult> {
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

function messageOf(error: unknown): string | null {
  return error instanceof Error ? error.message : null
}
