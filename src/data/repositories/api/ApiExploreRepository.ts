import {gql} from '@/data/client/requests'
import {
  CategoriesDocument,
  CategoryElementsDocument,
  FeaturedElementsDocument,
} from '@/data/operations/explore'
import {
  GetCategorySpotlightsDocument,
  GetFeaturedSpotlightsDocument,
} from '@/data/operations/spotlights'
import type {ExploreRepository} from '../contracts/ExploreRepository'
import {DEFAULT_LIST_PAGE_SIZE} from '../listSizes'
import {mapSpotlightToFeaturedCollection} from '../mappers/clusters'
import {mapElementTile} from '../mappers/elements'
import {mapReadable} from '../mappers/mapReadable'
import {META, toPage} from '../mappers/pages'
import {FEATURED_TAB_KEY, type ExploreTab} from '../records/feeds'

const FEATURED_TAB: ExploreTab = {
  key: FEATURED_TAB_KEY,
  labelKey: 'explore.featured',
  name: 'Featured',
}

export class ApiExploreRepository implements ExploreRepository {
  async getCategories() {
    const {categories} = await gql(CategoriesDocument, {meta: {pageSize: 50}})
    return [FEATURED_TAB, ...mapReadable(categories?.items, ({id, name}) => ({key: id, name}))]
  }

  async getFeaturedCollections(tabKey: string) {
    const spotlights = await fetchSpotlights(tabKey)
    return mapReadable(spotlights, mapSpotlightToFeaturedCollection)
  }

  async getElements(tabKey: string, cursor: string | null) {
    const meta = META(DEFAULT_LIST_PAGE_SIZE, cursor)
    if (tabKey === FEATURED_TAB_KEY) {
      const {featuredElements} = await gql(FeaturedElementsDocument, {meta})
      return toPage(featuredElements, mapElementTile)
    }
    const {categoryElements} = await gql(CategoryElementsDocument, {categoryId: tabKey, meta})
    return toPage(categoryElements, mapElementTile)
  }
}

async function fetchSpotlights(tabKey: string) {
  const meta = {pageSize: 10}
  if (tabKey === FEATURED_TAB_KEY) {
    const {explore} = await gql(GetFeaturedSpotlightsDocument, {meta})
    return explore?.featuredSpotlights?.items
  }
  const {explore} = await gql(GetCategorySpotlightsDocument, {categoryId: tabKey, meta})
  return explore?.spotlightsByCategory?.items
}
