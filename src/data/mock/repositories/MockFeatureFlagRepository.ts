import {
  BOOLEAN_FLAG_DEFAULTS,
  FOR_YOU_RETURN_REFRESH_SECONDS_DEFAULT,
  useAppConfigStore,
  type FlagValues,
} from '@/data/repositories/appConfig'
import type {FeatureFlagRepository} from '@/data/repositories/contracts/FeatureFlagRepository'
import {MOCK_FLAG_OVERRIDES} from '@/platform/config'

/** Holds the oldest version that the service talks to, beside the flags. */
const MINIMAL_APP_VERSION = 'minimal_app_version'

export class MockFeatureFlagRepository implements FeatureFlagRepository {
  constructor(private readonly overrides: Record<string, unknown> = MOCK_FLAG_OVERRIDES) {}

  getBoolean(key: string) {
    const override = this.overrides[key]
    return typeof override === 'boolean' ? override : (BOOLEAN_FLAG_DEFAULTS[key] ?? false)
  }

  getNumber(key: string) {
    const override = this.overrides[key]
    return typeof override === 'number' ? override : FOR_YOU_RETURN_REFRESH_SECONDS_DEFAULT
  }

  async refresh() {
    const flags: FlagValues = {}
    for (const [key, value] of Object.entries(this.overrides)) {
      if (typeof value === 'boolean' || typeof value === 'number') flags[key] = value
    }
    const version = this.overrides[MINIMAL_APP_VERSION] ?? null
    const minimalAppVersion =
      typeof version === 'string' || typeof version === 'number' ? String(version) : null
    useAppConfigStore.getState().apply({flags, minimalAppVersion})
  }
}
