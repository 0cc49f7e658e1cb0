import type {ElementTileItem} from '../records/elements'
import type {FeedReadiness, FollowingFeedItem, LandingProfile} from '../records/feeds'
import type {CursorPage} from '../records/pages'
import type {MeSummary} from '../records/users'

export type FeedRepository = {
  getForYouFeed(cursor: string | null, pageSize?: number): Promise<CursorPage<ElementTileItem>>
  getFollowingFeed(cursor: string | null): Promise<CursorPage<FollowingFeedItem>>
  acknowledgeForYouViewed(elementId: string): Promise<void>
  /** Whether the newest activity is unread. */
  getActivityUnread(): Promise<boolean>
  getMe(): Promise<MeSummary>
  /** Never rejects once a user is known. */
  ensureForYouFeedReady(onRepairing?: () => void): Promise<FeedReadiness>
  getMyLandingProfile(): Promise<LandingProfile>
}
