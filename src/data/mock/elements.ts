import type {ElementTileItem} from '@/data/repositories/records/elements'
import {ME} from './people'
import {SEED_FLAGS, type MockSeed} from './seeds'

const elements = new Map<string, ElementTileItem>()
const owners = new Map<string, string>()

/** Keeps what a list showed, so that the viewer and every other list show the same. */
export function remember(element: ElementTileItem): ElementTileItem {
  if (typeof element.image === 'number') Object.assign(element, SEED_FLAGS.get(element.image))
  elements.set(element.id, element)
  return element
}

export function recall(id: string): ElementTileItem | undefined {
  return elements.get(id)
}

export function tileOfSeed(id: string, seed: MockSeed, isVideo = false): ElementTileItem {
  return {
    id,
    image: seed.image,
    aspectRatio: seed.w / seed.h,
    mediaCount: seed.mediaCount ?? 1,
    isVideo,
  }
}

export function toElement(seed: MockSeed, id: string): ElementTileItem {
  const tile = tileOfSeed(id, seed)
  return remember(seed.link ? {...tile, link: seed.link} : tile)
}

export function mockElementOwnerId(id: string): string | null {
  const isMine = id.startsWith('me-el-') || id.startsWith('new-')
  return owners.get(id) ?? (isMine ? ME.id : null)
}

export function setMockElementOwner(id: string, ownerId: string) {
  owners.set(id, ownerId)
}
