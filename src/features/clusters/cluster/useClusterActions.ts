import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {leavePage} from '@/platform/navigation'
import {useToastStore} from '@/ui/feedback'
import {useClusterStore} from '../clusterStore'

/** What the owner does to a collection as a whole. It shows once the service has done it. */
export function useClusterActions({id, isPinned}: ClusterDetailsInfo, revalidate: () => void) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const [isDeleting, setDeleting] = useState(false)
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
    revalidate()
  }

  /** Tells whether it stands alone now. */
  async function removeFromParent(): Promise<boolean> {
    try {
      await repositories.cluster.detachFromParent(id)
    } catch {
      showError({text: t('errors.pleaseTryAgain')})
      return false
    }
    revalidate()
    return true
  }

  async function deleteCluster() {
    setDeleting(true)
    try {
      await repositories.cluster.deleteCluster(id)
    } catch {
      showError({text: t('toast.deleteClusterFailed')})
      return
    } finally {
      setDeleting(false)
    }
    showSuccess({text: t('toast.clusterDeleted')})
    // While it leaves, the page goes on showing what there was.
    leavePage(navigation)
    addDeletedClusterId(id)
  }

  return {isDeleting, togglePinned, removeFromParent, deleteCluster}
}
