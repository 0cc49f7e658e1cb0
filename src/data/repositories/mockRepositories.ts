import {MockAccountRepository} from '@/data/mock/repositories/MockAccountRepository'
import {MockActivityRepository} from '@/data/mock/repositories/MockActivityRepository'
import {MockAuthRepository} from '@/data/mock/repositories/MockAuthRepository'
import {MockChatRepository} from '@/data/mock/repositories/MockChatRepository'
import {MockClusterRepository} from '@/data/mock/repositories/MockClusterRepository'
import {MockCommentRepository} from '@/data/mock/repositories/MockCommentRepository'
import {MockCommunityRepository} from '@/data/mock/repositories/MockCommunityRepository'
import {MockContactsRepository} from '@/data/mock/repositories/MockContactsRepository'
import {MockContentRepository} from '@/data/mock/repositories/MockContentRepository'
import {MockElementRepository} from '@/data/mock/repositories/MockElementRepository'
import {MockExploreRepository} from '@/data/mock/repositories/MockExploreRepository'
import {MockFeedRepository} from '@/data/mock/repositories/MockFeedRepository'
import {MockProfileRepository} from '@/data/mock/repositories/MockProfileRepository'
import {MockSearchRepository} from '@/data/mock/repositories/MockSearchRepository'
import {MockShopRepository} from '@/data/mock/repositories/MockShopRepository'
import type {RepositoryMakers} from './contracts/RepositorySet'

/**
 * Most are the service's repositories, answered by the built-in backend. They say only what they do
 * otherwise.
 */
export const mockRepositories: RepositoryMakers = {
  content: () => new MockContentRepository(),
  auth: () => new MockAuthRepository(),
  flags: flags => flags,
  feed: () => new MockFeedRepository(),
  explore: () => new MockExploreRepository(),
  shop: () => new MockShopRepository(),
  profile: () => new MockProfileRepository(),
  search: flags => new MockSearchRepository(flags),
  cluster: () => new MockClusterRepository(),
  element: () => new MockElementRepository(),
  activity: () => new MockActivityRepository(),
  account: () => new MockAccountRepository(),
  contacts: () => new MockContactsRepository(),
  chat: () => new MockChatRepository(),
  comments: () => new MockCommentRepository(),
  communities: () => new MockCommunityRepository(),
}
