import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {MoveToClusterSheet} from '@/features/clusters'
import {appAlert, useToastStore} from '@/ui/feedback'
import type {ProfileGridSelection} from '../grids/ProfileElementGrid'
import {useOrganizeBar} from './useOrganizeBar'

type OrganizeWorksProps = {
  selection: ProfileGridSelection
  onExit: () => void
  onGone: (ids: readonly string[]) => void
  /** The collection that has them now may have a new cover. */
  onMoved: () => void
}

/** What the floating bar does with the ticked works: into a collection, or off the profile. */
export function OrganizeWorks({selection, onExit, onGone, onMoved}: OrganizeWorksProps) {
  const {t} = useTranslation()
  const [isChoosing, setChoosing] = useState(false)
  const {showSuccess, showError} = useToastStore.getState()
  const ids = [...selection.selectedIds]

  useOrganizeBar({
    active: selection.active,
    hasSelection: ids.length > 0,
    move: () => setChoosing(true),
    remove: askToRemove,
    done: onExit,
  })

  function askToRemove() {
    appAlert(t('common.remove'), t('profile.removeElementsDescription', {count: ids.length}), [
      {text: t('common.cancel'), style: 'cancel'},
      {text: t('common.remove'), style: 'destructive', onPress: () => void remove()},
    ])
  }

  async function remove() {
    try {
      await repositories.profile.removeElementsFromProfile(ids)
    } catch {
      return showError({text: t('toast.removeProfileElementsFailed')})
    }
    onGone(ids)
    showSuccess({text: t('toast.elementsRemovedFromProfile')})
  }

  async function moveTo({id}: Pick<ClusterSummary, 'id'>) {
    setChoosing(false)
    try {
      await repositories.cluster.connectElements(id, ids)
      await repositories.profile.removeElementsFromProfile(ids)
    } catch {
      return showError({text: t('toast.couldNotSave')})
    }
    onGone(ids)
    onMoved()
    showSuccess({text: t('toast.movedToCluster')})
  }

  return (
    <MoveToClusterSheet
      visible={isChoosing}
      onSelect={cluster => void moveTo(cluster)}
      onClose={() => setChoosing(false)}
    />
  )
}
