import type {CommunityRepository} from '@/data/repositories/contracts/CommunityRepository'
import type {CommunityFields} from '@/data/repositories/records/communities'
import * as communities from '../communities/mockCommunities'
import {removeMockPost, removePostsOf} from '../communities/posts'

export class MockCommunityRepository implements CommunityRepository {
  async getCommunity(communityId: string) {
    return communities.getMockCommunity(communityId)
  }

  async listCommunities() {
    return communities.listMockCommunities()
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
    removeMockPost(postId)
    return true
  }

  async kick() {}

  async ban(communityId: string, userId: string, removePosts: boolean) {
    if (removePosts) removePostsOf(userId, communityId)
  }

  async unban() {}

  async listMembers() {
    return {items: [], nextCursor: null}
  }

  async listBans() {
    return []
  }
}
