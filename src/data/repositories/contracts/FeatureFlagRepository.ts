export type FeatureFlagRepository = {
  getBoolean(key: string): boolean
  getNumber(key: string): number
  /** Fetches the configuration; rejects when the service cannot answer. */
  refresh(): Promise<void>
}
