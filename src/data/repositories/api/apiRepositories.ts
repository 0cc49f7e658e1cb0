import type {RepositoryMakers} from '../contracts/RepositorySet'
import {ApiAccountRepository} from './ApiAccountRepository'
import {ApiActivityRepository} from './ApiActivityRepository'
import {ApiAuthRepository} from './ApiAuthRepository'
import {ApiChatRepository} from './ApiChatRepository'
import {ApiClusterRepository} from './ApiClusterRepository'
import {ApiCommentRepository} from './ApiCommentRepository'
import {ApiCommunityRepository} from './ApiCommunityRepository'
import {ApiContactsRepository} from './ApiContactsRepository'
import {ApiContentRepository} from './ApiContentRepository'
import {ApiElementRepository} from './ApiElementRepository'
import {ApiExploreRepository} from './ApiExploreRepository'
import {ApiFeedRepository} from './ApiFeedRepository'
import {ApiProfileRepository} from './ApiProfileRepository'
import {ApiSearchRepository} from './ApiSearchRepository'
import {ApiShopRepository} from './ApiShopRepository'

export const apiRepositories: RepositoryMakers = {
  content: () => new ApiContentRepository(),
  auth: () => new ApiAuthRepository(),
  flags: flags => flags,
  feed: () => new ApiFeedRepository(),
  explore: () => new ApiExploreRepository(),
  shop: () => new ApiShopRepository(),
  profile: () => new ApiProfileRepository(),
  search: flags => new ApiSearchRepository(flags),
  cluster: () => new ApiClusterRepository(),
  element: () => new ApiElementRepository(),
  activity: () => new ApiActivityRepository(),
  account: () => new ApiAccountRepository(),
  contacts: () => new ApiContactsRepository(),
  chat: () => new ApiChatRepository(),
  comments: () => new ApiCommentRepository(),
  communities: () => new ApiCommunityRepository(),
}
