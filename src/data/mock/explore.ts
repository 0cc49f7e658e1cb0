import type {FeaturedCollection} from '@/data/repositories/records/clusters'
import type {ExploreTab} from '@/data/repositories/records/feeds'
import {registerPublicCluster} from './clusters/publicClusters'
import {SEED_POOL, seedFrom, type MockSeed} from './seeds'

export const CATEGORIES: ExploreTab[] = [
  {key: 'fashion', labelKey: 'explore.fashion', name: 'Fashion'},
  {key: 'interior-design', labelKey: 'explore.interiorDesign', name: 'Interiors'},
  {key: 'graphic-design', labelKey: 'explore.graphicDesign', name: 'Graphic Design'},
  {key: 'art', labelKey: 'explore.art', name: 'Art'},
  {key: 'photography', labelKey: 'explore.photography', name: 'Photography'},
  {key: 'architecture', labelKey: 'explore.architecture', name: 'Architecture'},
  {key: 'typography', labelKey: 'explore.typography', name: 'Typography'},
]

type CollectionSpec = {title: string; username: string; count: number}

const COLLECTIONS_BY_TAB: Record<string, CollectionSpec[]> = {
  featured: [
    {title: 'Gifts for the host', username: 'shop', count: 85},
    {title: 'Lit by Lamps Only', username: 'spaces', count: 79},
    {title: 'Quiet objects', username: 'studio', count: 64},
  ],
  fashion: [
    {title: 'Trench coat season', username: 'shop', count: 72},
    {title: 'Skirts over trousers', username: 'style', count: 41},
  ],
}
const OTHER_COLLECTIONS: CollectionSpec[] = [
  {title: 'Selected by Tavik', username: 'tavik', count: 48},
  {title: 'Archive picks', username: 'archive', count: 36},
]

/** Every key turns the pool to a place of its own, so that no two tabs look alike. */
function rotate(key: string): (position: number) => MockSeed {
  let hash = 0
  for (const character of key) hash = (hash * 31 + character.charCodeAt(0)) % 997
  return position => seedFrom(SEED_POOL, hash + position)
}

export function exploreElementSeeds(key: string, page: number, length = 24) {
  const seedAt = rotate(key)
  return Array.from({length}, (_, index) => ({
    id: `${key}-${page}-${index}`,
    seed: seedAt(index),
    isVideo: index === 1 || index === 6,
  }))
}

export type CollectionWithSeeds = FeaturedCollection & {seeds: MockSeed[]}

export function buildCollectionSeeds(key: string): CollectionWithSeeds[] {
  const seedAt = rotate(`${key}-collections`)
  return (COLLECTIONS_BY_TAB[key] ?? OTHER_COLLECTIONS).map(({title, username, count}, place) => {
    const id = `${key}-collection-${place}`
    const seeds = [3 * place, 3 * place + 1, 3 * place + 2].map(seedAt)
    const images = seeds.map(({image}) => image)
    registerPublicCluster(id, {
      name: title,
      ownerUsername: username,
      elementCount: count,
      cover: images[0],
    })
    return {id, title, username, hasVerifiedProfile: true, elementCount: count, images, seeds}
  })
}
