import {useTranslation} from 'react-i18next'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {useFollowWishes} from '@/data/repositories/useFollowWishes'
import {useToastStore} from '@/ui/feedback'

/** Follows collections. Each button changes at once, and back if the service refuses. */
export function useFollowClusters() {
  const {t} = useTranslation()
  const {withWish, toggle} = useFollowWishes(
    (id, follow) => repositories.cluster.setFollowing(id, follow),
    id => repositories.cluster.getCluster(id),
  )

  async function toggleFollow(cluster: Pick<ClusterDetailsInfo, 'id' | 'isFollowed'>) {
    const {isFollowed} = withWish(cluster)
    const {showSuccess, showError} = useToastStore.getState()
    const outcome = await toggle(cluster)
    if (outcome === 'saved')
      showSuccess({text: t(isFollowed ? 'toast.clusterUnfollowed' : 'toast.clusterFollowed')})
    if (outcome === 'refused')
      showError({text: t(isFollowed ? 'toast.clusterUnfollowFailed' : 'toast.clusterFollowFailed')})
  }
  return {withWish, toggleFollow}
}
