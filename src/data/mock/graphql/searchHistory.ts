import {textOf, type Variables} from '../paging'
import {
  clearMockSearchHistory,
  forgetMockSearchTerm,
  getMockSearchHistory,
  rememberMockSearchTerm,
} from '../search/searchHistory'
import {successShape} from './elementShapes'
import {answeredAfter} from './resolvers'

export const searchHistoryResolvers = answeredAfter(120, {
  SearchGlobalSearchHistory: ({ownerId}) => ({
    globalSearchHistory: {
      __typename: 'GlobalSearchHistory',
      ownerId: ownerId ?? null,
      entries: getMockSearchHistory().map(({searchTerm}) => ({
        __typename: 'SearchTermGlobalSearchHistoryEntry',
        searchTerm,
      })),
    },
  }),
  ForgetAllGlobalSearchHistory: mutation('forgetAll', clearMockSearchHistory),
  ForgetGlobalSearchHistorySearchTerm: mutation('forgetSearchTerm', ({searchTerm}) =>
    forgetMockSearchTerm(textOf(searchTerm)),
  ),
  RememberGlobalSearchHistorySearchTerm: mutation('rememberSearchTerm', ({searchTerm}) =>
    rememberMockSearchTerm(textOf(searchTerm)),
  ),
  // Visited clusters and users are accepted but not kept.
  SearchForgetGlobalSearchHistoryVisitedCluster: mutation('forgetVisitedCluster'),
  ForgetGlobalSearchHistoryVisitedUser: mutation('forgetVisitedUser'),
  SearchRememberGlobalSearchHistoryVisitedCluster: mutation('rememberVisitedCluster'),
  RememberGlobalSearchHistoryVisitedUser: mutation('rememberVisitedUser'),
})

function mutation(field: string, change: (variables: Variables) => void = () => {}) {
  return (variables: Variables) => {
    change(variables)
    return {globalSearchHistory: successShape('GlobalSearchHistoryMutationGroup', field)}
  }
}
