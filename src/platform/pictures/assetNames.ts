import {AssetRegistry} from 'react-native'

/** What a bundled file is called in every start of the app, unlike its number. */
export function assetName(assetNumber: number): string | undefined {
  const asset = findAsset(assetNumber)
  return asset && `${asset.httpServerLocation}/${asset.name}.${asset.type}`
}

export function assetNumberOf(wantedName: string): number | undefined {
  for (let assetNumber = 1; findAsset(assetNumber); assetNumber++) {
    if (assetName(assetNumber) === wantedName) return assetNumber
  }
  return undefined
}

/** Typed as if every number stood for a file. */
function findAsset(assetNumber: number) {
  return AssetRegistry.getAssetByID(assetNumber) as
    | ReturnType<typeof AssetRegistry.getAssetByID>
    | undefined
}
