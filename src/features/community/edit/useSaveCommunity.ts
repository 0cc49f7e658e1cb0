import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {toAppError} from '@/data/client/appError'
import {withinSession} from '@/data/client/requests'
import {notePinnedMembership} from '@/data/repositories/pinned-communities/pinnedCommunities'
import type {Community, CommunityFields} from '@/data/repositories/records/communities'
import {repositories} from '@/data/repositories/repositories'
import {dismissKeyboard} from '@/platform/device'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useToastStore} from '@/ui/feedback'

/** Why the service refuses a community. */
const COMMUNITY_EDIT_ERROR_CODES = [
  'NAME_EMPTY',
  'NAME_TAKEN',
  'TOO_LONG',
  'OWN_LIMIT',
  'BAD_IMAGE',
] as const

type ErrorCode = (typeof COMMUNITY_EDIT_ERROR_CODES)[number] | 'UNKNOWN'

/** Sends the texts first and the picture second. A new community takes the place of its form. */
export function useSaveCommunity(
  community: Community | null,
  navigation: ScreenProps<'CommunityEdit'>['navigation'],
  onUpdated: () => void,
) {
  const {t} = useTranslation()
  const [errorCode, setErrorCode] = useState<ErrorCode | null>(null)
  const {showSuccess, showError} = useToastStore.getState()

  async function update({id}: Community, fields: CommunityFields, newCover: string | null) {
    await withinSession(repositories.communities.update(id, fields))
    if (newCover) await withinSession(repositories.communities.setCover(id, newCover))
    showSuccess({text: t('community.edit.saved')})
    onUpdated()
  }

  async function create(fields: CommunityFields, newCover: string | null) {
    dismissKeyboard()
    const created = await withinSession(repositories.communities.create(fields))
    const covered = newCover
      ? await withinSession(
          repositories.communities.setCover(created.id, newCover).catch(() => null),
        )
      : created
    if (covered) showSuccess({text: t('community.edit.created')})
    else showError({text: t('community.edit.errors.BAD_IMAGE')})

    const {id, name} = covered ?? created
    notePinnedMembership(covered ?? created, true)
    if (navigation.isFocused()) navigation.replace('CommunityDetail', {communityId: id, name})
  }

  async function saveCommunity(fields: CommunityFields, newCover: string | null) {
    setErrorCode(null)
    try {
      await (community ? update(community, fields, newCover) : create(fields, newCover))
    } catch (error) {
      const {detail} = toAppError(error)
      setErrorCode(COMMUNITY_EDIT_ERROR_CODES.find(code => code === detail) ?? 'UNKNOWN')
    }
  }

  return {errorCode, saveCommunity}
}
