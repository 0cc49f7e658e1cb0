import {mutateOnce} from '@/data/client/requests'
import {EditProfilePhotoDocument} from '@/data/operations/account'
import {ApiProfileRepository} from '@/data/repositories/api/ApiProfileRepository'
import type {UserId} from '@/data/repositories/contracts/ProfileRepository'
import {reorderProfileElement} from '@/data/repositories/profileElements'
import type {ReorderMove} from '@/data/repositories/records/clusters'
import type {ProfileSearchFilters} from '@/data/repositories/records/users'
import {requireUserId} from '@/data/repositories/session/sessionStore'
import {mockProfileFollowers, mockProfileFollowing} from '../profiles/connections'
import {reorderMyElements} from '../profiles/myElements'
import {mockProfileSearchElements} from '../profiles/profiles'
import {mockBlockedUsers} from '../profiles/relations'
import {after, wait} from '../wait'
import {asAnswered} from './asAnswered'

const LATENCY_MS = 450

export class MockProfileRepository extends ApiProfileRepository {
  override async searchElements(
    userId: UserId | undefined,
    searchTerm: string,
    filters?: ProfileSearchFilters,
  ) {
    const found = mockProfileSearchElements(userId ?? null, searchTerm, filters)
    return {items: found.map(asAnswered), nextCursor: null}
  }

  override async reorderElements(newOrder: string[], move: ReorderMove) {
    await reorderProfileElement(move)
    reorderMyElements(newOrder)
  }

  override async searchCollections(userId: UserId | undefined, searchTerm: string) {
    const wanted = searchTerm.trim().toLowerCase()
    if (!wanted) return []
    const collections = await this.getCollections(userId)
    return collections.filter(({name}) => name.toLowerCase().includes(wanted))
  }

  override async getFollowers(userId: UserId = null, searchTerm = '') {
    await wait(LATENCY_MS)
    return mockProfileFollowers(userId, searchTerm)
  }

  override async getFollowing(userId: UserId = null, searchTerm = '') {
    await wait(LATENCY_MS)
    return mockProfileFollowing(userId, searchTerm)
  }

  override async updateAvatar(avatarUrl: string) {
    await mutateOnce(EditProfilePhotoDocument, {input: {userId: requireUserId(), avatarUrl}})
  }

  override async getBlocked() {
    return after(LATENCY_MS, mockBlockedUsers())
  }
}
