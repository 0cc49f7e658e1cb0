import {gql} from '@/data/client/requests'
import {
  BanCommunityMemberDocument,
  CommunitiesDocument,
  CommunityBansDocument,
  CommunityDocument,
  CommunityMembersDocument,
  CreateCommunityDocument,
  JoinCommunityDocument,
  JoinedCommunitiesDocument,
  KickCommunityMemberDocument,
  LeaveCommunityDocument,
  RemoveCommunityPostDocument,
  SetCommunityCoverDocument,
  UnbanCommunityMemberDocument,
  UpdateCommunityDocument,
} from '@/data/operations/communities'
import type {CommunityRepository} from '../contracts/CommunityRepository'
import {mapCommunity, mapCommunityUser, type CommunityAnswer} from '../mappers/communities'
import {mapReadable} from '../mappers/mapReadable'
import type {Maybe} from '../mappers/maybe'
import {META, toPage} from '../mappers/pages'
import type {CommunityFields, CommunityMembership} from '../records/communities'
import {uploadImage} from '../uploadImage'
import {createOnce} from './createOnce'
import {requireNoRefusal} from './outcome'

const MEMBERS_PAGE_SIZE = 50

/** By community. The form sends back all texts that it has read, which must not be older than these. */
const lastUpdates = new Map<string, Promise<unknown>>()

export class ApiCommunityRepository implements CommunityRepository {
  async getCommunity(communityId: string) {
    await lastUpdates.get(communityId)?.catch(() => {})
    const {community} = await gql(CommunityDocument, {id: communityId})
    return community ? mapCommunity(community) : null
  }

  async listCommunities(search: string | null = null) {
    const {communities} = await gql(CommunitiesDocument, {search})
    return mapReadable(communities, mapCommunity)
  }

  async listJoined() {
    const {joinedCommunities} = await gql(JoinedCommunitiesDocument)
    return mapReadable(joinedCommunities, mapCommunity)
  }

  async join(communityId: string) {
    const {community} = await gql(JoinCommunityDocument, {input: {communityId}})
    requireNoRefusal(community?.join?.success, 'joinCommunity')
    return toMembership(community?.join)
  }

  async leave(communityId: string) {
    const {community} = await gql(LeaveCommunityDocument, {input: {communityId}})
    requireNoRefusal(community?.leave?.success, 'leaveCommunity')
    return toMembership(community?.leave)
  }

  async create({name, description, rules}: CommunityFields) {
    const input = {name, description, rules}
    return createOnce(['community', input], {
      create: async () => {
        const {community} = await gql(CreateCommunityDocument, {input})
        return mapCommunity(community.create)
      },
      find: async () =>
        (await this.listJoined()).find(joined => joined.viewerIsOwner && joined.name === name),
    })
  }

  async update(communityId: string, {name, description, rules}: CommunityFields) {
    const input = {communityId, name, description, rules}
    const updating = gql(UpdateCommunityDocument, {input})
    lastUpdates.set(communityId, updating)
    const {community} = await updating
    return mapCommunity(community.update)
  }

  async setCover(communityId: string, localUri: string) {
    const uploadId = await uploadImage(localUri, 'COVER', 'communities')
    const {community} = await gql(SetCommunityCoverDocument, {input: {communityId, uploadId}})
    return mapCommunity(community.setCover)
  }

  async removePost(communityId: string, postId: string) {
    const {community} = await gql(RemoveCommunityPostDocument, {input: {communityId, postId}})
    return community?.removePost ?? false
  }

  async kick(communityId: string, userId: string) {
    const {community} = await gql(KickCommunityMemberDocument, {input: {communityId, userId}})
    requireNoRefusal(community?.kick, 'kickMember')
  }

  async ban(communityId: string, userId: string, removePosts: boolean) {
    const input = {communityId, userId, removePosts}
    const {community} = await gql(BanCommunityMemberDocument, {input})
    requireNoRefusal(community?.ban, 'banMember')
  }

  async unban(communityId: string, userId: string) {
    const {community} = await gql(UnbanCommunityMemberDocument, {input: {communityId, userId}})
    requireNoRefusal(community?.unban, 'unbanMember')
  }

  async listMembers(communityId: string, cursor: string | null = null) {
    const variables = {communityId, meta: META(MEMBERS_PAGE_SIZE, cursor)}
    const {communityMembers} = await gql(CommunityMembersDocument, variables)
    return toPage(communityMembers, ({user, isOwner, joinedAt}) => ({
      user: mapCommunityUser(user),
      isOwner,
      joinedAt,
    }))
  }

  async listBans(communityId: string) {
    const {communityBans} = await gql(CommunityBansDocument, {communityId})
    return mapReadable(communityBans, ({user, createdAt}) => ({
      user: mapCommunityUser(user),
      createdAt,
    }))
  }
}

function toMembership(
  answer: Maybe<{community?: Maybe<CommunityAnswer>; channels?: Maybe<string[]>}>,
): CommunityMembership {
  return {
    community: answer?.community ? mapCommunity(answer.community) : null,
    channels: answer?.channels ?? null,
  }
}
