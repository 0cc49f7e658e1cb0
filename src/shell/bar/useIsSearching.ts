import {useEffect, useState} from 'react'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {areTabsCovered} from './areTabsCovered'

/** From a search to what it has found: slow phones draw a picture's first frame before its bar. */
const HANDOVER_MS = 500

/** True during a search, and while the tabs leave for what it has found: none lights up on the way. */
export function useIsSearching(areTabsShown: boolean): boolean {
  const isOpen = useTabBarStore(bar => bar.searchOpen)
  const [isSearching, setSearching] = useState(isOpen)
  if (isOpen && !isSearching) setSearching(true)

  useEffect(() => {
    if (isOpen || !areTabsShown) return
    const timer = setTimeout(() => setSearching(false), areTabsCovered() ? HANDOVER_MS : 0)
    return () => clearTimeout(timer)
  }, [isOpen, areTabsShown])
  return isSearching
}
