import {useEffect} from 'react'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {syncPinnedCommunities} from './pinnedCommunities'

/** Brings the known communities up to date when they come into view, and when the network is back. */
export function useSyncedCommunities(areInView: boolean) {
  useEffect(() => {
    if (areInView) void syncPinnedCommunities()
  }, [areInView])
  useRunOnReconnect(() => void syncPinnedCommunities(), areInView)
}
