import {useEffect, useEffectEvent, useRef} from 'react'
import {
  getForYouReturnRefreshSeconds,
  isForYouReturnRefreshEnabled,
} from '@/data/repositories/featureFlags'
import {repositories} from '@/data/repositories/repositories'
import {onAppStateChange} from '@/platform/device'
import {navigationRef} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {getActiveTabNameFromState} from './focusedTab'

type ReturnRefresh = {
  /** The page shows, and no other screen covers it. */
  isActive: boolean
  /** The pager shows the page, whatever covers the pager. */
  isActivePage: boolean
  isBlank: () => boolean
  onReload: () => void
}

/** Starts the feed anew for a user who was in another tab, or another app, for long. */
export function useForYouReturnRefresh(options: ReturnRefresh) {
  const {isActive, isActivePage} = options
  const awaySince = useRef<number>(undefined)
  const hasBeenActive = useRef(false)

  function markAway() {
    awaySince.current ??= Date.now()
  }

  function checkReturn() {
    const leftAt = awaySince.current
    awaySince.current = undefined
    if (options.isBlank() || (leftAt !== undefined && isLongAgo(leftAt))) {
      options.onReload()
    }
  }

  // Time spent on the other pages of the pager does not count.
  useEffect(() => {
    if (isActivePage) awaySince.current = undefined
  }, [isActivePage])

  const followScreen = useEffectEvent(() => {
    if (!isActivePage) return
    if (isActive) {
      hasBeenActive.current = true
      checkReturn()
    } else if (hasBeenActive.current && !isHomeTabSelected()) {
      markAway()
    }
  })
  useEffect(() => followScreen(), [isActive])

  const followApp = useEffectEvent((isForeground: boolean) => {
    if (isForeground) checkReturn()
    else markAway()
  })
  useEffect(() => {
    if (isActive) return onAppStateChange(followApp)
  }, [isActive])
}

function isLongAgo(time: number): boolean {
  const {flags} = repositories
  const seconds = getForYouReturnRefreshSeconds(flags)
  return isForYouReturnRefreshEnabled(flags) && Date.now() - time >= seconds * 1000
}

function isHomeTabSelected(): boolean {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  return getActiveTabNameFromState(state) === Routes.HOME
}
