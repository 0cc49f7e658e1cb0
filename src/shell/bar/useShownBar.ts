import {useEffect, useEffectEvent, useState} from 'react'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {type Bar, getBarMode} from './barMode'

/** From one page that gives the bar back to the next that takes it. */
const HANDOVER_MS = 100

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
