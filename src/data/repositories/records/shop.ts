import type {ElementTileItem} from './elements'
import type {ImageSource} from './images'

export type SpotlightUser = {
  id: string
  name: string
  username: string
  avatar: ImageSource | null
  isVerified: boolean
  /** Only elements that have a picture. */
  previews: ElementTileItem[]
}

export type HeroSeller = {
  id: string
  name: string
  cover: ImageSource
  /** "#rrggbb", for the card's reflection. */
  accentColor?: string
}

export type FeaturedCollection = {
  id: string
  title: string
  /** The owner's. */
  username: string
  hasVerifiedProfile: boolean
  elementCount: number
  /** Up to three. */
  images: ImageSource[]
}

export type ShopPageContent = {heroSellers: HeroSeller[]}

/** The only shop page that has content. */
export const SPOTLIGHT_PAGE_KEY = 'spotlight'
