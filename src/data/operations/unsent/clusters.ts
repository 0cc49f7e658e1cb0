import {fragment, operation} from '../document'
import {listMetadata, type ListMetadataInput, type Page} from '../paging'
import type {Success} from '../schema'
import {elementTileViewerPreview, type ElementTileViewerPreview} from '../tiles'

export type CanvasElementTileMedia = {
  aiGenerated: boolean | null
  notSafeForWorkStatus: string | null
  url: string | null
  width: number | null
  height: number | null
  blurHash?: string | null
  video?: {thumbnailUrl: string | null} | null
  isStored?: boolean | null
  duration?: number | null
  thumbnail?: {url: string | null; hash: string | null} | null
  mux?: {playbackUrl: string | null; mp4Url: string | null} | null
}

const canvasElementTileMedia = fragment`
  fragment CanvasElementTileMedia on Media {
    ... on StaticImage { __typename aiGenerated notSafeForWorkStatus url width height blurHash }
    ... on AnimatedImage {
      __typename aiGenerated notSafeForWorkStatus url width height blurHash
      video { __typename thumbnailUrl }
    }
    ... on Video {
      __typename aiGenerated notSafeForWorkStatus url isStored width height duration
      thumbnail { __typename url hash }
      mux { __typename playbackUrl mp4Url(quality: LOW) }
    }
  }
`

export const ClusterConnectionsDocument = operation<
  {clusterConnections: Page<{element: ElementTileViewerPreview}> | null},
  {clusterId: string; meta: ListMetadataInput; elementFilters?: object | null; viewerId: string}
>`
  query ClusterConnections(
    $clusterId: ClusterId!
    $meta: ListMetadataInput!
    $elementFilters: ConnectionListElementFilters
    $viewerId: UserId!
  ) {
    __typename
    clusterConnections(clusterId: $clusterId, meta: $meta, elementFilters: $elementFilters) {
      __typename
      items { __typename element { __typename ...ElementTileViewerPreview } }
      meta { __typename ...ListMetadata }
    }
  }
  ${elementTileViewerPreview}
  ${listMetadata}
`

export const ClusterCanvasEntryDocument = operation<
  {
    clusterConnections: Page<
      {
        cluster: {name: string; owner: {id: string}} | null
        element: {
          id: string
          shareUrl: string | null
          contentType: string | null
          source: {sourceUrl: string | null} | null
          userContext: {
            connections: {meta: {count: number}}
            isPublicElement: boolean | null
          } | null
          hasMoreMedia?: boolean | null
          generatedCaption?: {text: string | null} | null
          media?: CanvasElementTileMedia | null
          multipleMedia?: CanvasElementTileMedia[] | null
          articleTitle?: string | null
          articleDescription?: string | null
          text?: string
        }
      },
      'count' | 'nextPageCursor'
    > | null
  },
  {clusterId: string; pageCursor?: string | null; viewerId: string}
>`
  query ClusterCanvasEntry($clusterId: ClusterId!, $pageCursor: String, $viewerId: UserId!) {
    clusterConnections(clusterId: $clusterId, meta: {pageSize: 120, pageCursor: $pageCursor}) {
      items {
        cluster { name owner { id } }
        element {
          __typename id shareUrl contentType
          source { __typename sourceUrl: url }
          userContext(userId: $viewerId) {
            __typename
            connections { __typename meta { __typename count } }
            isPublicElement
          }
          ... on MediaElementTile {
            __typename hasMoreMedia
            generatedCaption { __typename text }
            media { __typename ...CanvasElementTileMedia }
            multipleMedia { __typename ...CanvasElementTileMedia }
          }
          ... on ProductElementTile {
            __typename
            generatedCaption { __typename text }
            media { __typename ...CanvasElementTileMedia }
          }
          ... on WebsiteElementTile {
            __typename articleTitle: title articleDescription: description
            generatedCaption { __typename text }
            media { __typename ...CanvasElementTileMedia }
          }
          ... on TextElementTile { __typename text generatedCaption { __typename text } }
        }
      }
      meta { __typename count nextPageCursor }
    }
  }
  ${canvasElementTileMedia}
`

export const GetClusterByPathDocument = operation<
  {
    cluster: {
      id: string
      name: string
      slug: string
      owner: {id: string; username: string}
      parentCluster: {id: string; name: string} | null
      subClusters: {
        items: {
          id: string
          name: string
          slug: string
          owner: {id: string; username: string}
          parentCluster: {id: string; name: string} | null
        }[]
      } | null
    } | null
  },
  {ownerUsername: string; slug: string}
>`
  query GetClusterByPath($ownerUsername: String!, $slug: String!) {
    cluster(input: {ownerUsername: $ownerUsername, slug: $slug}) {
      id name slug
      owner { id username }
      parentCluster { id name }
      subClusters { items { id name slug owner { id username } parentCluster { id name } } }
    }
  }
`

export const MoveConnectableClustersDocument = operation<
  {
    connectableClusters: Page<
      {
        id: string
        name: string
        isPrivate: boolean
        numberOfElements: number
        coverImageUrl: string | null
      },
      'nextPageCursor' | 'count'
    > | null
  },
  {
    userId: string
    elementIds: string[]
    parentClusterId?: string | null
    meta?: ListMetadataInput | null
  }
>`
  query MoveConnectableClusters(
    $userId: UserId!
    $elementIds: [ElementId!]!
    $parentClusterId: ClusterId
    $meta: ListMetadataInput
  ) {
    __typename
    connectableClusters(
      userId: $userId
      elementIds: $elementIds
      parentClusterId: $parentClusterId
      meta: $meta
    ) {
      __typename
      items { __typename id name isPrivate numberOfElements coverImageUrl }
      meta { __typename nextPageCursor count }
    }
  }
`

export const AddElementsToClusterDocument = operation<
  {cluster: {addElementsToCluster: Success}},
  {input: object}
>`
  mutation AddElementsToCluster($input: AddElementsToClusterInput!) {
    __typename
    cluster { __typename addElementsToCluster(input: $input) { __typename success } }
  }
`

export const ReportClusterDocument = operation<
  {cluster: {reportCluster: Success}},
  {input: object}
>`
  mutation ReportCluster($input: ReportClusterInput!) {
    __typename
    cluster { __typename reportCluster(input: $input) { __typename success } }
  }
`
