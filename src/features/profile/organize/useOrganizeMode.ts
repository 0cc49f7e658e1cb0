import {useMemo, useState} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useBackInstead} from '@/platform/pages/useBackInstead'
import {useSteadyCallbacks} from '@/platform/useSteadyCallback'
import type {ProfileGridSelection} from '../grids/ProfileElementGrid'

const NOTHING: ReadonlySet<string> = new Set()

type OrganizeMode = {
  /** The works are what the user sees; the mode ends when they go. */
  isShown: boolean
  onReorder: ProfileGridSelection['onReorder']
}

/** A held work begins it, and is ticked at once. */
export function useOrganizeMode({isShown, onReorder}: OrganizeMode) {
  const [selectedIds, setSelectedIds] = useState<ReadonlySet<string> | null>(null)
  const active = selectedIds !== null
  if (active && !isShown) setSelectedIds(null)
  const end = () => setSelectedIds(null)
  useBackInstead(active, end)

  const {onStart, onToggle} = useSteadyCallbacks({
    onStart: ({id}: ElementTileItem) => setSelectedIds(new Set([id])),
    onToggle: (id: string) =>
      setSelectedIds(before => {
        const after = new Set(before)
        if (!after.delete(id)) after.add(id)
        return after
      }),
  })
  const selection = useMemo<ProfileGridSelection>(
    () => ({active, selectedIds: selectedIds ?? NOTHING, onStart, onToggle, onReorder}),
    [active, selectedIds, onStart, onToggle, onReorder],
  )

  /** Others may have been ticked by the time these have gone. */
  function untick(ids: readonly string[]) {
    setSelectedIds(before => before && new Set([...before].filter(id => !ids.includes(id))))
  }
  return {selection, end, untick}
}
