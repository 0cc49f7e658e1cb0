import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {withinSession} from '@/data/client/requests'
import type {Community} from '@/data/repositories/records/communities'
import {repositories} from '@/data/repositories/repositories'
import {appAlert, useToastStore} from '@/ui/feedback'
import {notePinnedMembership} from '../pinned/pinnedCommunities'

/** Joins and leaves a community, and hands over what it is like afterwards. */
export function useCommunityMembership(onChanged: (community: Community) => void) {
  const {t} = useTranslation()
  const [isPending, setPending] = useState(false)

  async function change(community: Community, joins: boolean) {
    const {showSuccess, showError} = useToastStore.getState()
    setPending(true)
    try {
      const answer = await withinSession(
        joins
          ? repositories.communities.join(community.id)
          : repositories.communities.leave(community.id),
      )
      const changed = answer.community ?? {...community, viewerIsMember: joins}
      notePinnedMembership(changed, joins)
      onChanged(changed)
      showSuccess({text: t(joins ? 'community.joined' : 'community.left')})
    } catch {
      showError({text: t(joins ? 'community.joinFailed' : 'community.leaveFailed')})
    }
    setPending(false)
  }

  function toggle(community: Community) {
    const {name, viewerIsBanned, viewerIsOwner, viewerIsMember} = community
    if (viewerIsBanned || viewerIsOwner) return
    if (!viewerIsMember) return void change(community, true)
    appAlert(t('community.leaveTitle', {name}), t('community.leaveMessage'), [
      {text: t('common.cancel'), style: 'cancel'},
      {
        text: t('community.leave'),
        style: 'destructive',
        onPress: () => void change(community, false),
      },
    ])
  }

  return {isPending, toggle}
}
