import {useTranslation} from 'react-i18next'
import {useClusterStore} from '@/data/repositories/clusterStore'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {useToastStore} from '@/ui/feedback'

type ClusterActionsOptions = {
  /** What shows the collection has to be read anew. */
  onChanged: () => void
  /** The collection is about to go from all lists. */
  onDeleted: () => void
}

/** What the owner does to a collection as a whole. It shows once the service has done it. */
export function useClusterActions(
  {id, isPinned}: Pick<ClusterDetailsInfo, 'id' | 'isPinned'>,
  {onChanged, onDeleted}: ClusterActionsOptions,
) {
  const {t} = useTranslation()
  const pinning = useOneAtATime()
  const deleting = useOneAtATime()
  const {showSuccess, showError} = useToastStore.getState()
  const {setPinnedClusterOverride, addDeletedClusterId} = useClusterStore.getState()

  async function togglePinned() {
    const pin = !isPinned
    try {
      await repositories.cluster.setPinned(id, pin)
      setPinnedClusterOverride(id, pin)
      showSuccess({text: t(pin ? 'toast.clusterPinned' : 'toast.clusterUnpinned')})
    } catch {
      showError({text: t('toast.updateClusterPinFailed')})
    }
    onChanged()
  }

  /** Tells whether it stands alone now. */
  async function removeFromParent(): Promise<boolean> {
    try {
      await repositories.cluster.detachFromParent(id)
    } catch {
      showError({text: t('errors.pleaseTryAgain')})
      return false
    }
    onChanged()
    return true
  }

  async function deleteCluster() {
    try {
      await repositories.cluster.deleteCluster(id)
    } catch {
      return showError({text: t('toast.deleteClusterFailed')})
    }
    showSuccess({text: t('toast.clusterDeleted')})
    onDeleted()
    addDeletedClusterId(id)
  }

  return {
    isPinning: pinning.isBusy,
    isDeleting: deleting.isBusy,
    togglePinned: () => pinning.run(togglePinned),
    removeFromParent,
    deleteCluster: () => deleting.run(deleteCluster),
  }
}
