import {queryOnce} from '@/data/client/requests'
import {CategoryElementsDocument, FeaturedElementsDocument} from '@/data/operations/explore'
import type {ExploreRepository} from '@/data/repositories/contracts/ExploreRepository'
import {DEFAULT_LIST_PAGE_SIZE} from '@/data/repositories/listSizes'
import {mapElementTile} from '@/data/repositories/mappers/elements'
import {META, toPage} from '@/data/repositories/mappers/pages'
import {FEATURED_TAB_KEY} from '@/data/repositories/records/feeds'
import {CATEGORIES, buildCollectionSeeds} from '../explore'
import {after} from '../wait'

const LATENCY_MS = 500

export class MockExploreRepository implements ExploreRepository {
  async getCategories() {
    return after(LATENCY_MS, CATEGORIES)
  }

  async getFeaturedCollections(tabKey: string) {
    const collections = buildCollectionSeeds(tabKey).map(({seeds: _seeds, ...shown}) => shown)
    return after(LATENCY_MS, collections)
  }

  async getElements(categoryId: string, cursor: string | null) {
    const meta = META(DEFAULT_LIST_PAGE_SIZE, cursor)
    if (categoryId === FEATURED_TAB_KEY) {
      const {featuredElements} = await queryOnce(FeaturedElementsDocument, {meta})
      return toPage(featuredElements, mapElementTile)
    }
    const {categoryElements} = await queryOnce(CategoryElementsDocument, {categoryId, meta})
    return toPage(categoryElements, mapElementTile)
  }
}
