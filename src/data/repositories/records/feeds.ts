import type {TextKey} from '@/i18n/texts'
import type {ElementTileItem} from './elements'
import type {ImageSource} from './images'
import type {UserSummary} from './users'

/** What somebody you follow saved in one sitting. */
export type FollowingFeedItem = {
  id: string
  user: UserSummary
  createdAt: string
  target:
    | {type: 'cluster'; cluster: {id: string; name: string; cover?: ImageSource}}
    | {type: 'profile'}
  elements: ElementTileItem[]
}

export type FeedReadiness =
  | {status: 'ready'; repaired: false}
  | {status: 'failed'; reason: 'config_fetch_failed'}

/** What the first screen after sign-in could be chosen by. */
export type LandingProfile = {numberOfElements: number; userCreatedAt: string | null}

export type ExploreTab = {
  /** "featured" for the first tab, else the category's id. */
  key: string
  name: string
  /** Only the fixed tab has its name in the catalogues. */
  labelKey?: TextKey
}

/** The key of the fixed first tab of the explore page. */
export const FEATURED_TAB_KEY = 'featured'
