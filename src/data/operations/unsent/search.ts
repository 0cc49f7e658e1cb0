import {operation} from '../document'

export const SearchesOverviewDocument = operation<{
  searches: {
    savedSearches: {id: string; searchTerm: string}[]
    trendingSearches: {id: string; searchTerm: string}[]
  }
}>`
  query SearchesOverview {
    __typename
    searches {
      __typename
      savedSearches { __typename id searchTerm }
      trendingSearches { __typename id searchTerm }
    }
  }
`

export const GlobalSearchHistoryDocument = operation<
  {
    globalSearchHistory: {
      entries: {
        searchTerm?: string
        user?: {
          id: string
          name: string | null
          username: string
          avatarUrl: string | null
          verifiedProfile: {slug: string | null; avatarUrl: string | null} | null
        } | null
      }[]
    } | null
  },
  {ownerId: string}
>`
  query GlobalSearchHistory($ownerId: UserId!) {
    __typename
    globalSearchHistory(ownerId: $ownerId) {
      __typename
      entries {
        __typename
        ... on SearchTermGlobalSearchHistoryEntry { __typename searchTerm }
        ... on VisitedUserGlobalSearchHistoryEntry {
          __typename
          user {
            __typename id name username avatarUrl
            verifiedProfile { __typename slug avatarUrl }
          }
        }
      }
    }
  }
`
