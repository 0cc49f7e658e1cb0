import type {ActivityText, FollowSuggestion} from '../records/activity'
import type {ActorAnswer} from './activity'
import {imageFromUrl} from './images'
import type {Maybe} from './maybe'

export const SUGGESTION_COUNT = 10

type SuggestionReason = {
  reason?: Maybe<string>
  mutualConnectionsCount?: Maybe<number>
  exampleMutualUser?: Maybe<{fullName?: Maybe<string>; username?: Maybe<string>}>
  mostPopularClusterName?: Maybe<string>
}

export type SuggestionAnswer = SuggestionReason & {
  suggestedUser?: Maybe<ActorAnswer & {fullName?: Maybe<string>}>
}

/** Gives nothing when the suggested user is gone. */
export function mapSuggestion(item: SuggestionAnswer): FollowSuggestion | undefined {
  const user = item.suggestedUser
  if (!user) return undefined
  return {
    id: `sug-${user.id}`,
    kind: 'suggestion',
    userId: user.id,
    username: user.username,
    avatar: imageFromUrl(user.avatarUrl),
    isVerified: user.verifiedProfile != null,
    isFollowed: user.isFollowed === true,
    fullName: user.fullName ?? null,
    description: getSuggestionDescription(item),
    action: 'follow',
    pressTarget: 'user',
  }
}

export function getSuggestionDescription(suggestion: SuggestionReason): ActivityText {
  const {reason, mostPopularClusterName} = suggestion
  const count = suggestion.mutualConnectionsCount ?? 0

  switch (reason) {
    case 'PHONEBOOK_CONTACT':
      return count > 0
        ? {key: 'activity.suggestionFriendsOnTavik', params: {count}}
        : {key: 'activity.suggestionFromContacts'}
    case 'FOLLOWED_BY_SOMEONE_YOU_FOLLOW':
      return followedBy(suggestion.exampleMutualUser, count)
    case 'OWNER_OF_CLUSTER_YOU_FOLLOW':
      return mostPopularClusterName
        ? {
            key: 'activity.suggestionCreatorOfCluster',
            params: {clusterName: mostPopularClusterName},
          }
        : {key: 'activity.suggestionFeatured'}
    case 'FEATURED_PROFILE':
      return {key: 'activity.suggestionFeatured'}
    default:
      return {key: 'activity.suggestionForYou'}
  }
}

function followedBy(example: SuggestionReason['exampleMutualUser'], count: number): ActivityText {
  const name = example?.fullName || example?.username
  if (!name) {
    return count > 0
      ? {key: 'activity.suggestionMutualConnections', params: {count}}
      : {key: 'activity.suggestionPeopleYouFollow'}
  }
  const others = count - 1
  return others > 0
    ? {key: 'activity.suggestionFollowedByAndOthers', params: {name, count: others}}
    : {key: 'activity.suggestionFollowedBy', params: {name}}
}
