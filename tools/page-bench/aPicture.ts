import type {ElementTileItem} from '@/data/repositories/records/elements'
import {encodeSolidBlurHash} from '@/platform/pictures/blurHash'

/** Every address is another picture, as in a feed. */
export function aPicture(index: number): ElementTileItem {
  const color = `#${((index * 2_654_435_761) % 0xffffff).toString(16).padStart(6, '0')}`
  return {
    id: `element-${index}`,
    image: {uri: `${window.location.origin}/pictures/mock-${(index % 8) + 1}.jpg?n=${index}`},
    aspectRatio: 0.56 + ((index * 7_919) % 100) / 100,
    mediaCount: 1,
    isVideo: false,
    blurHash: encodeSolidBlurHash(color) ?? undefined,
  }
}
