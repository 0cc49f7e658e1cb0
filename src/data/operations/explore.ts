import {operation} from './document'
import {listMetadata, type ListMetadataInput, type Page} from './paging'
import {feedElementTile, type FeedElementTile} from './tiles'

export const CategoriesDocument = operation<
  {categories: {items: {id: string; name: string; slug: string}[]} | null},
  {meta?: ListMetadataInput | null}
>`
  query Categories($meta: ListMetadataInput) {
    __typename
    categories(meta: $meta) { __typename items { __typename id name slug } }
  }
`

export const CategoryElementsDocument = operation<
  {categoryElements: Page<FeedElementTile> | null},
  {categoryId: string; meta: ListMetadataInput}
>`
  query CategoryElements($categoryId: CategoryId!, $meta: ListMetadataInput!) {
    __typename
    categoryElements(categoryId: $categoryId, meta: $meta) {
      __typename
      items { __typename ...FeedElementTile }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
`

export const FeaturedElementsDocument = operation<
  {featuredElements: Page<FeedElementTile> | null},
  {meta: ListMetadataInput}
>`
  query FeaturedElements($meta: ListMetadataInput!) {
    __typename
    featuredElements(meta: $meta) {
      __typename
      items { __typename ...FeedElementTile }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
`
