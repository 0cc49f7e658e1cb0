import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {withinSession} from '@/data/client/requests'
import {notePinnedMembership} from '@/data/repositories/pinned-communities/pinnedCommunities'
import type {Community} from '@/data/repositories/records/communities'
import {repositories} from '@/data/repositories/repositories'
import {appAlert, useToastStore} from '@/ui/feedback'

/** Joins and leaves a community, and hands over what it is like afterwards. */
export function useCommunityMembership(onChanged: (community: Community) => void) {
  const {t} = useTranslation()
  const [isPending, setPending] = useState(false)

  async function change(community: Community, joins: boolean) {
    const {showSuccess, showError} = useToastStore.getState()
    setPending(true)
    try {
      const changed = await withinSession(changeMembership(community, joins))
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

async function changeMembership(community: Community, joins: boolean): Promise<Community> {
  const {communities} = repositories
  try {
    const answer = await (joins ? communities.join(community.id) : communities.leave(community.id))
    return answer.community ?? {...community, viewerIsMember: joins}
  } catch (failure) {
    // Only the answer may have got lost, and not the change.
    const current = await communities.getCommunity(community.id)
    if (current?.viewerIsMember !== joins) throw failure
    return current
  }
}
