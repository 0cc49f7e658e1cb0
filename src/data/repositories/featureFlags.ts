import {
  BOOLEAN_FLAG_DEFAULTS,
  FEATURE_FLAG_KEYS,
  FOR_YOU_RETURN_REFRESH_SECONDS_DEFAULT,
  type FlagValues,
} from './appConfig'
import type {FeatureFlagRepository} from './contracts/FeatureFlagRepository'

export function isMaintenanceEnabled(flags: FeatureFlagRepository): boolean {
  return (
    flags.getBoolean(FEATURE_FLAG_KEYS.MAINTENANCE) ||
    flags.getBoolean(FEATURE_FLAG_KEYS.MAINTENANCE_ANDROID)
  )
}

export function isSearchMaintenanceEnabled(flags: FeatureFlagRepository): boolean {
  return (
    flags.getBoolean(FEATURE_FLAG_KEYS.SEARCH_MAINTENANCE) ||
    flags.getBoolean(FEATURE_FLAG_KEYS.SEARCH_DISABLED_ANDROID)
  )
}

export function isForYouReturnRefreshEnabled(flags: FeatureFlagRepository): boolean {
  return !flags.getBoolean(FEATURE_FLAG_KEYS.FOR_YOU_RETURN_REFRESH_DISABLED)
}

export function getForYouReturnRefreshSeconds(flags: FeatureFlagRepository): number {
  return flags.getNumber(FEATURE_FLAG_KEYS.FOR_YOU_RETURN_REFRESH_SECONDS)
}

/** A flag that nobody set reads as its default, and an unknown one as off. */
export function booleanFlag(flags: FlagValues, key: string): boolean {
  const value = flags[key]
  return (typeof value === 'boolean' ? value : BOOLEAN_FLAG_DEFAULTS[key]) === true
}

/** There is only one number among the flags. */
export function returnRefreshSeconds(flags: FlagValues): number {
  const value = flags[FEATURE_FLAG_KEYS.FOR_YOU_RETURN_REFRESH_SECONDS]
  return typeof value === 'number' ? value : FOR_YOU_RETURN_REFRESH_SECONDS_DEFAULT
}
