import {ApiExploreRepository} from '@/data/repositories/api/ApiExploreRepository'
import {CATEGORIES, buildCollectionSeeds} from '../explore'
import {after} from '../wait'

const LATENCY_MS = 500

export class MockExploreRepository extends ApiExploreRepository {
  override async getCategories() {
    return after(LATENCY_MS, CATEGORIES)
  }

  override async getFeaturedCollections(tabKey: string) {
    const collections = buildCollectionSeeds(tabKey).map(({seeds: _seeds, ...shown}) => shown)
    return after(LATENCY_MS, collections)
  }
}
