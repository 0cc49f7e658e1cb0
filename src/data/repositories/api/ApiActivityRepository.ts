import {gql} from '@/data/client/requests'
import {ActivityFeedV2Document, MarkAllActivitiesAsReadDocument} from '@/data/operations/activity'
import {
  DismissUserFollowSuggestionDocument,
  FollowUserDocument,
  GetUserFollowSuggestionsDocument,
  UnfollowUserDocument,
} from '@/data/operations/social'
import type {ActivityFilter, ActivityRepository} from '../contracts/ActivityRepository'
import {activityFeedVariables, mapActivityFeed} from '../mappers/activity'
import {mapReadable} from '../mappers/mapReadable'
import {SUGGESTION_COUNT, mapSuggestion} from '../mappers/suggestions'
import {requireUserId} from '../session/sessionStore'
import {requireSuccess} from './outcome'

export class ApiActivityRepository implements ActivityRepository {
  async getActivityPage(filter: ActivityFilter, cursor: string | null) {
    const variables = activityFeedVariables(filter, cursor, requireUserId())
    return mapActivityFeed(await gql(ActivityFeedV2Document, variables))
  }

  async getFollowSuggestions() {
    const variables = {userId: requireUserId(), count: SUGGESTION_COUNT}
    const {userFollowSuggestions} = await gql(GetUserFollowSuggestionsDocument, variables)
    return mapReadable(userFollowSuggestions?.items, mapSuggestion)
  }

  async markAllRead() {
    await gql(MarkAllActivitiesAsReadDocument, {input: {ownerId: requireUserId()}})
  }

  async setFollowing(followeeId: string, follow: boolean) {
    const input = {followerId: requireUserId(), followeeId}
    if (follow) {
      const {userFollow} = await gql(FollowUserDocument, {input})
      requireSuccess(userFollow?.create, 'followUser')
    } else {
      const {userFollow} = await gql(UnfollowUserDocument, {input})
      requireSuccess(userFollow?.delete, 'unfollowUser')
    }
  }

  async dismissSuggestion(suggestedUserId: string) {
    const input = {userId: requireUserId(), suggestedUserId}
    const {userProfile} = await gql(DismissUserFollowSuggestionDocument, {input})
    requireSuccess(userProfile?.dismissFollowSuggestion, 'dismissFollowSuggestion')
  }
}
