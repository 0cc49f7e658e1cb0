import {operation} from './document'
import type {ListMetadataInput, Page} from './paging'
import type {Success} from './schema'
import {
  elementTileDetails,
  elementTileViewerPreview,
  type ElementTileDetails,
  type ElementTileMedia,
  type ElementTileViewerPreview,
} from './tiles'

export type ElementView = {
  element: ElementTileDetails
  topUserConnections: Page<{id: string; avatarUrl: string | null}, 'count'> | null
  media?: ElementTileMedia[]
  html?: string | null
}

export const ElementDetailsByIdDocument = operation<
  {elementView: ElementView | null},
  {id: string; viewerId: string}
>`
  query ElementDetailsById($id: ElementId!, $viewerId: UserId!) {
    __typename
    elementView(elementId: $id) {
      __typename
      element { __typename ...ElementTileDetails }
      topUserConnections: topUsers(count: 3, userId: $viewerId) {
        __typename
        items { __typename id avatarUrl }
        meta { __typename count }
      }
      ... on MultiMediaElementView { media { __typename ...ElementTileMedia } }
      ... on OembedElementView { html }
    }
  }
  ${elementTileDetails}
`

export const ElementSavedStateDocument = operation<
  {areSavedToLibrary: boolean[]},
  {elementId: string; userId: string}
>`
  query ElementSavedState($elementId: ElementId!, $userId: UserId!) {
    __typename
    areSavedToLibrary(userId: $userId, elementIds: [$elementId])
  }
`

export type ElementGroup = {
  id: string
  primaryElementId: string
  members: {
    id: string
    media?: {
      url: string | null
      width: number | null
      height: number | null
      blurHash: string | null
    } | null
  }[]
}

export const ElementGroupMembersDocument = operation<
  {elementView: {element: {id: string; group: ElementGroup | null}} | null},
  {id: string}
>`
  query ElementGroupMembers($id: ElementId!) {
    elementView(elementId: $id) {
      element {
        id
        group {
          id primaryElementId
          members {
            id
            ... on MediaElementTile { media { __typename url width height blurHash } }
          }
        }
      }
    }
  }
`

export const SimilarElementsDocument = operation<
  {similarElementsV2: Page<ElementTileViewerPreview, 'nextPageCursor'> | null},
  {elementIds: string[]; meta: ListMetadataInput; viewerId?: string | null}
>`
  query SimilarElements(
    $elementIds: [ElementId!]!
    $meta: ListMetadataInput!
    $viewerId: UserId
  ) {
    __typename
    similarElementsV2(elementIds: $elementIds, meta: $meta) {
      __typename
      items { __typename ...ElementTileViewerPreview }
      meta { __typename nextPageCursor }
    }
  }
  ${elementTileViewerPreview}
`

export type ElementConnectionsInput = {
  userId: string
  elementIds: string[]
  clusterIdsToConnect: string[]
  clusterIdsToDisconnect: string[]
  userInteractionSource: string
  slateId?: string | null
  contextId?: string | null
  includeGroup?: true
}

export const EditElementsConnectionsToClustersDocument = operation<
  {element: {editElementsConnectionsToClusters: Success}},
  {input: ElementConnectionsInput}
>`
  mutation EditElementsConnectionsToClusters($input: EditElementsConnectionsToClustersInput!) {
    __typename
    element {
      editElementsConnectionsToClusters(input: $input) { success __typename }
      __typename
    }
  }
`

export const SetElementSourceUrlDocument = operation<
  {element: {setSourceUrl: Success}},
  {input: {elementId: string; url: string}}
>`
  mutation SetElementSourceUrl($input: SetElementSourceUrlInput!) {
    __typename
    element { __typename setSourceUrl(input: $input) { __typename success } }
  }
`

export const DeleteElementsDocument = operation<
  {element: {deleteElements: Success}},
  {userId: string; elementIds: string[]}
>`
  mutation DeleteElements($userId: UserId!, $elementIds: [ElementId!]!) {
    __typename
    element {
      deleteElements(input: {userId: $userId, elementIds: $elementIds}) { success __typename }
      __typename
    }
  }
`

export const DislikeElementDocument = operation<
  {element: {dislike: Success}},
  {input: {elementId: string; userId: string}}
>`
  mutation DislikeElement($input: DislikeElementInput!) {
    element { dislike(input: $input) { success __typename } __typename }
  }
`

export const ReportManyElementDocument = operation<
  {element: {reportMany: Success}},
  {input: {userId: string; elementIds: string[]; reason: string; comment: string | null}}
>`
  mutation ReportManyElement($input: ReportManyElementInput!) {
    __typename
    element { reportMany(input: $input) { success __typename } __typename }
  }
`
