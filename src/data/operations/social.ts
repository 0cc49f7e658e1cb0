import {operation} from './document'
import {listMetadata, type ListMetadataInput, type Page} from './paging'
import type {Success, VerifiedProfile} from './schema'

export type FollowedUser = {
  id: string
  avatarUrl: string | null
  fullName: string | null
  username: string
  isFollowed: boolean | null
  verifiedProfile: VerifiedProfile | null
}

export type UserFollow = {
  followerId: string
  followeeId: string
  followee: FollowedUser
  follower: FollowedUser
}

const followedUser = `{
  __typename id avatarUrl fullName username
  isFollowed(followerId: $userId)
  verifiedProfile { __typename id slug name avatarUrl brand { __typename id } }
}`
const userFollows = `{
  __typename
  items { __typename followerId followeeId followee ${followedUser} follower ${followedUser} }
  meta { __typename ...ListMetadata }
}`

export const GetFollowersDocument = operation<
  {userFollows: Page<UserFollow> | null},
  {followeeId: string; userId: string; meta: ListMetadataInput; followerSearchTerm?: string | null}
>`
  query GetFollowers(
    $followeeId: UserId!
    $userId: UserId!
    $meta: ListMetadataInput!
    $followerSearchTerm: String
  ) {
    __typename
    userFollows(
      userId: $userId
      filters: {followeeId: $followeeId, followerSearchTerm: $followerSearchTerm}
      meta: $meta
    ) ${userFollows}
  }
  ${listMetadata}
`

export const GetFollowingDocument = operation<
  {userFollows: Page<UserFollow> | null},
  {followerId: string; userId: string; meta: ListMetadataInput; followeeSearchTerm?: string | null}
>`
  query GetFollowing(
    $followerId: UserId!
    $userId: UserId!
    $meta: ListMetadataInput!
    $followeeSearchTerm: String
  ) {
    __typename
    userFollows(
      userId: $userId
      filters: {followerId: $followerId, followeeSearchTerm: $followeeSearchTerm}
      meta: $meta
    ) ${userFollows}
  }
  ${listMetadata}
`

export const FollowUserDocument = operation<
  {userFollow: {create: Success}},
  {input: {followerId: string; followeeId: string}}
>`
  mutation FollowUser($input: CreateUserFollowInput!) {
    __typename
    userFollow { __typename create(input: $input) { __typename success } }
  }
`

export const UnfollowUserDocument = operation<
  {userFollow: {delete: Success}},
  {input: {followerId: string; followeeId: string}}
>`
  mutation UnfollowUser($input: DeleteUserFollowInput!) {
    __typename
    userFollow { __typename delete(input: $input) { __typename success } }
  }
`

export type FollowSuggestion = {
  suggestedUserId: string
  exampleMutualUserId: string | null
  mutualConnectionsCount: number | null
  score: number | null
  mostPopularClusterName: string | null
  followedClusterCount: number
  suggestedUser: FollowedUser
  exampleMutualUser: {fullName: string | null; username: string} | null
  reason: string
}

export const GetUserFollowSuggestionsDocument = operation<
  {userFollowSuggestions: {items: FollowSuggestion[]} | null},
  {userId: string; count?: number | null}
>`
  query GetUserFollowSuggestions($userId: UserId!, $count: Int) {
    __typename
    userFollowSuggestions(userId: $userId, count: $count) {
      __typename
      items {
        __typename suggestedUserId exampleMutualUserId mutualConnectionsCount score
        mostPopularClusterName followedClusterCount
        suggestedUser {
          __typename id username avatarUrl fullName
          isFollowed(followerId: $userId)
          verifiedProfile { __typename id slug name avatarUrl brand { __typename id } }
        }
        exampleMutualUser { __typename fullName username }
        reason
      }
    }
  }
`

export const DismissUserFollowSuggestionDocument = operation<
  {userProfile: {dismissFollowSuggestion: Success}},
  {input: {userId: string; suggestedUserId: string}}
>`
  mutation DismissUserFollowSuggestion($input: DismissFollowSuggestionInput!) {
    userProfile { dismissFollowSuggestion(input: $input) { success } }
  }
`

export type ContactInput = {fullName: string; phoneNumber: string; hasAvatar: boolean}

export const SyncContactsBatchDocument = operation<
  {contact: {syncContactsBatch: Success}},
  {
    userId: string
    deletedPhoneNumbers?: string[] | null
    createdOrUpdatedContacts?: ContactInput[] | null
  }
>`
  mutation SyncContactsBatch(
    $userId: UserId!
    $deletedPhoneNumbers: [String!]
    $createdOrUpdatedContacts: [SyncContactInput!]
  ) {
    contact {
      syncContactsBatch(
        input: {
          userId: $userId
          deletedPhoneNumbers: $deletedPhoneNumbers
          createdOrUpdatedContacts: $createdOrUpdatedContacts
        }
      ) {
        success
      }
    }
  }
`

export type BlockedUser = {
  id: string
  username: string
  fullName: string | null
  avatarUrl: string | null
  isVerifiedProfile: boolean | null
}

export const GetBlockedUsersDocument = operation<
  {blockedUsers: {items: BlockedUser[]} | null},
  {userId: string}
>`
  query GetBlockedUsers($userId: UserId!) {
    __typename
    blockedUsers(userId: $userId) {
      __typename
      items { __typename id username fullName avatarUrl isVerifiedProfile }
    }
  }
`

export const BlockOtherUserDocument = operation<
  {user: {blockOtherUser: Success}},
  {input: {userId: string; userToBlockId: string}}
>`
  mutation BlockOtherUser($input: BlockOtherUserInput!) {
    __typename
    user { __typename blockOtherUser(input: $input) { __typename success } }
  }
`

export const UnblockOtherUserDocument = operation<
  {user: {unblockOtherUser: Success}},
  {input: {userId: string; userToUnblockId: string}}
>`
  mutation UnblockOtherUser($input: UnblockOtherUserInput!) {
    __typename
    user { __typename unblockOtherUser(input: $input) { __typename success } }
  }
`

export const ReportUserDocument = operation<
  {userProfile: {reportUser: {id: string}}},
  {input: {id: string}}
>`
  mutation ReportUser($input: ReportUserInput!) {
    __typename
    userProfile { __typename reportUser(input: $input) { __typename id } }
  }
`
