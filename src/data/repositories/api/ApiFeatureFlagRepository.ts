import {gql} from '@/data/client/requests'
import {GetAppConfigDocument} from '@/data/operations/appConfig'
import {mapAppConfig, readSavedAppConfig, saveAppConfig, useAppConfigStore} from '../appConfig'
import type {FeatureFlagRepository} from '../contracts/FeatureFlagRepository'
import {booleanFlag, returnRefreshSeconds} from '../featureFlags'

export class ApiFeatureFlagRepository implements FeatureFlagRepository {
  constructor() {
    const saved = readSavedAppConfig()
    if (saved) useAppConfigStore.getState().apply(saved)
  }

  getBoolean(key: string) {
    return booleanFlag(useAppConfigStore.getState().flags, key)
  }

  getNumber() {
    return returnRefreshSeconds(useAppConfigStore.getState().flags)
  }

  async refresh() {
    const snapshot = mapAppConfig(await gql(GetAppConfigDocument))
    useAppConfigStore.getState().apply(snapshot)
    saveAppConfig(snapshot)
  }
}
