import {queryOnce} from '@/data/client/requests'
import {ActivityFeedDocument} from '@/data/operations/activity'
import {ApiActivityRepository} from '@/data/repositories/api/ApiActivityRepository'
import type {ActivityFilter} from '@/data/repositories/contracts/ActivityRepository'
import {activityFeedVariables, mapActivityFeed} from '@/data/repositories/mappers/activity'
import {requireUserId} from '@/data/repositories/session/sessionStore'
import {dismissSuggestion, isSuggestionDismissed} from '../profiles/relations'

export class MockActivityRepository extends ApiActivityRepository {
  override async getActivityPage(filter: ActivityFilter, cursor: string | null) {
    const variables = activityFeedVariables(filter, cursor, requireUserId())
    return mapActivityFeed(await queryOnce(ActivityFeedDocument, variables))
  }

  override async getFollowSuggestions() {
    const suggestions = await super.getFollowSuggestions()
    return suggestions.filter(({userId}) => !isSuggestionDismissed(userId))
  }

  override async dismissSuggestion(suggestedUserId: string) {
    dismissSuggestion(suggestedUserId)
  }
}
