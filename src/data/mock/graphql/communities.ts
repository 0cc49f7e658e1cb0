import type {Community, CommunityUser} from '@/data/repositories/records/communities'
import * as members from '../communities/members'
import * as communities from '../communities/mockCommunities'
import {removeFromCommunity} from '../communities/posts'
import {pageOf, recordOf, textOf, type Variables} from '../paging'
import {mockMeAccount} from '../people'
import {mockUploadUri} from '../uploads'
import {answeredAfter} from './resolvers'

const MEMBERS_PAGE_SIZE = 50

export const communityResolvers = answeredAfter(350, {
  Community: ({id}) => ({community: communityShape(communities.getMockCommunity(textOf(id)))}),
  Communities: ({search}) => ({
    communities: communities.listMockCommunities(textOf(search)).map(communityShape),
  }),
  JoinedCommunities: () => ({
    joinedCommunities: communities.listJoinedCommunities().map(communityShape),
  }),
  CommunityMembers: variables => {
    const list = members.listMockMembers(textOf(variables.communityId)).map(memberShape)
    const page = pageOf(list, variables, MEMBERS_PAGE_SIZE)
    return {communityMembers: {__typename: 'CommunityMemberList', ...page}}
  },
  CommunityBans: ({communityId}) => ({
    communityBans: members
      .listMockBans(textOf(communityId))
      .map(ban => ({...memberShape(ban), __typename: 'CommunityBan'})),
  }),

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
    removeFromCommunity(({id}) => id === postId)
    return true
  }),
  KickCommunityMember: change('kick', ({communityId, userId}) => {
    members.kickMockMember(textOf(communityId), textOf(userId))
    return true
  }),
  BanCommunityMember: change('ban', ({communityId, userId, removePosts}) => {
    members.banMockMember(textOf(communityId), textOf(userId), removePosts === true)
    return true
  }),
  UnbanCommunityMember: change('unban', ({communityId, userId}) => {
    members.unbanMockMember(textOf(communityId), textOf(userId))
    return true
  }),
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
  return (
    community && {
      __typename: 'Community',
      ...community,
      owner: community.owner && userShape(community.owner),
      createdAt: mockMeAccount.createdAt,
    }
  )
}

function userShape(user: CommunityUser) {
  return {__typename: 'UserPublicProfile', ...user}
}

function memberShape<Entry extends {user: CommunityUser}>(entry: Entry) {
  return {__typename: 'CommunityMember', ...entry, user: userShape(entry.user)}
}

function membershipShape(community: Community | null) {
  return {
    __typename: 'CommunityMembership',
    success: community !== null,
    channels: null,
    community: communityShape(community),
  }
}
