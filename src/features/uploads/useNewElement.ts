import {useEffect, useState} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {latestCompleted, useStoredUploads} from './uploadRecords'
import type {UploadScope} from './uploadRules'

const UPLOAD_PLACEHOLDER_HOLD_MS = 10_000

/** What was uploaded last: whether the grid has yet to list it, and where it does. */
export function useNewElement(scope: UploadScope, elements: readonly ElementTileItem[]) {
  const newId = latestCompleted(useStoredUploads(scope))?.finalizeCheckpoint?.createdElementId
  // What arrived before the grid opened is in the list that it loads, or gone again.
  const [oldId, setOldId] = useState(newId)
  const isNew = newId !== undefined && newId !== oldId
  const place = isNew ? elements.findIndex(({id}) => id === newId) : -1
  const isAwaited = isNew && place < 0

  // But not for ever.
  useEffect(() => {
    if (!isAwaited) return
    const timer = setTimeout(() => setOldId(newId), UPLOAD_PLACEHOLDER_HOLD_MS)
    return () => clearTimeout(timer)
  }, [isAwaited, newId])

  const idBefore = elements[place - 1]?.id
  const [listed, setListed] = useState<{id?: string; idBefore?: string}>({})
  if (isNew && listed.id === newId) {
    // Once the user moves or removes it, it is like all others.
    if (place < 0 || listed.idBefore !== idBefore) setOldId(newId)
  } else if (place >= 0) setListed({id: newId, idBefore})

  return {isAwaited, place}
}
