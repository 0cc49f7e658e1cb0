import type {ImageSource} from './images'

/** A collection of elements, as its own page shows it. */
export type ClusterDetailsInfo = {
  id: string
  name: string
  ownerUsername: string
  ownerId: string
  ownerAvatar: ImageSource | null
  ownerVerified: boolean
  elementCount: number
  isFollowed: boolean
  canEdit: boolean
  description: string
  isPrivate: boolean
  /** Its parent is private, so it cannot be made public. */
  isPrivacyLocked: boolean
  isPinned: boolean
  cover: ImageSource | null
  parentCluster: {id: string; name: string} | null
}

export type Subcluster = {
  id: string
  name: string
  elementCount: number
  cover: ImageSource | null
  isPinned: boolean
  isPrivate: boolean
}

/** A row in lists and pickers. */
export type ClusterSummary = {
  id: string
  name: string
  elementCount: number
  cover: ImageSource | null
  isPinned: boolean
  isPrivate?: boolean
  hasSubClusters?: boolean
}

/** A collection that holds a certain element. */
export type ConnectedCluster = {
  id: string
  name: string
  elementCount: number
  cover: ImageSource | null
  isPinned: false
  ownerUsername: string
  isFollowed: boolean
}

export type FeaturedCollection = {
  id: string
  title: string
  username: string
  hasVerifiedProfile: boolean
  elementCount: number
  /** At most three. */
  images: ImageSource[]
}

export type ClusterChanges = {name?: string; description?: string; isPrivate?: boolean}

export type NewCluster = {name: string; isPrivate: boolean; parentClusterId?: string | null}

export type ReorderMove = {
  elementId: string
  /** Null when the element became the first. */
  insertAfterElementId: string | null
}
