/*
 * Holds the app's remote switches in a store and, between starts, in storage. An answer of the
 * service comes in through mapAppConfig and a saved snapshot through readSavedAppConfig; both pass
 * their flags through knownFlags, so unknown keys and values of the wrong kind are dropped either
 * way. Neither fills the store by itself: that takes a call of apply, and saving takes one of
 * saveAppConfig.
 */
import {createStore} from '@/platform/createStore'
import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import {mapReadable} from './mappers/mapReadable'
import type {Maybe} from './mappers/maybe'

export const FEATURE_FLAG_KEYS = {
  MAINTENANCE: 'enable_maintenance',
  MAINTENANCE_ANDROID: 'android_enable_maintenance_page',
  SEARCH_MAINTENANCE: 'enable_search_maintenance',
  SEARCH_DISABLED_ANDROID: 'android_disable_search',
  IMPRESSION_TRACKING_DISABLED: 'android_disable_impression_tracking',
  SEARCH_SHOPPING_DISABLED: 'android_disable_search_shopping',
  RECENTLY_VIEWED_PRODUCTS_DISABLED: 'android_disable_recently_viewed_products',
  EXPERIMENT_FIRST_LANDING: 'android_enable_experiment_first_landing',
  SEARCH_PRODUCTS_TAB: 'android_enable_search_products_tab',
  FOR_YOU_VIEWPORT_ACK: 'android_enable_for_you_viewport_ack',
  FOR_YOU_RETURN_REFRESH_DISABLED: 'android_disable_for_you_return_refresh',
  FOR_YOU_RETURN_REFRESH_SECONDS: 'android_for_you_return_refresh_seconds',
} as const

/**
 * The one flag with a number is taken out, so that each key left is a switch. Another number flag
 * would have to be taken out here too and get its own branch in knownFlags.
 */
const {FOR_YOU_RETURN_REFRESH_SECONDS, ...BOOLEAN_KEYS} = FEATURE_FLAG_KEYS

export const BOOLEAN_FLAG_DEFAULTS: Readonly<Record<string, boolean>> = Object.fromEntries(
  Object.values(BOOLEAN_KEYS).map(key => [key, false]),
)
export const FOR_YOU_RETURN_REFRESH_SECONDS_DEFAULT = 600

export type FlagValues = Record<string, boolean | number>

/** The service's remote switches, and the oldest version that it still talks to. */
export type AppConfigSnapshot = {flags: FlagValues; minimalAppVersion: string | null}

type AppConfigState = AppConfigSnapshot & {
  /** Whether any configuration is known yet. */
  ready: boolean
  apply: (snapshot: AppConfigSnapshot) => void
}

export const useAppConfigStore = createStore<AppConfigState>(({setState}) => ({
  flags: {},
  minimalAppVersion: null,
  ready: false,
  // Replaces the flags as a whole rather than merging them, so a flag missing from the new
  // snapshot is gone from the store.
  apply: ({flags, minimalAppVersion}) => setState({flags, minimalAppVersion, ready: true}),
}))

type AppConfigAnswer = {
  minimalAppVersion?: Maybe<string>
  appConfig?: Maybe<{
    minimalAppVersion?: Maybe<string>
    flags?: Maybe<readonly {key: string; boolValue?: Maybe<boolean>; numberValue?: Maybe<number>}[]>
  }>
}

export function mapAppConfig({appConfig, minimalAppVersion}: AppConfigAnswer): AppConfigSnapshot {
  // Each flag gives two pairs, one per value field, and knownFlags keeps the one that fits the
  // key. A switch with boolValue true and numberValue null gives [key, true] and [key, null], and
  // only the first stays.
  const values = mapReadable(appConfig?.flags, ({key, boolValue, numberValue}) => [
    [key, boolValue] as const,
    [key, numberValue] as const,
  ]).flat()
  // The version beside appConfig goes before the one inside it; null means that neither is given.
  return {
    flags: knownFlags(values),
    minimalAppVersion: minimalAppVersion ?? appConfig?.minimalAppVersion ?? null,
  }
}

/** Only flags that we know, each with a value of its kind. */
function knownFlags(values: readonly (readonly [string, unknown])[]): FlagValues {
  const flags: FlagValues = {}
  // A repeated key takes its last fitting value; an unfitting one leaves the earlier value in
  // place.
  for (const [key, value] of values) {
    // NaN and the infinities are dropped, while zero and negative numbers pass. For the switches,
    // hasOwn keeps inherited names such as toString from counting as known keys.
    if (key === FOR_YOU_RETURN_REFRESH_SECONDS) {
      if (typeof value === 'number' && Number.isFinite(value)) flags[key] = value
    } else if (Object.hasOwn(BOOLEAN_FLAG_DEFAULTS, key) && typeof value === 'boolean') {
      flags[key] = value
    }
  }
  return flags
}

const storage = getStorage('tavik-app-config')
const SNAPSHOT = 'snapshot'

export function saveAppConfig(snapshot: AppConfigSnapshot) {
  writeJson(storage, SNAPSHOT, snapshot)
}

/** What the service said last time, so that the switches are known before it answers. */
export function readSavedAppConfig(): AppConfigSnapshot | null {
  const stored = readJson(storage, SNAPSHOT)
  // Without a flags object the whole snapshot counts as missing, even if it holds a version. A
  // single bad flag or a bad version is merely left out.
  if (!isRecord(stored) || !isRecord(stored.flags)) return null
  const {flags, minimalAppVersion} = stored
  return {
    flags: knownFlags(Object.entries(flags)),
    minimalAppVersion: isText(minimalAppVersion) ? minimalAppVersion : null,
  }
}
