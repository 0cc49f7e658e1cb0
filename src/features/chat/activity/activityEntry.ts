import type {ActivityItem, FollowSuggestion} from '@/data/repositories/records/activity'

/** Both read alike: somebody, and what there is to say of them. */
export type ActivityEntry = ActivityItem | FollowSuggestion
