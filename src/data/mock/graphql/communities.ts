import type {Community} from '@/data/repositories/records/communities'
import * as communities from '../communities/mockCommunities'
import {removeMockPost, removePostsOf} from '../communities/posts'
import {listMetadataShape, recordOf, textOf, type Variables} from '../paging'
import {mockMeAccount} from '../people'
import {mockUploadUri} from '../uploads'
import {answeredAfter} from './resolvers'

export const communityResolvers = answeredAfter(350, {
  Community: ({id}) => ({community: communityShape(communities.getMockCommunity(textOf(id)))}),
  Communities: () => ({communities: communities.listMockCommunities().map(communityShape)}),
  JoinedCommunities: () => ({
    joinedCommunities: communities.listJoinedCommunities().map(communityShape),
  }),
  CommunityMembers: variables => ({
    communityMembers: {
      __typename: 'CommunityMemberList',
      items: [],
      meta: listMetadataShape(variables, 0, null),
    },
  }),
  CommunityBans: () => ({communityBans: []}),

  JoinCommunity: change('join', ({communityId}) =>
    membershipShape(communities.joinMockCommunity(textOf(communityId))),
  ),
  LeaveCommunity: change('leave', ({communityId}) =>
    membershipShape(communities.leaveMockCommunity(textOf(communityId))),
  ),
  CreateCommunity: change('create', input =>
    communityShape(communities.createMockCommunity(fieldsOf(input))),
  ),
  UpdateCommunity: change('update', input =>
    communityShape(communities.updateMockCommunity(textOf(input.communityId), fieldsOf(input))),
  ),
  SetCommunityCover: change('setCover', ({communityId, uploadId}) => {
    const coverUrl = mockUploadUri(uploadId)
    return communityShape(communities.updateMockCommunity(textOf(communityId), {coverUrl}))
  }),
  RemoveCommunityPost: change('removePost', ({postId}) => {
    removeMockPost(textOf(postId))
    return true
  }),
  KickCommunityMember: change('kick', () => true),
  BanCommunityMember: change('ban', ({communityId, userId, removePosts}) => {
    if (removePosts === true) removePostsOf(textOf(userId), textOf(communityId))
    return true
  }),
  UnbanCommunityMember: change('unban', () => true),
})

function change(field: string, apply: (input: Variables) => unknown) {
  return ({input}: Variables) => ({
    community: {__typename: 'CommunityMutationGroup', [field]: apply(recordOf(input))},
  })
}

function fieldsOf({name, description, rules}: Variables) {
  return {
    name: textOf(name),
    description: textOf(description) || null,
    rules: textOf(rules) || null,
  }
}

function communityShape(community: Community | null) {
  return community && {__typename: 'Community', ...community, createdAt: mockMeAccount.createdAt}
}

function membershipShape(community: Community | null) {
  return {
    __typename: 'CommunityMembership',
    success: community !== null,
    channels: null,
    community: communityShape(community),
  }
}
