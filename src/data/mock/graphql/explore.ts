import {mockAssetUrl} from '@/data/repositories/assetAddress'
import {isClusterFollowed} from '../clusters/clusterDetails'
import {remember, tileOfSeed} from '../elements'
import {
  CATEGORIES,
  buildCollectionSeeds,
  exploreElementSeeds,
  type CollectionWithSeeds,
} from '../explore'
import {listMetadataShape, pageFromVariables, pageSizeOf, textOf, type Variables} from '../paging'
import {userIdOf} from '../people'
import type {MockSeed} from '../seeds'
import {elementTileShape, staticImageShape, videoShape} from './elementShapes'
import {answeredAfter} from './resolvers'

const FEATURED = 'featured'

export const exploreResolvers = answeredAfter(500, {
  Categories: () => ({
    categories: {
      __typename: 'CategoryList',
      items: CATEGORIES.map(({key, name}) => ({__typename: 'Category', id: key, name, slug: key})),
    },
  }),
  FeaturedElements: variables => ({featuredElements: elementList(FEATURED, variables)}),
  CategoryElements: variables => ({
    categoryElements: elementList(textOf(variables.categoryId), variables),
  }),
  GetFeaturedSpotlights: variables => ({
    explore: {
      __typename: 'ExploreQueryGroup',
      featuredSpotlights: spotlightList(FEATURED, variables),
    },
  }),
  GetCategorySpotlights: variables => ({
    explore: {
      __typename: 'ExploreQueryGroup',
      spotlightsByCategory: spotlightList(textOf(variables.categoryId), variables),
    },
  }),
})

/** The list never ends: every page shows the same pictures under ids of its own. */
export function elementList(key: string, variables: Variables) {
  const page = pageFromVariables(variables)
  const tiles = exploreElementSeeds(key, page, pageSizeOf(variables))
  return {
    __typename: 'ElementTileList',
    items: tiles.map(tile => (tile.isVideo ? videoTile(tile) : elementTileShape(tile))),
    meta: listMetadataShape(variables, tiles.length, String(page + 1)),
  }
}

function videoTile({id, seed}: {id: string; seed: MockSeed}) {
  const url = mockAssetUrl(seed.image)
  const tile = remember({...tileOfSeed(id, seed, true), mediaCount: 1})
  const media = videoShape({url, posterUrl: url, width: seed.w, height: seed.h}, tile)
  return {
    __typename: 'MediaElementTile',
    id,
    isReadyToShow: true,
    hasMoreMedia: false,
    media,
    multipleMedia: [media],
  }
}

function spotlightList(key: string, variables: Variables) {
  const collections = buildCollectionSeeds(key)
  return {
    __typename: 'ExploreSpotlightList',
    items: collections.map(spotlightShape),
    meta: listMetadataShape(variables, collections.length, null),
  }
}

function spotlightShape({id, title, username, elementCount, seeds}: CollectionWithSeeds) {
  const pictures = seeds.map(seed => staticImageShape(seed))
  const [cover] = pictures
  return {
    __typename: 'ExploreSpotlight',
    user: null,
    cluster: {
      __typename: 'Cluster',
      id,
      name: title,
      numberOfElements: elementCount,
      coverImageUrl: cover?.url,
      isFollowed: isClusterFollowed(id),
      owner: {
        __typename: 'UserPublicProfile',
        id: userIdOf(username),
        username,
        verifiedProfile: {
          __typename: 'VerifiedProfile',
          id: `${username}-verified`,
          name: username,
        },
      },
      cover,
      topElements: pictures.map((media, place) => ({
        __typename: 'MediaElementTile',
        id: `${id}-top-${place}`,
        media,
      })),
    },
  }
}
