import type {AccountRepository} from './AccountRepository'
import type {ActivityRepository} from './ActivityRepository'
import type {AuthRepository} from './AuthRepository'
import type {ChatRepository} from './ChatRepository'
import type {ClusterRepository} from './ClusterRepository'
import type {CommentRepository} from './CommentRepository'
import type {CommunityRepository} from './CommunityRepository'
import type {ContactsRepository} from './ContactsRepository'
import type {ContentRepository} from './ContentRepository'
import type {ElementRepository} from './ElementRepository'
import type {ExploreRepository} from './ExploreRepository'
import type {FeatureFlagRepository} from './FeatureFlagRepository'
import type {FeedRepository} from './FeedRepository'
import type {ProfileRepository} from './ProfileRepository'
import type {SearchRepository} from './SearchRepository'
import type {ShopRepository} from './ShopRepository'

/** One repository for each domain of the data. */
export type RepositorySet = {
  content: ContentRepository
  auth: AuthRepository
  flags: FeatureFlagRepository
  feed: FeedRepository
  explore: ExploreRepository
  shop: ShopRepository
  profile: ProfileRepository
  search: SearchRepository
  cluster: ClusterRepository
  element: ElementRepository
  activity: ActivityRepository
  account: AccountRepository
  contacts: ContactsRepository
  chat: ChatRepository
  comments: CommentRepository
  communities: CommunityRepository
}

export type Domain = keyof RepositorySet

/** How one data source makes its repositories; the search asks the flags whether it is on. */
export type RepositoryMakers = {
  [Key in Domain]: (flags: FeatureFlagRepository) => RepositorySet[Key]
}
