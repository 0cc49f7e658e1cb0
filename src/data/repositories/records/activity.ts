import type {TextKey} from '@/i18n/texts'
import type {ElementTileItem} from './elements'
import type {ImageSource} from './images'

/** A text of the catalogues with its values. */
export type ActivityText = {key: TextKey; params?: Record<string, string | number>}

/** The description in pieces, so that one of them can stand out. */
export type ActivityDescriptionSegments = {
  leading: ActivityText
  /** A collection's name as it is, or a text of the catalogues. */
  emphasis: string | ActivityText
  trailing?: ActivityText
}

export type ActivityPreview =
  | {kind: 'cluster'; image: ImageSource | null; count?: number}
  | {kind: 'element'; image: ImageSource}

export type ActivityItem = {
  id: string
  createdAt: string
  /** "3h", taken when the page arrived. */
  timeAgo: string
  kind: 'follow' | 'cluster' | 'connection' | 'system'
  userId: string
  username: string
  avatar: ImageSource | null
  isVerified: boolean
  isFollowed: boolean
  /** Only system rows have one; the others are headed by the user name. */
  title?: ActivityText
  description: ActivityText
  descriptionSegments?: ActivityDescriptionSegments
  /** Words that are shown as they are, before any other description. */
  descriptionText?: string
  /** Present, even as null, when a second person took part. */
  secondaryAvatar?: ImageSource | null
  secondaryUserId?: string
  clusterId?: string
  clusterName?: string
  elementId?: string
  /** What the viewer shows of it at once. */
  element?: ElementTileItem
  preview?: ActivityPreview
  action?: 'followBack'
  pressTarget: 'user' | 'cluster' | 'element' | 'none'
  openComments?: true
}

export type FollowSuggestion = {
  id: string
  kind: 'suggestion'
  userId: string
  username: string
  avatar: ImageSource | null
  isVerified: boolean
  isFollowed: boolean
  fullName: string | null
  description: ActivityText
  action: 'follow'
  pressTarget: 'user'
}
