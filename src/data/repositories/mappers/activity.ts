import type {ActivityFilter} from '../contracts/ActivityRepository'
import type {ActivityItem, ActivityText} from '../records/activity'
import type {CursorPage} from '../records/pages'
import {formatTimeAgoShort} from '../timeAgo'
import {mapElementTile, type ElementTileAnswer} from './elements'
import {imageFromUrl} from './images'
import {mapReadable} from './mapReadable'
import type {Maybe} from './maybe'

export const ACTIVITY_PAGE_SIZE = 40

export type ActorAnswer = {
  id: string
  username: string
  avatarUrl?: Maybe<string>
  isFollowed?: Maybe<boolean>
  verifiedProfile?: Maybe<object>
}

/** The fields of all kinds of activities; each answer has those of its own kind. */
export type ActivityAnswer = {
  __typename?: string
  id: string
  createdAt: string
  cluster?: Maybe<{id: string; name: string; coverImageUrl?: Maybe<string>}>
  elementTile?: Maybe<ElementTileAnswer>
  follower?: Maybe<ActorAnswer>
  lastFollower?: Maybe<ActorAnswer>
  secondToLastFollower?: Maybe<ActorAnswer>
  creator?: Maybe<ActorAnswer>
  lastConnectedUser?: Maybe<ActorAnswer>
  lastUserThatConnected?: Maybe<ActorAnswer>
  secondToLastConnectedUser?: Maybe<ActorAnswer>
  lastCommenter?: Maybe<ActorAnswer>
  secondToLastCommenter?: Maybe<ActorAnswer>
  lastReplier?: Maybe<ActorAnswer>
  secondToLastReplier?: Maybe<ActorAnswer>
  mentioner?: Maybe<ActorAnswer>
  numberOfClusters?: Maybe<number>
  numberOfFollows?: Maybe<number>
  numberOfConnections?: Maybe<number>
  numberOfComments?: Maybe<number>
  numberOfReplies?: Maybe<number>
  numberOfElements?: Maybe<number>
}

/** What a kind of activity tells; id, time and people are the same for all. */
type Story = Omit<
  ActivityItem,
  'id' | 'createdAt' | 'timeAgo' | 'userId' | 'username' | 'avatar' | 'isVerified' | 'isFollowed'
> & {actor: Maybe<ActorAnswer>}

export function activityFeedVariables(
  filter: ActivityFilter,
  pageCursor: string | null,
  ownerId: string,
) {
  return {
    filters: filter === 'follows' ? {ownerId, onlyFollows: true as const} : {ownerId},
    meta: {pageSize: ACTIVITY_PAGE_SIZE, pageCursor},
    currentUserId: ownerId,
  }
}

export function mapActivityFeed({
  activityFeed,
}: {
  activityFeed: {
    items: readonly ActivityAnswer[]
    meta?: Maybe<{nextPageCursor?: Maybe<string>}>
  }
}): CursorPage<ActivityItem> {
  return {
    items: mapReadable(activityFeed.items, mapActivity),
    nextCursor: activityFeed.meta?.nextPageCursor ?? null,
  }
}

/** Gives nothing for a kind that the app does not show, or when nobody is named. */
export function mapActivity(entry: ActivityAnswer): ActivityItem | undefined {
  const story = storyOf(entry)
  if (!story) return undefined

  const {actor, ...particulars} = story
  if (!actor && story.kind !== 'system') return undefined
  return {
    id: entry.id,
    createdAt: entry.createdAt,
    timeAgo: formatTimeAgoShort(entry.createdAt),
    userId: actor?.id ?? '',
    username: actor?.username ?? '',
    avatar: imageFromUrl(actor?.avatarUrl),
    isVerified: actor?.verifiedProfile != null,
    isFollowed: actor?.isFollowed === true,
    ...particulars,
  }
}

function storyOf(entry: ActivityAnswer): Story | undefined {
  switch (entry.__typename) {
    case 'UserFollowedActivity':
      return followedYou(entry)
    case 'ClustersFollowedByUserActivity':
    case 'UserFollowedYourClustersAggregatableActivity':
      return followedYourCollections(entry)
    case 'ClusterFollowActivity':
    case 'UsersFollowedYourClusterAggregatableActivity':
      return followedCollection(entry)
    case 'ClusterCreateActivity':
    case 'ClusterFollowerClusterCreatedActivity':
    case 'UserFollowerClusterCreatedActivity':
      return createdCollection(entry)
    case 'UserConnectedYourElementAggregatableActivity':
    case 'ElementConnectionActivity':
      return connectedYourElement(entry)
    case 'UserConnectedElementThroughYouAggregatableActivity':
      return connectedThroughYou(entry)
    case 'UsersCommentedYourElementAggregatableActivity':
      return commented(entry)
    case 'UsersRepliedYourCommentAggregatableActivity':
      return replied(entry)
    case 'UserMentionedYouInPostAtomicActivity':
      return mentionedYou(entry)
    case 'ImportCompleteAtomicActivity':
      return importComplete(entry)
    default:
      return undefined
  }
}

function followedYou({follower}: ActivityAnswer): Story {
  return {
    actor: follower,
    kind: 'follow',
    description: {key: follower?.isFollowed ? 'activity.followedYouBack' : 'activity.followedYou'},
    action: 'followBack',
    pressTarget: 'user',
  }
}

function followedYourCollections({follower, numberOfClusters}: ActivityAnswer): Story {
  const count = numberOfClusters ?? 1
  return {
    actor: follower,
    kind: 'follow',
    description:
      count > 1
        ? {key: 'activity.followedYourCollections', params: {count}}
        : {key: 'activity.followedYourCollection'},
    pressTarget: 'user',
  }
}

function followedCollection(entry: ActivityAnswer): Story {
  const collectionName = entry.cluster?.name ?? ''
  const others = othersThanOne(entry.numberOfFollows)
  const told: Pick<Story, 'description' | 'descriptionSegments'> =
    others > 0
      ? {
          description: {
            key: 'activity.followedCollectionWithOthers',
            params: {count: others, collectionName},
          },
        }
      : {
          description: {key: 'activity.followedCollection', params: {collectionName}},
          descriptionSegments: {
            leading: {key: 'activity.followedCollectionLeading'},
            emphasis: collectionName,
            trailing: {key: 'activity.followedCollectionTrailing'},
          },
        }
  return {
    actor: entry.lastFollower,
    kind: 'cluster',
    ...told,
    ...secondPerson(entry.secondToLastFollower),
    ...aboutCluster(entry),
    pressTarget: 'cluster',
  }
}

function createdCollection(entry: ActivityAnswer): Story {
  const collectionName = entry.cluster?.name ?? ''
  return {
    actor: entry.creator,
    kind: 'cluster',
    description: {key: 'activity.createdCollection', params: {collectionName}},
    descriptionSegments: {
      leading: {key: 'activity.createdCollectionLeading'},
      emphasis: collectionName,
    },
    ...aboutCluster(entry),
    pressTarget: 'cluster',
  }
}

function connectedYourElement(entry: ActivityAnswer): Story {
  return {
    actor: entry.lastConnectedUser ?? entry.lastUserThatConnected,
    kind: 'connection',
    description: {key: 'activity.connectedYourElement'},
    descriptionSegments: {
      leading: {key: 'activity.connectedYourElementLeading'},
      emphasis: {key: 'activity.connectedYourElementObject'},
    },
    ...secondPerson(entry.secondToLastConnectedUser),
    ...aboutElement(entry),
    pressTarget: 'user',
  }
}

function connectedThroughYou(entry: ActivityAnswer): Story {
  return {
    actor: entry.lastConnectedUser,
    kind: 'connection',
    description: maybeWithOthers('connectedThroughYou', entry.numberOfConnections),
    ...secondPerson(entry.secondToLastConnectedUser),
    ...aboutElement(entry),
    pressTarget: 'user',
  }
}

function commented(entry: ActivityAnswer): Story {
  return {
    actor: entry.lastCommenter,
    kind: 'connection',
    description: maybeWithOthers('commentedYourElement', entry.numberOfComments),
    ...secondPerson(entry.secondToLastCommenter),
    ...aboutElement(entry),
    pressTarget: 'element',
    openComments: true,
  }
}

function replied(entry: ActivityAnswer): Story {
  return {
    actor: entry.lastReplier,
    kind: 'connection',
    description: maybeWithOthers('repliedYourComment', entry.numberOfReplies),
    ...secondPerson(entry.secondToLastReplier),
    ...aboutElement(entry),
    pressTarget: 'element',
    openComments: true,
  }
}

function mentionedYou({mentioner, elementTile}: ActivityAnswer): Story {
  return {
    actor: mentioner,
    kind: 'connection',
    description: {key: 'activity.mentionedYouInPost'},
    ...(elementTile ? {elementId: elementTile.id, element: mapElementTile(elementTile)} : {}),
    pressTarget: 'element',
    openComments: true,
  }
}

function importComplete({cluster, numberOfElements}: ActivityAnswer): Story {
  const count = numberOfElements ?? 0
  const told = {
    actor: null,
    kind: 'system',
    title: {key: 'activity.importComplete'},
  } as const
  if (!cluster) {
    return {
      ...told,
      description: {key: 'activity.importedElements', params: {count}},
      pressTarget: 'none',
    }
  }
  return {
    ...told,
    description: {
      key: 'activity.importedToCollection',
      params: {count, collectionName: cluster.name},
    },
    clusterId: cluster.id,
    clusterName: cluster.name,
    preview: {kind: 'cluster', image: imageFromUrl(cluster.coverImageUrl), count},
    pressTarget: 'cluster',
  }
}

function maybeWithOthers(
  deed: 'connectedThroughYou' | 'commentedYourElement' | 'repliedYourComment',
  numberOfPeople: Maybe<number>,
): ActivityText {
  const others = othersThanOne(numberOfPeople)
  return others > 0
    ? {key: `activity.${deed}WithOthers`, params: {count: others}}
    : {key: `activity.${deed}`}
}

function othersThanOne(numberOfPeople: Maybe<number>): number {
  return (numberOfPeople ?? 1) - 1
}

function secondPerson(person: Maybe<ActorAnswer>) {
  return person ? {secondaryAvatar: imageFromUrl(person.avatarUrl), secondaryUserId: person.id} : {}
}

function aboutCluster({
  cluster,
}: ActivityAnswer): Pick<Story, 'clusterId' | 'clusterName' | 'preview'> {
  if (!cluster) return {}
  const image = imageFromUrl(cluster.coverImageUrl)
  return {clusterId: cluster.id, clusterName: cluster.name, preview: {kind: 'cluster', image}}
}

function aboutElement({
  elementTile,
}: ActivityAnswer): Pick<Story, 'elementId' | 'element' | 'preview'> {
  if (!elementTile) return {}
  const element = mapElementTile(elementTile)
  return {elementId: element.id, element, preview: {kind: 'element', image: element.image}}
}
