import type {ShopRepository} from '@/data/repositories/contracts/ShopRepository'
import {HERO_SELLER_COUNT} from '@/data/repositories/mappers/shop'
import {SPOTLIGHT_PAGE_KEY, type HeroSeller} from '@/data/repositories/records/shop'
import {mockClusterDetails} from '../clusters/clusterDetails'
import {mockClusterElements} from '../clusters/clusterElements'
import {getMockPresetClusterIds} from '../clusters/listedClusters'
import {mockClusterExists} from '../clusters/ownClusters'
import {mockElementOwnerId} from '../elements'
import {SEED_POOL, seedFrom} from '../seeds'
import {after} from '../wait'

export class MockShopRepository implements ShopRepository {
  async getPageContent(pageKey: string) {
    return after(450, {heroSellers: pageKey === SPOTLIGHT_PAGE_KEY ? heroSellers() : []})
  }
}

/** Verified owners of listed collections, each with the cover of the newest one. */
function heroSellers(): HeroSeller[] {
  const sellers = new Map<string, HeroSeller>()
  for (const id of getMockPresetClusterIds().filter(mockClusterExists)) {
    const {ownerId, ownerUsername, ownerVerified, isPrivate, cover} = mockClusterDetails(id)
    const showsOwn = mockClusterElements(id).some(e => mockElementOwnerId(e.id) === ownerId)
    if (isPrivate || !ownerVerified || !showsOwn || sellers.has(ownerId)) continue

    sellers.set(ownerId, {
      id: ownerId,
      name: ownerUsername,
      cover: cover ?? seedFrom(SEED_POOL, 0).image,
      accentColor: SEED_POOL.find(({image}) => image === cover)?.accent,
    })
  }
  return [...sellers.values()].slice(0, HERO_SELLER_COUNT)
}
