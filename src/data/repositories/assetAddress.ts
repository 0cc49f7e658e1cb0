import {assetName, assetNumberOf} from '@/platform/pictures/assetNames'

/** The mock backend writes a picture that ships with the app as an address, and we read it back. */
const MOCK_ASSET_PREFIX = 'mock-asset://'

export function mockAssetUrl(assetNumber: number): string {
  return MOCK_ASSET_PREFIX + assetNumber
}

export function resolveMockAssetUrl(url: string): number | null {
  if (!url.startsWith(MOCK_ASSET_PREFIX)) return null
  const assetNumber = Number(url.slice(MOCK_ASSET_PREFIX.length))
  return Number.isInteger(assetNumber) ? assetNumber : null
}

const assetAddress = new RegExp(`${MOCK_ASSET_PREFIX}([^"]*)`, 'g')

/** The same JSON with the pictures' names for their numbers, which change between starts. */
export function withAssetNames(json: string): string {
  return json.replace(assetAddress, (_address, assetNumber: string) => {
    const name = assetName(Number(assetNumber))
    return MOCK_ASSET_PREFIX + encodeURIComponent(name ?? '')
  })
}

/** The way back; null if the app no longer has one of the pictures. */
export function withAssetNumbers(json: string): string | null {
  const numbers = new Map<string, number | undefined>()
  const numbered = json.replace(assetAddress, (_address, name: string) => {
    if (!numbers.has(name)) numbers.set(name, assetNumberOf(decodeURIComponent(name)))
    return MOCK_ASSET_PREFIX + numbers.get(name)
  })
  return [...numbers.values()].includes(undefined) ? null : numbered
}
