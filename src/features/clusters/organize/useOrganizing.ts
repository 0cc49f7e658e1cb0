import {useCallback, useMemo, useState} from 'react'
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
  list: {elements: readonly {id: string}[]}
  revalidate: () => void
}

/** The owner's way to tick elements of a collection, and to move or remove them together. */
export function useOrganizing({clusterId, subClusters, list, revalidate}: Organizing) {
  const {t} = useTranslation()
  const [isOrganizing, setOrganizing] = useState(false)
  const [tickedIds, setTickedIds] = useState(NOTHING)
  // Whatever leaves the collection, here or by way of a search, is not ticked any more.
  const selectedIds = useMemo(() => {
    const heldIds = new Set(list.elements.map(({id}) => id))
    return new Set([...tickedIds].filter(id => heldIds.has(id)))
  }, [tickedIds, list.elements])
  const [isChoosingTarget, setChoosingTarget] = useState(false)

  // Like `toggle` the same function, as grids want it.
  const start = useSteadyCallback((elementId?: string) => {
    if (elementId !== undefined) setTickedIds(new Set([elementId]))
    setOrganizing(true)
  })

  function end() {
    setOrganizing(false)
    setTickedIds(NOTHING)
  }
  useBackInstead(isOrganizing, end)

  const toggle = useCallback((elementId: string) => {
    setTickedIds(before => {
      const after = new Set(before)
      if (!after.delete(elementId)) after.add(elementId)
      return after
    })
  }, [])

  async function moveSelected(target: Pick<ClusterSummary, 'id'>) {
    setChoosingTarget(false)
    const {showSuccess, showError} = useToastStore.getState()
    const ids = [...selectedIds]
    try {
      await repositories.cluster.moveElements(clusterId, target.id, ids)
    } catch {
      return showError({text: t('errors.pleaseTryAgain')})
    }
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
