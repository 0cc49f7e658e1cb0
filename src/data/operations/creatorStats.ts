import {operation} from './document'
import {listMetadata, type ListMetadataInput, type Page} from './paging'
import {elementTileDetails, type ElementTileDetails} from './tiles'

export type CreatorCounts = {
  elements: number
  views: number
  saves: number
  downloads: number
  shares: number
  comments: number
  followers: number
  clusters: number
  clusterFollows: number
}

export type DailyCounts = {
  date: string
  views: number
  saves: number
  downloads: number
  shares: number
  comments: number
  followers: number
  clusters: number
  clusterFollows: number
}

export const MyCreatorStatsDocument = operation<
  {
    myCreatorStats: {
      days: number
      since: string
      totals: CreatorCounts
      recent: CreatorCounts
      daily: DailyCounts[]
    }
  },
  {days?: number | null; utcOffsetMinutes?: number | null}
>`
  query MyCreatorStats($days: Int, $utcOffsetMinutes: Int) {
    myCreatorStats(days: $days, utcOffsetMinutes: $utcOffsetMinutes) {
      days since
      totals {
        elements views saves downloads shares comments followers clusters clusterFollows
      }
      recent {
        elements views saves downloads shares comments followers clusters clusterFollows
      }
      daily { date views saves downloads shares comments followers clusters clusterFollows }
    }
  }
`

export type CreatorMetric = 'VIEWS' | 'SAVES' | 'DOWNLOADS' | 'SHARES' | 'COMMENTS'

export const MyTopElementsDocument = operation<
  {
    myTopElements: Page<{
      element: ElementTileDetails
      views: number
      saves: number
      downloads: number
      shares: number
      comments: number
    }>
  },
  {sort: CreatorMetric; meta: ListMetadataInput; viewerId: string}
>`
  query MyTopElements($sort: CreatorMetric!, $meta: ListMetadataInput!, $viewerId: UserId!) {
    myTopElements(sort: $sort, meta: $meta) {
      items {
        element { __typename ...ElementTileDetails }
        views saves downloads shares comments
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${elementTileDetails}
  ${listMetadata}
`

export type ClusterMetric = 'FOLLOWS' | 'ELEMENTS'

export const MyTopClustersDocument = operation<
  {
    myTopClusters: Page<{
      cluster: {id: string; name: string; coverImageUrl: string | null}
      follows: number
      elements: number
    }>
  },
  {sort: ClusterMetric; meta: ListMetadataInput}
>`
  query MyTopClusters($sort: ClusterMetric!, $meta: ListMetadataInput!) {
    myTopClusters(sort: $sort, meta: $meta) {
      items { cluster { id name coverImageUrl } follows elements }
      meta { count nextPageCursor pageCursor pageSize }
    }
  }
`
