import {operation} from './document'
import {listMetadata, type ListMetadataInput, type Page} from './paging'
import {exploreSpotlightItem, type ExploreSpotlightItem} from './spotlights'
import {feedElementTile, type FeedElementTile} from './tiles'

export const AutoTagKeywordsDocument = operation<{
  autoTagKeywords: {group: string; keywords: {tag: string; count: number}[]}[]
}>`
  query AutoTagKeywords {
    __typename
    autoTagKeywords { __typename group keywords { __typename tag count } }
  }
`

export const AutoTagElementsDocument = operation<
  {autoTagElements: Page<FeedElementTile> | null},
  {tag: string; meta: ListMetadataInput}
>`
  query AutoTagElements($tag: String!, $meta: ListMetadataInput!) {
    __typename
    autoTagElements(tag: $tag, meta: $meta) {
      __typename
      items { __typename ...FeedElementTile }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
`

export const AutoTagClustersDocument = operation<
  {autoTagClusters: Page<ExploreSpotlightItem> | null},
  {tag: string; meta: ListMetadataInput; followerId?: string | null}
>`
  query AutoTagClusters($tag: String!, $meta: ListMetadataInput!, $followerId: UserId) {
    __typename
    autoTagClusters(tag: $tag, meta: $meta) {
      __typename
      items { ...ExploreSpotlightItem }
      meta { __typename ...ListMetadata }
    }
  }
  ${exploreSpotlightItem}
  ${listMetadata}
`
