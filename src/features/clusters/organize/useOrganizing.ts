import {useCallback, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ClusterSummary, Subcluster} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {useBackInstead} from '@/platform/pages/useBackInstead'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {appAlert, useToastStore} from '@/ui/feedback'

const NOTHING: ReadonlySet<string> = new Set()

type Organizing = {
  clusterId: string
  /** Its elements can go into these, too. */
  subClusters: readonly Subcluster[]
  revalidate: () => void
}

/** The owner's way to tick elements of a collection, and to move or remove them together. */
export function useOrganizing({clusterId, subClusters, revalidate}: Organizing) {
  const {t} = useTranslation()
  const [isOrganizing, setOrganizing] = useState(false)
  const [selectedIds, setSelectedIds] = useState(NOTHING)
  const [isChoosingTarget, setChoosingTarget] = useState(false)

  // Like `toggle` the same function, as grids want it.
  const start = useSteadyCallback((elementId?: string) => {
    if (elementId !== undefined) setSelectedIds(new Set([elementId]))
    setOrganizing(true)
  })

  function end() {
    setOrganizing(false)
    setSelectedIds(NOTHING)
  }
  useBackInstead(isOrganizing, end)

  const toggle = useCallback((elementId: string) => {
    setSelectedIds(before => {
      const after = new Set(before)
      if (!after.delete(elementId)) after.add(elementId)
      return after
    })
  }, [])

  /** Others may have been ticked by the time these have gone. */
  function untick(ids: readonly string[]) {
    setSelectedIds(before => new Set([...before].filter(id => !ids.includes(id))))
  }

  async function moveSelected(target: Pick<ClusterSummary, 'id'>) {
    setChoosingTarget(false)
    const {showSuccess, showError} = useToastStore.getState()
    const ids = [...selectedIds]
    try {
      await repositories.cluster.moveElements(clusterId, target.id, ids)
    } catch {
      return showError({text: t('errors.pleaseTryAgain')})
    }
    untick(ids)
    revalidate()
    showSuccess({text: t('toast.movedToCluster')})
  }

  function removeSelected() {
    const ids = [...selectedIds]
    const message = t('cluster.removeElementsDescription', {count: ids.length})
    appAlert(t('cluster.remove'), message, [
      {text: t('common.cancel'), style: 'cancel'},
      {text: t('common.remove'), style: 'destructive', onPress: () => remove(ids)},
    ])
  }

  async function remove(ids: string[]) {
    const {showBarMessage} = useTabBarStore.getState()
    try {
      await repositories.cluster.removeElements(clusterId, ids)
    } catch {
      return showBarMessage({type: 'error', text: t('toast.removeElementsFailed')})
    }
    untick(ids)
    revalidate()
    showBarMessage({type: 'success', text: t('toast.elementsRemoved')})
  }

  return {
    isOrganizing,
    start,
    end,
    selectedIds,
    toggle,
    removeSelected,
    chooseTarget: () => setChoosingTarget(true),
    moveSheetProps: {
      visible: isChoosingTarget,
      origin: {clusterId, subClusters},
      onSelect: moveSelected,
      onClose: () => setChoosingTarget(false),
    },
  }
}
