import type {ActivityItem, FollowSuggestion} from '../records/activity'
import type {CursorPage} from '../records/pages'

export type ActivityFilter = 'all' | 'follows'

export type ActivityRepository = {
  getActivityPage(filter: ActivityFilter, cursor: string | null): Promise<CursorPage<ActivityItem>>
  getFollowSuggestions(): Promise<FollowSuggestion[]>
  markAllRead(): Promise<void>
  setFollowing(followeeId: string, follow: boolean): Promise<void>
  dismissSuggestion(suggestedUserId: string): Promise<void>
}
