/** The mock backend writes a picture that ships with the app as an address, and we read it back. */
export const MOCK_ASSET_PREFIX = 'mock-asset://'

export function mockAssetUrl(assetNumber: number): string {
  return MOCK_ASSET_PREFIX + assetNumber
}

export function resolveMockAssetUrl(url: string): number | null {
  if (!url.startsWith(MOCK_ASSET_PREFIX)) return null
  const assetNumber = Number(url.slice(MOCK_ASSET_PREFIX.length))
  return Number.isInteger(assetNumber) ? assetNumber : null
}
