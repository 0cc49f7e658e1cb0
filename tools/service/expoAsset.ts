import {mockAssetUrl} from '@/data/repositories/assetAddress'

export const Asset = {
  fromModule: (assetNumber: number) => ({uri: mockAssetUrl(assetNumber)}),
}
