import {CONTENT_TYPES} from '@/data/repositories/contentTypes'
import {
  DEFAULT_PROFILE_SEARCH_FILTERS,
  type ProfileSearchFilters,
} from '@/data/repositories/records/users'

const ORDERS = {
  relevance: 'RELEVANT',
  newest: 'LATEST',
  oldest: 'OLDEST',
  mostPopular: 'POPULAR',
} as const

/** The filters as the service names them. */
export function searchArguments({elementType, sortBy}: ProfileSearchFilters) {
  return {contentType: CONTENT_TYPES[elementType], order: ORDERS[sortBy]}
}

export function isDefaultProfileSearchFilters({elementType, sortBy}: ProfileSearchFilters) {
  const usual = DEFAULT_PROFILE_SEARCH_FILTERS
  return elementType === usual.elementType && sortBy === usual.sortBy
}
