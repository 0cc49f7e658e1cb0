import {MOCK_FLAG_OVERRIDES} from '@/platform/config'
import {mockSimilarElements} from '../elementView/similar'
import {recordOf, textOf} from '../paging'
import {dismissSuggestion} from '../profiles/relations'
import {mockActivityFeed} from './activity'
import {feedElementTileShape, successShape} from './elementShapes'
import {answeredAfter} from './resolvers'

/** What the app asks and tells without anybody looking. */
export const backgroundResolvers = answeredAfter(350, {
  GetAppConfig: () => ({appConfig: appConfig(), minimalAppVersion: null}),
  ActivityFeedV2: variables => ({activityFeed: mockActivityFeed(variables)}),
  SimilarElementsForCluster: ({clusterId}) => {
    const items = mockSimilarElements(`${textOf(clusterId)}-similar`).map(feedElementTileShape)
    const meta = {__typename: 'ListMetadata', nextPageCursor: null, count: items.length}
    const elementsV2 = {__typename: 'ElementTileList', items, meta}
    return {clusterRecommendations: {__typename: 'ClusterRecommendations', elementsV2}}
  },
  Logout: () => ({auth: successShape('AuthMutationGroup', 'logout')}),
  SyncContactsBatch: () => ({contact: successShape('ContactMutationGroup', 'syncContactsBatch')}),
  AcknowledgeForYouViewed: () => ({
    forYou: successShape('ForYouMutationGroup', 'acknowledgeViewed'),
  }),
  DislikeElement: () => ({element: successShape('ElementMutationGroup', 'dislike')}),
  DismissUserFollowSuggestion: ({input}) => {
    dismissSuggestion(textOf(recordOf(input).suggestedUserId))
    return {
      userProfile: successShape('UserProfileMutationGroup', 'dismissFollowSuggestion'),
    }
  },
})

function appConfig() {
  const flags = Object.entries(MOCK_FLAG_OVERRIDES).map(([key, value]) => ({
    key,
    boolValue: typeof value === 'boolean' ? value : null,
    numberValue: typeof value === 'number' ? value : null,
  }))
  return {flags, minimalAppVersion: null}
}
