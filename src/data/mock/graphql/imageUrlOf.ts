import {mockAssetUrl} from '@/data/repositories/assetAddress'
import type {ImageSource} from '@/data/repositories/records/images'

export function imageUrlOf(image: ImageSource | null | undefined): string | null {
  if (typeof image === 'number') return mockAssetUrl(image)
  return image?.uri ?? null
}
