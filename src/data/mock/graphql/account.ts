import {MOCK_NEW_ACCOUNT} from '@/platform/config'
import {getMockAccountDetails, getMockContentFiltering, getMockEditableProfile} from '../account'
import {recordOf, textOf} from '../paging'
import {ME, mockMeAccount, mockPartnerSession} from '../people'
import {isMockActivityUnread} from '../profiles/activityUnread'
import {successShape} from './elementShapes'
import {imageUrlOf} from './imageUrlOf'
import {answeredAfter} from './resolvers'

/** Stands for a wrong current password, to rehearse the refusal. */
const REJECTED_PASSWORD = 'badcredential'

export const accountResolvers = answeredAfter(600, {
  GetMyProfile: () => ({me: mockMeDto()}),
  ActivityUnreadState: () => ({
    activityFeed: {
      __typename: 'ActivityList',
      items: [
        {
          __typename: 'UserConnectedElementThroughYouAggregatableActivity',
          id: 'act-connect-through',
          isRead: !isMockActivityUnread(),
        },
      ],
    },
  }),
  GetForYouUserConfiguration: ({userId}) => ({
    forYouUserConfiguration: {
      __typename: 'UserForYouConfiguration',
      userId: textOf(userId),
      selectedTopicCount: 3,
      isFeedPrepared: true,
      isSeedBucketPrepared: true,
      currentForYouVersion: null,
      desiredForYouVersion: null,
      desiredForYouVersionReason: null,
      healthReport: null,
      selectedTopicClusters: null,
    },
  }),
  UpdateContentFilteringSettings: () => ({
    user: successShape('UserMutationGroup', 'updateContentFilteringSettings'),
  }),
  ChangePassword: ({input}) => {
    const isRejected = recordOf(input).password === REJECTED_PASSWORD
    return {auth: successShape('AuthMutationGroup', 'changePassword', !isRejected)}
  },
  RequestAccountDeletion: () => ({
    auth: successShape('AuthMutationGroup', 'requestProfileDeletion'),
  }),
})

function mockMeDto() {
  const profile = getMockEditableProfile()
  const fullName = profile.fullName || ME.fullName
  const {explicit, suggestive, aiGenerated} = getMockContentFiltering()
  const isNew = mockMeAccount.signedUpAt !== null || MOCK_NEW_ACCOUNT
  return {
    __typename: 'User',
    id: ME.id,
    createdAt: mockMeAccount.signedUpAt ?? mockMeAccount.createdAt,
    hasCompletedOnboarding: true,
    avatarUrl: imageUrlOf(ME.avatar),
    name: fullName,
    fullName,
    username: profile.username || ME.username,
    bio: profile.bio,
    ...getMockAccountDetails(),
    age: null,
    gender: null,
    websiteUrl: profile.websiteUrl,
    verifiedProfile: mockPartnerSession.active
      ? {
          __typename: 'VerifiedProfile',
          id: `vp-${ME.id}`,
          slug: ME.username,
          name: ME.fullName,
          avatarUrl: null,
        }
      : null,
    socialLinks: {__typename: 'UserProfileSocialLinks', ...profile.socialLinks},
    contentFilteringSettings: {
      __typename: 'UserContentFilteringSettings',
      explicit: explicit.toUpperCase(),
      suggestive: suggestive.toUpperCase(),
      aiGenerated: aiGenerated.toUpperCase(),
    },
    statistics: {
      __typename: 'UserStatistics',
      numberOfElements: isNew ? 0 : 13,
      numberOfClusters: 0,
      numberOfFollowers: 0,
      numberOfFollowing: 0,
    },
  }
}
