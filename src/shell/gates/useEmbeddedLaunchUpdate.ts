import {useEffect, useRef, useState} from 'react'
import {
  isEmbeddedLaunch,
  reloadIntoUpdate,
  type UpdateState,
  useUpdateState,
} from '@/platform/updates'

const LAUNCH_UPDATE_TIMEOUT_MS = 20_000

/**
 * True once the start need not wait for an update any more. One that is ready in time is put in
 * force at once; a later one waits for the next start.
 */
export function useEmbeddedLaunchUpdate(): boolean {
  const update = useUpdateState()
  const [isWaitOver, setWaitOver] = useState(!isEmbeddedLaunch)
  const hasAskedToReload = useRef(false)

  useEffect(() => {
    if (!isEmbeddedLaunch) return
    const timer = setTimeout(() => setWaitOver(true), LAUNCH_UPDATE_TIMEOUT_MS)
    return () => clearTimeout(timer)
  }, [])

  useEffect(() => {
    if (!update.pending || isWaitOver || hasAskedToReload.current) return
    hasAskedToReload.current = true
    reloadIntoUpdate().catch(() => setWaitOver(true))
  }, [update.pending, isWaitOver])

  return isWaitOver || hasSettled(update)
}

function hasSettled(update: UpdateState): boolean {
  if (update.checkFailed || update.downloadFailed) return true
  if (update.pending) return false
  // An order to roll back to this very code counts as an available update that never comes.
  if (!update.starting) return true
  const isBusy = update.checking || update.downloading || update.available
  return !isBusy && update.lastCheck !== undefined
}
