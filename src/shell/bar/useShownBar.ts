import {useEffect, useEffectEvent, useState} from 'react'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {areTabsCovered} from './areTabsCovered'
import {type Bar, getBarMode} from './barMode'

/** From one page that gives the bar back to the next that takes it. */
const HANDOVER_MS = 100
/** From a search to what it has found: slow phones draw a picture's first frame before its bar. */
const SEARCH_HANDOVER_MS = 500

/** What is in the bar. It lasts until the next page has its own there, or the tabs would flash up. */
export function useShownBar(): Bar {
  const bar: Bar = {
    barMessage: useTabBarStore(state => state.barMessage),
    scrollToTopBar: useTabBarStore(state => state.scrollToTopBar),
    elementActions: useTabBarStore(state => state.elementActions),
    clusterActions: useTabBarStore(state => state.clusterActions),
    clusterBarVariant: useTabBarStore(state => state.clusterBarVariant),
    clusterBarWidth: useTabBarStore(state => state.clusterBarWidth),
  }
  const [shown, setShown] = useState(bar)
  const isOutdated = (Object.keys(bar) as (keyof Bar)[]).some(part => bar[part] !== shown[part])
  const isGivenBack = getBarMode(bar) === 'default'
  if (isOutdated && !isGivenBack) setShown(bar)

  const showTabs = useEffectEvent(() => setShown(bar))
  useEffect(() => {
    if (!isOutdated || !isGivenBack) return
    const timer = setTimeout(() => showTabs(), HANDOVER_MS)
    return () => clearTimeout(timer)
  }, [isOutdated, isGivenBack])
  return shown
}

/** True during a search, and while the tabs leave for what it has found: none lights up on the way. */
export function useIsSearching(areTabsShown: boolean): boolean {
  const isOpen = useTabBarStore(bar => bar.searchOpen)
  const [isSearching, setSearching] = useState(isOpen)
  if (isOpen && !isSearching) setSearching(true)

  useEffect(() => {
    if (isOpen || !areTabsShown) return
    const timer = setTimeout(() => setSearching(false), areTabsCovered() ? SEARCH_HANDOVER_MS : 0)
    return () => clearTimeout(timer)
  }, [isOpen, areTabsShown])
  return isSearching
}
