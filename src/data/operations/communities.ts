import {operation} from './document'
import type {ListMetadataInput, Page} from './paging'
import type {PublicUser} from './schema'

const communityFields = `{
  __typename id name description rules avatarUrl coverUrl memberCount postCount
  viewerIsMember viewerIsBanned viewerIsOwner
  owner { __typename id username fullName avatarUrl }
  createdAt
}`

export type CommunityFields = {
  id: string
  name: string
  description: string | null
  rules: string | null
  avatarUrl: string | null
  coverUrl: string | null
  memberCount: number | null
  postCount: number | null
  viewerIsMember: boolean | null
  viewerIsBanned: boolean | null
  viewerIsOwner: boolean | null
  owner: PublicUser | null
  createdAt: string
}

export const CommunityDocument = operation<{community: CommunityFields | null}, {id: string}>`
  query Community($id: ID!) { community(id: $id) ${communityFields} }
`

export const CommunitiesDocument = operation<
  {communities: CommunityFields[]},
  {search?: string | null}
>`
  query Communities($search: String) { communities(search: $search) ${communityFields} }
`

export const JoinedCommunitiesDocument = operation<{joinedCommunities: CommunityFields[]}>`
  query JoinedCommunities { joinedCommunities ${communityFields} }
`

export type CommunityMemberFields = {user: PublicUser; isOwner: boolean; joinedAt: string}

export const CommunityMembersDocument = operation<
  {communityMembers: Page<CommunityMemberFields, 'nextPageCursor'> | null},
  {communityId: string; meta: ListMetadataInput}
>`
  query CommunityMembers($communityId: ID!, $meta: ListMetadataInput!) {
    communityMembers(communityId: $communityId, meta: $meta) {
      __typename
      items { __typename user { __typename id username fullName avatarUrl } isOwner joinedAt }
      meta { __typename nextPageCursor }
    }
  }
`

export const CommunityBansDocument = operation<
  {communityBans: {user: PublicUser; createdAt: string}[]},
  {communityId: string}
>`
  query CommunityBans($communityId: ID!) {
    communityBans(communityId: $communityId) {
      __typename
      user { __typename id username fullName avatarUrl }
      createdAt
    }
  }
`

export type Membership = {
  success: boolean
  channels: string[] | null
  community: CommunityFields | null
}

export const JoinCommunityDocument = operation<
  {community: {join: Membership | null} | null},
  {input: {communityId: string}}
>`
  mutation JoinCommunity($input: CommunityIdInput!) {
    __typename
    community {
      __typename
      join(input: $input) { __typename success channels community ${communityFields} }
    }
  }
`

export const LeaveCommunityDocument = operation<
  {community: {leave: Membership | null} | null},
  {input: {communityId: string}}
>`
  mutation LeaveCommunity($input: CommunityIdInput!) {
    __typename
    community {
      __typename
      leave(input: $input) { __typename success channels community ${communityFields} }
    }
  }
`

export type CommunityInput = {name: string; description: string | null; rules: string | null}

export const CreateCommunityDocument = operation<
  {community: {create: CommunityFields}},
  {input: CommunityInput}
>`
  mutation CreateCommunity($input: CreateCommunityInput!) {
    __typename
    community { __typename create(input: $input) ${communityFields} }
  }
`

export const UpdateCommunityDocument = operation<
  {community: {update: CommunityFields}},
  {input: {communityId: string} & CommunityInput}
>`
  mutation UpdateCommunity($input: UpdateCommunityInput!) {
    __typename
    community { __typename update(input: $input) ${communityFields} }
  }
`

export const SetCommunityCoverDocument = operation<
  {community: {setCover: CommunityFields}},
  {input: {communityId: string; uploadId: string}}
>`
  mutation SetCommunityCover($input: SetCommunityAvatarInput!) {
    __typename
    community { __typename setCover(input: $input) ${communityFields} }
  }
`

export const RemoveCommunityPostDocument = operation<
  {community: {removePost: boolean | null} | null},
  {input: {communityId: string; postId: string}}
>`
  mutation RemoveCommunityPost($input: CommunityPostInput!) {
    __typename
    community { __typename removePost(input: $input) }
  }
`

export const KickCommunityMemberDocument = operation<
  {community: {kick: boolean | null} | null},
  {input: {communityId: string; userId: string}}
>`
  mutation KickCommunityMember($input: CommunityUserInput!) {
    __typename
    community { __typename kick(input: $input) }
  }
`

export const BanCommunityMemberDocument = operation<
  {community: {ban: boolean | null} | null},
  {input: {communityId: string; userId: string; removePosts: boolean}}
>`
  mutation BanCommunityMember($input: CommunityBanInput!) {
    __typename
    community { __typename ban(input: $input) }
  }
`

export const UnbanCommunityMemberDocument = operation<
  {community: {unban: boolean | null} | null},
  {input: {communityId: string; userId: string}}
>`
  mutation UnbanCommunityMember($input: CommunityUserInput!) {
    __typename
    community { __typename unban(input: $input) }
  }
`
