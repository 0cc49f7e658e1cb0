import {operation} from '../document'
import type {ListMetadataInput, Page} from '../paging'

export const GetUserProfileByUsernameDocument = operation<
  {
    user: {
      id: string
      username: string
      verifiedProfile: {slug: string | null; brand: {id: string} | null} | null
    } | null
  },
  {username: string}
>`
  query GetUserProfileByUsername($username: String!) {
    user(username: $username) { id username verifiedProfile { slug brand { id } } }
  }
`

export const GetUserSocialGraphSuggestionsDocument = operation<
  {
    userSocialGraphSuggestions: Page<
      {
        id: string
        username: string
        fullName: string | null
        avatarUrl: string | null
        isFollowed: boolean | null
      },
      'nextPageCursor' | 'count'
    > | null
  },
  {userId: string; mixed?: boolean | null; meta?: ListMetadataInput | null}
>`
  query GetUserSocialGraphSuggestions(
    $userId: UserId!
    $mixed: Boolean
    $meta: ListMetadataInput
  ) {
    __typename
    userSocialGraphSuggestions(userId: $userId, mixed: $mixed, meta: $meta) {
      __typename
      items { __typename id username fullName avatarUrl isFollowed(followerId: $userId) }
      meta { __typename nextPageCursor count }
    }
  }
`
