import {fragment, operation} from '../document'
import {listMetadata, type ListMetadataInput, type Page} from '../paging'
import type {SocialLinks} from '../profiles'
import type {Price} from '../schema'
import {feedElementTile, type FeedElementTile} from '../tiles'

export type VerifiedProfileSummary = {
  id: string
  avatarUrl: string | null
  coverImage: {hash: string | null; thumbnailUrl: string | null; url: string | null} | null
  isPublic: boolean
  name: string
  slug: string
  status: string
  verifiedAt: string | null
  brand: {id: string} | null
}

export const verifiedProfileSummary = fragment`
  fragment VerifiedProfileSummary on VerifiedProfile {
    __typename id avatarUrl
    coverImage { __typename hash thumbnailUrl url }
    isPublic name slug status verifiedAt
    brand { __typename id }
  }
`

export type BrandProfileIdentity = {
  id: string
  avatarUrl: string | null
  name: string | null
  username: string
  bio: string | null
  websiteUrl: string | null
  isFollowed: boolean | null
  socialLinks: SocialLinks | null
  verifiedProfile:
    | (VerifiedProfileSummary & {
        brand: {
          id: string
          name: string | null
          slug: string | null
          hasGenderFilter: boolean
        } | null
      })
    | null
}

const brandProfileIdentity = fragment`
  fragment BrandProfileIdentity on UserPublicProfile {
    __typename id avatarUrl name username bio websiteUrl
    isFollowed(followerId: $currentUserId)
    socialLinks {
      __typename instagram instagramUrl twitter twitterUrl tikTok tiktokUrl spotify wechat
      facebook telegram qq dovi
    }
    verifiedProfile {
      __typename
      ...VerifiedProfileSummary
      brand { __typename id name slug hasGenderFilter }
    }
  }
  ${verifiedProfileSummary}
`

export type BrandTaxonomyNode = {id: string; slug: string; name: string}

const brandTaxonomyNode = fragment`
  fragment BrandTaxonomyNode on ProductTaxonomy { __typename id slug name }
`

export type BrandProductItem = {
  id: string
  name: string
  description: string | null
  availability: string | null
  listPrice: Price | null
  salePrice: Price | null
  brand: {id: string; name: string | null; slug: string | null} | null
  offers: {url: string; domain: string | null}[] | null
  categories: {id: string; slug: string}[] | null
  element: FeedElementTile
}

export const brandProductItem = fragment`
  fragment BrandProductItem on Product {
    __typename id name description availability
    listPrice { __typename value currency }
    salePrice { __typename value currency }
    brand { __typename id name slug }
    offers { __typename url domain }
    categories { __typename id slug }
    element { __typename ...FeedElementTile }
  }
  ${feedElementTile}
`

export const BrandProfileScreenDocument = operation<
  {
    user:
      | (BrandProfileIdentity & {
          verifiedProfile: {brand: {taxonomies: BrandTaxonomyNode[]} | null} | null
        })
      | null
  },
  {slug: string; currentUserId?: string | null}
>`
  query BrandProfileScreen($slug: String!, $currentUserId: UserId) {
    __typename
    user(username: $slug) {
      __typename
      ...BrandProfileIdentity
      verifiedProfile {
        __typename
        brand { __typename taxonomies(parentPath: []) { __typename ...BrandTaxonomyNode } }
      }
    }
  }
  ${brandProfileIdentity}
  ${brandTaxonomyNode}
`

export const BrandUserBySlugDocument = operation<
  {user: {id: string; username: string; verifiedProfile: VerifiedProfileSummary | null} | null},
  {brandSlug: string}
>`
  query BrandUserBySlug($brandSlug: String!) {
    __typename
    user(brandSlug: $brandSlug) {
      __typename id username
      verifiedProfile { __typename ...VerifiedProfileSummary }
    }
  }
  ${verifiedProfileSummary}
`

export const BrandTaxonomiesDocument = operation<
  {
    user: {
      id: string
      verifiedProfile: {
        id: string
        brand: {id: string; taxonomies: BrandTaxonomyNode[]} | null
      } | null
    } | null
  },
  {slug: string; parentPath: string[]}
>`
  query BrandTaxonomies($slug: String!, $parentPath: [String!]!) {
    __typename
    user(username: $slug) {
      __typename id
      verifiedProfile {
        __typename id
        brand {
          __typename id
          taxonomies(parentPath: $parentPath) { __typename ...BrandTaxonomyNode }
        }
      }
    }
  }
  ${brandTaxonomyNode}
`

export const BrandProductsDocument = operation<
  {
    user: {
      id: string
      verifiedProfile: {
        id: string
        brand: {id: string; products: Page<BrandProductItem>} | null
      } | null
    } | null
  },
  {
    slug: string
    parentPath: string[]
    order: string
    gender?: string | null
    onSale?: boolean | null
    inStock?: boolean | null
    priceRange?: {min?: number; max?: number} | null
    meta: ListMetadataInput
  }
>`
  query BrandProducts(
    $slug: String!
    $parentPath: [String!]!
    $order: ProductOrder!
    $gender: ProductGender
    $onSale: Boolean
    $inStock: Boolean
    $priceRange: PriceRangeInput
    $meta: ListMetadataInput!
  ) {
    __typename
    user(username: $slug) {
      __typename id
      verifiedProfile {
        __typename id
        brand {
          __typename id
          products(
            parentPath: $parentPath
            order: $order
            gender: $gender
            onSale: $onSale
            inStock: $inStock
            priceRange: $priceRange
            meta: $meta
          ) {
            __typename
            items { __typename ...BrandProductItem }
            meta { __typename ...ListMetadata }
          }
        }
      }
    }
  }
  ${brandProductItem}
  ${listMetadata}
`

export const BrandPriceRangeDocument = operation<
  {
    user: {
      id: string
      verifiedProfile: {
        id: string
        brand: {id: string; priceRange: {min: number; max: number; currency: string} | null} | null
      } | null
    } | null
  },
  {
    slug: string
    parentPath: string[]
    gender?: string | null
    onSale?: boolean | null
    inStock?: boolean | null
  }
>`
  query BrandPriceRange(
    $slug: String!
    $parentPath: [String!]!
    $gender: ProductGender
    $onSale: Boolean
    $inStock: Boolean
  ) {
    __typename
    user(username: $slug) {
      __typename id
      verifiedProfile {
        __typename id
        brand {
          __typename id
          priceRange(
            parentPath: $parentPath
            gender: $gender
            onSale: $onSale
            inStock: $inStock
          ) {
            __typename min max currency
          }
        }
      }
    }
  }
`
