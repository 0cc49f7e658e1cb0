import {mutateOnce, queryOnce} from '@/data/client/requests'
import {ActivityFeedDocument, MarkAllActivitiesAsReadDocument} from '@/data/operations/activity'
import {
  FollowUserDocument,
  GetUserFollowSuggestionsDocument,
  UnfollowUserDocument,
} from '@/data/operations/social'
import type {
  ActivityFilter,
  ActivityRepository,
} from '@/data/repositories/contracts/ActivityRepository'
import {activityFeedVariables, mapActivityFeed} from '@/data/repositories/mappers/activity'
import {SUGGESTION_COUNT, mapSuggestion} from '@/data/repositories/mappers/suggestions'
import {requireUserId} from '@/data/repositories/session/sessionStore'
import {dismissSuggestion, isSuggestionDismissed} from '../profiles/relations'

export class MockActivityRepository implements ActivityRepository {
  async getActivityPage(filter: ActivityFilter, cursor: string | null) {
    const variables = activityFeedVariables(filter, cursor, requireUserId())
    return mapActivityFeed(await queryOnce(ActivityFeedDocument, variables))
  }

  async getFollowSuggestions() {
    const variables = {userId: requireUserId(), count: SUGGESTION_COUNT}
    const answer = await queryOnce(GetUserFollowSuggestionsDocument, variables)
    return (answer.userFollowSuggestions?.items ?? [])
      .flatMap(item => mapSuggestion(item) ?? [])
      .filter(({userId}) => !isSuggestionDismissed(userId))
  }

  async markAllRead() {
    await mutateOnce(MarkAllActivitiesAsReadDocument, {input: {ownerId: requireUserId()}})
  }

  async setFollowing(followeeId: string, follow: boolean) {
    const input = {followerId: requireUserId(), followeeId}
    await mutateOnce(follow ? FollowUserDocument : UnfollowUserDocument, {input})
  }

  async dismissSuggestion(suggestedUserId: string) {
    dismissSuggestion(suggestedUserId)
  }
}
