import {accountResolvers} from './account'
import {activityResolvers} from './activity'
import {authResolvers} from './auth'
import {clusterResolvers} from './clusters'
import {elementResolvers} from './elements'
import {exploreResolvers} from './explore'
import {feedResolvers} from './feed'
import {profileResolvers} from './profiles'
import type {ResolverTable} from './resolvers'
import {searchResolvers} from './search'
import {searchHistoryResolvers} from './searchHistory'

const TABLES: [domain: string, table: ResolverTable][] = [
  ['feed', feedResolvers],
  ['element', elementResolvers],
  ['cluster', clusterResolvers],
  ['explore', exploreResolvers],
  ['search', searchResolvers],
  ['search', searchHistoryResolvers],
  ['profile', profileResolvers],
  ['activity', activityResolvers],
  ['account', accountResolvers],
  ['auth', authResolvers],
]

export const MOCK_RESOLVERS: ResolverTable = Object.assign({}, ...TABLES.map(([, table]) => table))

/** Signing in works under every scenario; it ends with a look at who that is. */
export const MOCK_SCENARIO_EXEMPT_OPERATIONS: ReadonlySet<string> = new Set([
  ...Object.keys(authResolvers),
  'GetMyProfile',
])

/** These follow their domain's data source too, though the mock repositories never send them. */
const API_ONLY_OPERATION_DOMAINS: [domain: string, operations: string[]][] = [
  ['auth', ['Logout']],
  ['contacts', ['SyncContactsBatch']],
  [
    'element',
    [
      'DislikeElement',
      'CreateUpload',
      'CreateElementFromImage',
      'CreateElementsFromImages',
      'ElementGroupMembers',
      'RecordImpressions',
      'ViewElement',
      'RecordElementEvent',
    ],
  ],
  ['flags', ['GetAppConfig']],
  ['feed', ['AcknowledgeForYouViewed']],
  ['activity', ['ActivityFeedV2', 'DismissUserFollowSuggestion']],
  ['account', ['HomeChannels', 'SetHomeChannels']],
  ['cluster', ['SimilarElementsForCluster']],
  ['shop', ['SpotlightUsers']],
  [
    'chat',
    [
      'GetChatConversations',
      'GetChatConversation',
      'GetChatMessages',
      'GetChatUnreadTotal',
      'StartDirectChat',
      'CreateGroupChat',
      'RenameGroupChat',
      'AddGroupChatMembers',
      'RemoveGroupChatMember',
      'LeaveGroupChat',
      'SetGroupChatMemberRole',
      'SendChatMessage',
      'MarkChatRead',
      'SendChatTyping',
      'RetractChatMessage',
      'EditChatMessage',
      'ForwardChatMessage',
      'SearchChatMessages',
      'AddChatReaction',
      'RemoveChatReaction',
    ],
  ],
  [
    'communities',
    [
      'Community',
      'Communities',
      'JoinedCommunities',
      'CommunityMembers',
      'CommunityBans',
      'JoinCommunity',
      'LeaveCommunity',
      'CreateCommunity',
      'UpdateCommunity',
      'SetCommunityCover',
      'RemoveCommunityPost',
      'KickCommunityMember',
      'BanCommunityMember',
      'UnbanCommunityMember',
      'ChannelPosts',
      'SpotlightPosts',
    ],
  ],
  [
    'comments',
    [
      'ElementEngagement',
      'ElementComments',
      'ElementCommentReplies',
      'CreateElementComment',
      'DeleteElementComment',
      'LikeElementComment',
      'UnlikeElementComment',
      'ReportElementComment',
    ],
  ],
]

/** An operation goes where its repository's domain goes; one without a domain follows the build. */
export const MOCK_OPERATION_DOMAINS: ReadonlyMap<string, string> = new Map([
  ...TABLES.flatMap(([domain, table]) => Object.keys(table).map(name => [name, domain] as const)),
  ...API_ONLY_OPERATION_DOMAINS.flatMap(([domain, names]) =>
    names.map(name => [name, domain] as const),
  ),
])
