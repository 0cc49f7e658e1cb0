import {useEffect} from 'react'
import {useAppConfigStore} from '@/data/repositories/appConfig'
import {isMaintenanceEnabled} from '@/data/repositories/featureFlags'
import {repositories} from '@/data/repositories/repositories'
import {APP_VERSION} from '@/platform/appVersion'
import {onAppStateChange} from '@/platform/device'
import {useRunOnReconnect} from '@/platform/useRunOnReconnect'
import {isAppOutdated} from './isAppOutdated'

/** True while the service no longer talks to this version. */
export function useRequiredAppUpdate(): boolean {
  useFreshAppConfig()
  const minimalAppVersion = useAppConfigStore(config => config.minimalAppVersion)
  return isAppOutdated(APP_VERSION, minimalAppVersion)
}

export function useIsMaintenanceEnabled(): boolean {
  return useAppConfigStore(({ready}) => ready && isMaintenanceEnabled(repositories.flags))
}

/** Asks again whenever the user or the network comes back. */
function useFreshAppConfig() {
  useEffect(() => {
    refreshAppConfig()
    return onAppStateChange(isActive => {
      if (isActive) refreshAppConfig()
    })
  }, [])
  useRunOnReconnect(refreshAppConfig)
}

function refreshAppConfig() {
  // Without an answer the configuration stays as it was.
  repositories.flags.refresh().catch(() => {})
}
