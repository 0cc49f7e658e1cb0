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

/** As the service names it; nothing for elements of every kind. */
export function getProfileSearchContentType(elementType: ProfileSearchFilters['elementType']) {
  return CONTENT_TYPES[elementType]
}

/** As the service names it. */
export function getProfileSearchOrder(sortBy: ProfileSearchFilters['sortBy']) {
  return ORDERS[sortBy]
}

export function isDefaultProfileSearchFilters({elementType, sortBy}: ProfileSearchFilters) {
  const usual = DEFAULT_PROFILE_SEARCH_FILTERS
  return elementType === usual.elementType && sortBy === usual.sortBy
}
