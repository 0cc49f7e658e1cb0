import {gql} from '@/data/client/requests'
import {GetMyProfileDocument} from '@/data/operations/account'
import {ActivityUnreadStateDocument} from '@/data/operations/activity'
import {
  AcknowledgeForYouViewedDocument,
  FollowingFeedDocument,
  ForYouDetailedDocument,
} from '@/data/operations/feeds'
import {checkForYouFeedReady} from '../checkForYouFeedReady'
import type {FeedRepository} from '../contracts/FeedRepository'
import {DEFAULT_LIST_PAGE_SIZE} from '../listSizes'
import {
  activityUnreadVariables,
  mapActivityUnread,
  mapFollowingPage,
  mapForYouPage,
  mapLandingProfile,
} from '../mappers/feeds'
import {META} from '../mappers/pages'
import {mapMeSummary} from '../mappers/users'
import {requireUserId} from '../session/sessionStore'

export class ApiFeedRepository implements FeedRepository {
  async getForYouFeed(cursor: string | null, pageSize = DEFAULT_LIST_PAGE_SIZE) {
    const userId = requireUserId()
    return mapForYouPage(await gql(ForYouDetailedDocument, {userId, meta: META(pageSize, cursor)}))
  }

  async getFollowingFeed(cursor: string | null) {
    const userId = requireUserId()
    const meta = META(DEFAULT_LIST_PAGE_SIZE, cursor)
    return mapFollowingPage(await gql(FollowingFeedDocument, {userId, meta}))
  }

  async acknowledgeForYouViewed(elementId: string) {
    await gql(AcknowledgeForYouViewedDocument, {elementId})
  }

  async getActivityUnread() {
    const variables = activityUnreadVariables(requireUserId())
    return mapActivityUnread(await gql(ActivityUnreadStateDocument, variables))
  }

  async getMe() {
    return mapMeSummary(await gql(GetMyProfileDocument))
  }

  async ensureForYouFeedReady() {
    return checkForYouFeedReady(gql, requireUserId())
  }

  async getMyLandingProfile() {
    return mapLandingProfile(await gql(GetMyProfileDocument))
  }
}
