import type {ElementTileItem} from './elements'
import type {ImageSource, SensitiveContent} from './images'

export type SearchElementItem = SensitiveContent &
  Pick<ElementTileItem, 'id' | 'image' | 'aspectRatio' | 'description'> & {mediaCount: 1}

/** A suggested search. */
export type SearchStarter = {
  id: string
  searchTerm: string
  primaryText: string
  secondaryText?: string
  coverImage?: ImageSource
}

export type SearchHistoryItem = {id: string; searchTerm: string}

export type SearchClusterResult = {
  id: string
  name: string
  ownerUsername: string
  elementCount: number
  cover?: ImageSource
}

export type SearchUserResult = {
  id: string
  name: string
  username: string
  avatar?: ImageSource
  isVerified: boolean
}

export type TypeaheadItem =
  | {kind: 'term'; id: string; searchTerm: string}
  | ({kind: 'user'} & SearchUserResult)
  | ({kind: 'cluster'} & SearchClusterResult)

export type SearchAvailability = 'available' | 'maintenance-disabled'
