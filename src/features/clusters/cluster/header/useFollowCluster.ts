import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {confirmFollow, useFollowWishes} from '@/data/repositories/useFollowWishes'
import {useToastStore} from '@/ui/feedback'

/** Shows the collection followed at once; takes it back if the service refuses. */
export function useFollowCluster({id, isFollowed: isKnownFollowed}: ClusterDetailsInfo) {
  const {t} = useTranslation()
  const {withWish, toggle} = useFollowWishes((clusterId, follow) =>
    repositories.cluster.setFollowing(clusterId, follow),
  )
  const [isChanging, setChanging] = useState(false)
  const cluster = withWish({id, isFollowed: isKnownFollowed})
  useEffect(() => confirmFollow({id, isFollowed: isKnownFollowed}), [id, isKnownFollowed])

  async function toggleFollow() {
    const {isFollowed: wasFollowed} = cluster
    const {showSuccess, showError} = useToastStore.getState()
    setChanging(true)
    const outcome = await toggle(cluster)
    if (outcome === 'saved')
      showSuccess({text: t(wasFollowed ? 'toast.clusterUnfollowed' : 'toast.clusterFollowed')})
    if (outcome === 'refused')
      showError({
        text: t(wasFollowed ? 'toast.clusterUnfollowFailed' : 'toast.clusterFollowFailed'),
      })
    setChanging(false)
  }
  return {isFollowed: cluster.isFollowed, isChanging, toggleFollow}
}
