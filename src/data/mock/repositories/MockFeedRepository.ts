import {queryOnce} from '@/data/client/requests'
import {GetMyProfileDocument} from '@/data/operations/account'
import {ActivityUnreadStateDocument} from '@/data/operations/activity'
import {FollowingFeedDocument, ForYouDetailedDocument} from '@/data/operations/feeds'
import {checkForYouFeedReady} from '@/data/repositories/checkForYouFeedReady'
import type {FeedRepository} from '@/data/repositories/contracts/FeedRepository'
import {DEFAULT_LIST_PAGE_SIZE} from '@/data/repositories/listSizes'
import {
  activityUnreadVariables,
  mapActivityUnread,
  mapFollowingPage,
  mapForYouPage,
  mapLandingProfile,
} from '@/data/repositories/mappers/feeds'
import {META} from '@/data/repositories/mappers/pages'
import {mapMeSummary} from '@/data/repositories/mappers/users'
import {requireUserId} from '@/data/repositories/session/sessionStore'

export class MockFeedRepository implements FeedRepository {
  async getForYouFeed(cursor: string | null, pageSize = DEFAULT_LIST_PAGE_SIZE) {
    const variables = {userId: requireUserId(), meta: META(pageSize, cursor)}
    return mapForYouPage(await queryOnce(ForYouDetailedDocument, variables))
  }

  async acknowledgeForYouViewed() {}

  async getFollowingFeed(cursor: string | null) {
    const variables = {userId: requireUserId(), meta: META(DEFAULT_LIST_PAGE_SIZE, cursor)}
    return mapFollowingPage(await queryOnce(FollowingFeedDocument, variables))
  }

  async getActivityUnread() {
    const variables = activityUnreadVariables(requireUserId())
    return mapActivityUnread(await queryOnce(ActivityUnreadStateDocument, variables))
  }

  async getMe() {
    return mapMeSummary(await queryOnce(GetMyProfileDocument, {}))
  }

  async ensureForYouFeedReady() {
    return checkForYouFeedReady(queryOnce, requireUserId())
  }

  async getMyLandingProfile() {
    return mapLandingProfile(await queryOnce(GetMyProfileDocument, {}))
  }
}
