/**
 * Result and variable types shared by the operation documents; they vanish at compile time, so
 * each must be kept in step with the query text by hand.
 */
export type Price = {value: number; currency: string}

export type VerifiedProfile = {
  id: string
  slug: string | null
  name: string | null
  avatarUrl: string | null
  brand: {id: string} | null
}

/**
 * Queries select `video` only under `... on AnimatedImage`, so for other images the key is absent
 * rather than null.
 */
export type Cover = {url: string | null; video?: {thumbnailUrl: string | null} | null}

export type Success = {success: boolean}

export type PublicUser = {
  id: string
  username: string
  fullName: string | null
  avatarUrl: string | null
}

export type ElementOrder = 'RELEVANT' | 'LATEST' | 'OLDEST' | 'POPULAR' | 'RANDOM'

export type ElementContentType = 'IMAGE' | 'VIDEO' | 'LINK' | 'NOTE'

export type SearchOrigin = 'SEARCH_BOX' | 'EXPLORE'
