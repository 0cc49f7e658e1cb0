import {fragment, operation} from '../document'
import {listMetadata, type Page} from '../paging'
import {feedElementTile, type FeedElementTile} from '../tiles'
import {brandProductItem, type BrandProductItem} from './brands'

export type ShoppingDepartmentBrand = {
  id: string
  name: string | null
  fullName: string | null
  username: string
  bio: string | null
  avatarUrl: string | null
  isFollowed: boolean | null
  verifiedProfile: {
    id: string
    name: string | null
    slug: string | null
    avatarUrl: string | null
    coverImage: {hash: string | null; thumbnailUrl: string | null; url: string | null} | null
    brand: {id: string; hasGenderFilter: boolean} | null
  } | null
}

const shoppingDepartmentBrand = fragment`
  fragment ShoppingDepartmentBrand on UserPublicProfile {
    __typename id name fullName username bio avatarUrl
    isFollowed(followerId: $currentUserId)
    verifiedProfile {
      __typename id name slug avatarUrl
      coverImage { __typename hash thumbnailUrl url }
      brand { __typename id hasGenderFilter }
    }
  }
`

export type ShoppingDepartmentFeedEntry = {
  id: string
  collection: {collection: {id: string; name: string} | null; elements: FeedElementTile[]} | null
  brand: {brand: ShoppingDepartmentBrand | null; elements: FeedElementTile[]} | null
}

const shoppingDepartmentFeedEntry = fragment`
  fragment ShoppingDepartmentFeedEntry on ShoppingDepartmentFeedEntry {
    __typename id
    collection {
      __typename
      collection { __typename id name }
      elements { __typename ...FeedElementTile }
    }
    brand {
      __typename
      brand { ...ShoppingDepartmentBrand }
      elements { __typename ...FeedElementTile }
    }
  }
  ${feedElementTile}
  ${shoppingDepartmentBrand}
`

export const ShoppingDepartmentsDocument = operation<{
  shoppingDepartments: {id: string; name: string}[]
}>`
  query ShoppingDepartments {
    __typename
    shoppingDepartments { __typename id name }
  }
`

export const ShoppingDepartmentDocument = operation<
  {shoppingDepartment: {id: string; name: string; feed: Page<ShoppingDepartmentFeedEntry>} | null},
  {id: string; currentUserId?: string | null}
>`
  query ShoppingDepartment($id: ShoppingDepartmentId!, $currentUserId: UserId) {
    __typename
    shoppingDepartment(id: $id) {
      __typename id name
      feed(meta: {pageSize: 2}) {
        __typename
        items { __typename ...ShoppingDepartmentFeedEntry }
        meta { __typename ...ListMetadata }
      }
    }
  }
  ${shoppingDepartmentFeedEntry}
  ${listMetadata}
`

export const ShoppingDepartmentFeedDocument = operation<
  {shoppingDepartment: {id: string; feed: Page<ShoppingDepartmentFeedEntry>} | null},
  {id: string; pageCursor?: string | null; currentUserId?: string | null}
>`
  query ShoppingDepartmentFeed(
    $id: ShoppingDepartmentId!
    $pageCursor: String
    $currentUserId: UserId
  ) {
    __typename
    shoppingDepartment(id: $id) {
      __typename id
      feed(meta: {pageSize: 8, pageCursor: $pageCursor}) {
        __typename
        items { __typename ...ShoppingDepartmentFeedEntry }
        meta { __typename ...ListMetadata }
      }
    }
  }
  ${shoppingDepartmentFeedEntry}
  ${listMetadata}
`

export const ShoppingDepartmentFeaturedBrandsDocument = operation<
  {shoppingDepartment: {id: string; featuredBrands: ShoppingDepartmentBrand[]} | null},
  {id: string; currentUserId?: string | null}
>`
  query ShoppingDepartmentFeaturedBrands($id: ShoppingDepartmentId!, $currentUserId: UserId) {
    __typename
    shoppingDepartment(id: $id) {
      __typename id
      featuredBrands(count: 10) { __typename ...ShoppingDepartmentBrand }
    }
  }
  ${shoppingDepartmentBrand}
`

export const ShoppingDepartmentProductsDocument = operation<
  {
    productPriceRange?: {min: number; max: number; currency: string} | null
    products: Page<BrandProductItem>
  },
  {
    departmentIds?: string[] | null
    pageCursor?: string | null
    order?: string | null
    gender?: string | null
    onSale?: boolean | null
    inStock?: boolean | null
    priceRange?: {min?: number; max?: number} | null
    includePriceRange: boolean
  }
>`
  query ShoppingDepartmentProducts(
    $departmentIds: [ShoppingDepartmentId!]
    $pageCursor: String
    $order: ProductOrder
    $gender: ProductGender
    $onSale: Boolean
    $inStock: Boolean
    $priceRange: PriceRangeInput
    $includePriceRange: Boolean!
  ) {
    __typename
    productPriceRange(
      filters: {
        departmentIds: $departmentIds
        gender: $gender
        onSale: $onSale
        inStock: $inStock
      }
    ) @include(if: $includePriceRange) {
      __typename min max currency
    }
    products(
      departmentIds: $departmentIds
      order: $order
      gender: $gender
      onSale: $onSale
      inStock: $inStock
      priceRange: $priceRange
      meta: {pageSize: 20, pageCursor: $pageCursor}
    ) {
      __typename
      items { __typename ...BrandProductItem }
      meta { __typename ...ListMetadata }
    }
  }
  ${brandProductItem}
  ${listMetadata}
`

export const ShoppingBrandsDocument = operation<
  {shoppingBrands: Page<ShoppingDepartmentBrand> | null},
  {pageCursor?: string | null; currentUserId?: string | null}
>`
  query ShoppingBrands($pageCursor: String, $currentUserId: UserId) {
    __typename
    shoppingBrands(meta: {pageSize: 100, pageCursor: $pageCursor}) {
      __typename
      items { __typename ...ShoppingDepartmentBrand }
      meta { __typename ...ListMetadata }
    }
  }
  ${shoppingDepartmentBrand}
  ${listMetadata}
`

export const RecentlyViewedProductsDocument = operation<
  {clusterConnections: Page<{element: FeedElementTile}> | null},
  {clusterId: string; pageSize: number; pageCursor?: string | null}
>`
  query RecentlyViewedProducts($clusterId: ClusterId!, $pageSize: Int!, $pageCursor: String) {
    __typename
    clusterConnections(
      clusterId: $clusterId
      elementFilters: {hasProduct: true}
      meta: {pageSize: $pageSize, pageCursor: $pageCursor}
    ) {
      __typename
      items { __typename element { __typename ...FeedElementTile } }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
`

export const RecentlyViewedProductsClusterDocument = operation<
  {userRecentlyViewedElementsCluster: {id: string; numberOfElements: number} | null},
  {userId: string}
>`
  query RecentlyViewedProductsCluster($userId: UserId!) {
    __typename
    userRecentlyViewedElementsCluster(userId: $userId) { __typename id numberOfElements }
  }
`
