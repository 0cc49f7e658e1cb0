import {useEffect} from 'react'
import {useAppConfigStore} from '@/data/repositories/appConfig'
import {isMaintenanceEnabled} from '@/data/repositories/featureFlags'
import {repositories} from '@/data/repositories/repositories'
import {APP_VERSION} from '@/platform/appVersion'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {onAppStateChange} from '@/platform/device'
import {isAppOutdated} from './isAppOutdated'

/** True while the service no longer talks to this version. Keeps the configuration fresh, too. */
export function useRequiredAppUpdate(): boolean {
  const minimalAppVersion = useAppConfigStore(config => config.minimalAppVersion)

  useEffect(() => {
    refreshConfiguration()
    return onAppStateChange(isActive => {
      if (isActive) refreshConfiguration()
    })
  }, [])
  useRunOnReconnect(refreshConfiguration)

  return isAppOutdated(APP_VERSION, minimalAppVersion)
}

export function useIsMaintenanceEnabled(): boolean {
  const isConfigured = useAppConfigStore(config => config.ready)
  // The repository reads the same flags; this subscribes to them.
  useAppConfigStore(config => config.flags)
  return isConfigured && isMaintenanceEnabled(repositories.flags)
}

/** Without an answer the last known configuration stays in force. */
function refreshConfiguration() {
  repositories.flags.refresh().catch(() => {})
}
