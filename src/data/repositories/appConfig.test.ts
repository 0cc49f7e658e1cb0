/*
 * Checks how the service's flags reach the app config store and the storage, and how a stored
 * snapshot is taken up at start. configure sets the answer, refresh fetches it, and the getters
 * read the result. The tests share one store and one storage, and the first test needs a store
 * that nothing has filled yet.
 */
import {service} from './testing/service'
import {getStorage} from '@/platform/storage'
import {ApiFeatureFlagRepository} from './api/ApiFeatureFlagRepository'
import {useAppConfigStore} from './appConfig'
import {
  getForYouReturnRefreshSeconds,
  isMaintenanceEnabled,
  isSearchMaintenanceEnabled,
} from './featureFlags'

const storage = getStorage('tavik-app-config')
/**
 * Fills the value field that fits and leaves the other null, so flag('enable_maintenance', 1) is a
 * switch with a number and no boolean.
 */
const flag = (key: string, value: boolean | number) => ({
  key,
  boolValue: typeof value === 'boolean' ? value : null,
  numberValue: typeof value === 'number' ? value : null,
})
const configure = (flags: object[]) =>
  service.answers({
    GetAppConfig: {appConfig: {flags, minimalAppVersion: '2.0'}, minimalAppVersion: null},
  })

it('follows the switches of the service and remembers them for the next start', async () => {
  const flags = new ApiFeatureFlagRepository()
  expect(useAppConfigStore.getState().ready).toBe(false)

  configure([
    flag('enable_maintenance', true),
    flag('android_disable_search', true),
    flag('android_for_you_return_refresh_seconds', 120),
    flag('unheard_of', true),
  ])
  await flags.refresh()
  expect(isMaintenanceEnabled(flags)).toBe(true)
  expect(isSearchMaintenanceEnabled(flags)).toBe(true)
  expect(getForYouReturnRefreshSeconds(flags)).toBe(120)
  expect(JSON.parse(storage.getString('snapshot') ?? '')).toEqual({
    flags: {
      enable_maintenance: true,
      android_disable_search: true,
      android_for_you_return_refresh_seconds: 120,
    },
    minimalAppVersion: '2.0',
  })

  // Both values are of the wrong kind and the search switch is missing. Nothing of the first
  // answer may remain: the switches fall back to false, and 120 gives way to the default of 600.
  configure([flag('enable_maintenance', 1), flag('android_for_you_return_refresh_seconds', false)])
  await flags.refresh()
  expect(isMaintenanceEnabled(flags)).toBe(false)
  expect(isSearchMaintenanceEnabled(flags)).toBe(false)
  expect(getForYouReturnRefreshSeconds(flags)).toBe(600)
})

it.each([
  ['{"flags":', {}],
  ['{"flags":7}', {}],
  [
    '{"flags":{"enable_maintenance":"yes","android_disable_search":true}}',
    {android_disable_search: true},
  ],
])('takes from the stored configuration %s only what is sound', (stored, flags) => {
  // The repository takes up the snapshot as it is constructed, so the store is emptied and the
  // storage filled before that.
  useAppConfigStore.setState({flags: {}, minimalAppVersion: null})
  storage.set('snapshot', stored)
  new ApiFeatureFlagRepository()
  expect(useAppConfigStore.getState()).toMatchObject({flags, minimalAppVersion: null})
})
