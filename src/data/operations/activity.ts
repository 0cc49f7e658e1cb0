import {operation} from './document'
import {listMetadata, type ListMetadataInput, type Page} from './paging'
import type {ConcreteType} from './possibleTypes'
import type {Success, VerifiedProfile} from './schema'
import {feedElementTile, type FeedElementTile} from './tiles'

const person = '__typename id username avatarUrl isFollowed(followerId: $currentUserId)'
const actor = `{
  ${person}
  verifiedProfile { __typename id slug name avatarUrl brand { __typename id } }
}`
const cluster = '{ __typename id name coverImageUrl }'
const tile = '{ __typename ...FeedElementTile }'

const activities = `
  ... on ClusterFollowActivity {
    __typename lastFollower ${actor} cluster ${cluster} numberOfFollows
  }
  ... on ClusterCreateActivity { __typename creator ${actor} cluster ${cluster} }
  ... on ClusterCollaborateActivity {
    __typename collaborator ${actor} cluster ${cluster} numberOfConnectedElements
  }
  ... on CollaborationInviteActivity {
    __typename inviteCode inviter ${actor}
    cluster { __typename id name coverImageUrl isCollaborator(userId: $currentUserId) }
  }
  ... on ClusterFollowerClusterCreatedActivity {
    __typename creator ${actor} cluster ${cluster} numberOfFollowedClusters
  }
  ... on UserFollowerClusterCreatedActivity { __typename creator ${actor} cluster ${cluster} }
  ... on ClustersFollowedByUserActivity { __typename follower ${actor} numberOfClusters }
  ... on UserFollowedActivity { __typename follower ${actor} }
  ... on UsersFollowedYourClusterAggregatableActivity {
    __typename lastFollower ${actor} secondToLastFollower ${actor}
    cluster ${cluster} numberOfFollows
  }
  ... on UserFollowedYourClustersAggregatableActivity {
    __typename follower ${actor} numberOfClusters
  }
  ... on UserConnectedYourElementAggregatableActivity {
    __typename lastConnectedUser ${actor} secondToLastConnectedUser ${actor}
    elementTile ${tile} numberOfConnections
  }
  ... on UserConnectedElementToCollaborativeClusterAggregatableActivity {
    __typename collaborator ${actor} cluster ${cluster} numberOfConnectedElements
  }
  ... on UserConnectedElementThroughYouAggregatableActivity {
    __typename lastConnectedUser ${actor} secondToLastConnectedUser ${actor}
    elementTile ${tile} numberOfConnections
  }
  ... on UserAcceptedCollaborationInviteAtomicActivity {
    __typename collaborator ${actor} cluster ${cluster}
  }
  ... on ImportCompleteAtomicActivity { __typename cluster ${cluster} numberOfElements source }
  ... on ElementConnectionActivity {
    __typename lastUserThatConnected ${actor} elementTile ${tile} numberOfConnections
  }
`

export type ActivityFeedFilters = {ownerId: string; onlyFollows?: true}

export type Actor = {
  id: string
  username: string
  avatarUrl: string | null
  isFollowed: boolean | null
  verifiedProfile?: VerifiedProfile | null
}

/** One entry of the feed: `__typename` decides which of the optional fields it has. */
export type Activity = {
  __typename: ConcreteType<'ActivityInterface'>
  id: string
  createdAt: string
  ownerId: string
  isRead: boolean
  cluster?: {
    id: string
    name: string
    coverImageUrl: string | null
    isCollaborator?: boolean | null
  } | null
  elementTile?: FeedElementTile | null
  inviteCode?: string | null
  source?: string | null
  collaborator?: Actor | null
  creator?: Actor | null
  follower?: Actor | null
  inviter?: Actor | null
  lastCommenter?: Actor | null
  lastConnectedUser?: Actor | null
  lastFollower?: Actor | null
  lastReplier?: Actor | null
  lastUserThatConnected?: Actor | null
  mentioner?: Actor | null
  secondToLastCommenter?: Actor | null
  secondToLastConnectedUser?: Actor | null
  secondToLastFollower?: Actor | null
  secondToLastReplier?: Actor | null
  numberOfClusters?: number | null
  numberOfComments?: number | null
  numberOfConnectedElements?: number | null
  numberOfConnections?: number | null
  numberOfElements?: number | null
  numberOfFollowedClusters?: number | null
  numberOfFollows?: number | null
  numberOfReplies?: number | null
}

export const ActivityFeedV2Document = operation<
  {activityFeed: Page<Activity>},
  {filters?: ActivityFeedFilters | null; meta: ListMetadataInput; currentUserId?: string | null}
>`
  query ActivityFeedV2(
    $filters: ActivityFeedFilters
    $meta: ListMetadataInput!
    $currentUserId: UserId
  ) {
    __typename
    activityFeed(filters: $filters, meta: $meta) {
      __typename
      items {
        __typename id createdAt ownerId isRead
        ${activities}
        ... on UsersCommentedYourElementAggregatableActivity {
          __typename lastCommenter { ${person} } secondToLastCommenter { ${person} }
          elementTile ${tile} numberOfComments
        }
        ... on UsersRepliedYourCommentAggregatableActivity {
          __typename lastReplier { ${person} } secondToLastReplier { ${person} }
          elementTile ${tile} numberOfReplies
        }
        ... on UserMentionedYouInPostAtomicActivity {
          __typename mentioner { ${person} } elementTile ${tile}
        }
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
`

/** The feed without comments, replies and mentions. */
export const ActivityFeedDocument = operation<
  {activityFeed: Page<Activity>},
  {filters?: ActivityFeedFilters | null; meta: ListMetadataInput; currentUserId?: string | null}
>`
  query ActivityFeed(
    $filters: ActivityFeedFilters
    $meta: ListMetadataInput!
    $currentUserId: UserId
  ) {
    __typename
    activityFeed(filters: $filters, meta: $meta) {
      __typename
      items {
        __typename id createdAt ownerId isRead
        ${activities}
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
`

export const ActivityUnreadStateDocument = operation<
  {activityFeed: {items: {id: string; isRead: boolean}[]}},
  {filters?: ActivityFeedFilters | null; meta: ListMetadataInput}
>`
  query ActivityUnreadState($filters: ActivityFeedFilters, $meta: ListMetadataInput!) {
    __typename
    activityFeed(filters: $filters, meta: $meta) { __typename items { __typename id isRead } }
  }
`

export const MarkAllActivitiesAsReadDocument = operation<
  {activity: {markAllAsRead: Success}},
  {input: {ownerId: string}}
>`
  mutation MarkAllActivitiesAsRead($input: MarkAllAsReadInput!) {
    __typename
    activity { __typename markAllAsRead(input: $input) { __typename success } }
  }
`
