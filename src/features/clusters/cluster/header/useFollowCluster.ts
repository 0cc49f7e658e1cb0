import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {useToastStore} from '@/ui/feedback'

/** Shows the collection followed at once; takes it back if the service refuses. */
export function useFollowCluster({id, isFollowed}: ClusterDetailsInfo) {
  const {t} = useTranslation()
  const [shown, setShown] = useState({id, loaded: isFollowed, isFollowed})
  const [isChanging, setChanging] = useState(false)
  if (shown.id !== id || shown.loaded !== isFollowed) {
    setShown({id, loaded: isFollowed, isFollowed})
  }

  async function toggleFollow() {
    const follow = !shown.isFollowed
    const show = (value: boolean) => setShown(held => ({...held, isFollowed: value}))
    const {showSuccess, showError} = useToastStore.getState()

    show(follow)
    setChanging(true)
    try {
      await repositories.cluster.setFollowing(id, follow)
      showSuccess({text: t(follow ? 'toast.clusterFollowed' : 'toast.clusterUnfollowed')})
    } catch {
      show(!follow)
      showError({text: t(follow ? 'toast.clusterFollowFailed' : 'toast.clusterUnfollowFailed')})
    }
    setChanging(false)
  }
  return {isFollowed: shown.isFollowed, isChanging, toggleFollow}
}
