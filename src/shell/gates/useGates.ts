import {useAppConfigStore} from '@/data/repositories/appConfig'
import {APP_VERSION} from '@/platform/appVersion'
import {isAppOutdated} from './isAppOutdated'

/** True while the service no longer talks to this version. */
export function useRequiredAppUpdate(): boolean {
  const minimalAppVersion = useAppConfigStore(config => config.minimalAppVersion)
  return isAppOutdated(APP_VERSION, minimalAppVersion)
}

export function useIsMaintenanceEnabled(): boolean {
  return useAppConfigStore(config => config.flags.enable_maintenance === true)
}
