import {isImage} from '../records/images'
import type {HeroSeller, SpotlightUser} from '../records/shop'
import {mapElementTile, type ElementTileAnswer} from './elements'
import {imageFromUrl} from './images'
import {mapReadable} from './mapReadable'
import type {Maybe} from './maybe'

export const HERO_SELLER_COUNT = 5

export type SpotlightUserAnswer = {
  user: {
    id: string
    username?: Maybe<string>
    name?: Maybe<string>
    fullName?: Maybe<string>
    avatarUrl?: Maybe<string>
    isVerifiedProfile?: Maybe<boolean>
  }
  previewElements?: Maybe<readonly ElementTileAnswer[]>
}

export function mapSpotlightUser({user, previewElements}: SpotlightUserAnswer): SpotlightUser {
  const username = user.username ?? ''
  return {
    id: user.id,
    name: user.fullName?.trim() || user.name?.trim() || username,
    username,
    avatar: imageFromUrl(user.avatarUrl),
    isVerified: user.isVerifiedProfile === true,
    previews: mapReadable(previewElements, mapElementTile).filter(({image}) => isImage(image)),
  }
}

export function spotlightHeroSellers(users: SpotlightUser[]): HeroSeller[] {
  return users
    .flatMap(({id, name, previews: [preview]}) => (preview ? {id, name, cover: preview.image} : []))
    .slice(0, HERO_SELLER_COUNT)
}
