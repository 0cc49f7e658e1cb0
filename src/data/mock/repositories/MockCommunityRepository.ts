import type {CommunityRepository} from '@/data/repositories/contracts/CommunityRepository'
import type {CommunityFields} from '@/data/repositories/records/communities'
import * as members from '../communities/members'
import * as communities from '../communities/mockCommunities'
import {removeFromCommunity} from '../communities/posts'
import {pageFromOffset} from '../paging'

const MEMBERS_PAGE_SIZE = 50

export class MockCommunityRepository implements CommunityRepository {
  async getCommunity(communityId: string) {
    return communities.getMockCommunity(communityId)
  }

  async listCommunities(search?: string | null) {
    return communities.listMockCommunities(search ?? '')
  }

  async listJoined() {
    return communities.listJoinedCommunities()
  }

  async join(communityId: string) {
    return {community: communities.joinMockCommunity(communityId), channels: null}
  }

  async leave(communityId: string) {
    return {community: communities.leaveMockCommunity(communityId), channels: null}
  }

  async create(fields: CommunityFields) {
    return communities.createMockCommunity(fields)
  }

  async update(communityId: string, fields: CommunityFields) {
    return communities.updateMockCommunity(communityId, fields)
  }

  async setCover(communityId: string, coverUrl: string) {
    return communities.updateMockCommunity(communityId, {coverUrl})
  }

  async removePost(_communityId: string, postId: string) {
    removeFromCommunity(({id}) => id === postId)
    return true
  }

  async kick(communityId: string, userId: string) {
    members.kickMockMember(communityId, userId)
  }

  async ban(communityId: string, userId: string, removePosts: boolean) {
    members.banMockMember(communityId, userId, removePosts)
  }

  async unban(communityId: string, userId: string) {
    members.unbanMockMember(communityId, userId)
  }

  async listMembers(communityId: string, cursor?: string | null) {
    return pageFromOffset(members.listMockMembers(communityId), cursor, MEMBERS_PAGE_SIZE)
  }

  async listBans(communityId: string) {
    return members.listMockBans(communityId)
  }
}
