import {fragment, operation} from './document'
import {listMetadata, type ListMetadataInput, type Page} from './paging'
import type {PublicUser} from './schema'
import {feedElementTile, type FeedElementTile} from './tiles'

export type FeedPostExtras = {
  createdAt: string
  owner: PublicUser | null
  group: {id: string; members: FeedElementTile[]} | null
  post: {
    id: string
    title: string | null
    body: string | null
    createdAt: string
    community: {id: string; name: string; viewerIsOwner: boolean | null} | null
  } | null
}

const feedPostExtras = fragment`
  fragment FeedPostExtras on ElementTile {
    __typename createdAt
    owner { __typename id username fullName avatarUrl }
    group { __typename id members { __typename ...FeedElementTile } }
    post { __typename id title body createdAt community { __typename id name viewerIsOwner } }
  }
  ${feedElementTile}
`

export type ElementPostFields = {
  id: string
  title: string | null
  body: string | null
  visibility: 'PUBLIC' | 'PRIVATE' | 'MUTUAL' | 'CUSTOM'
  topics: string[]
  mentions: {userId: string; username: string}[]
  community: {id: string; name: string; avatarUrl: string | null} | null
}

const elementPostFields = fragment`
  fragment ElementPostFields on ElementPost {
    id title body visibility topics
    mentions { userId username }
    community { id name avatarUrl }
  }
`

export type ChannelSort = 'RECOMMENDED' | 'LATEST'

export const ChannelPostsDocument = operation<
  {channelElements: Page<FeedElementTile & FeedPostExtras> | null},
  {channel: string; meta: ListMetadataInput; sort?: ChannelSort | null}
>`
  query ChannelPosts($channel: String!, $meta: ListMetadataInput!, $sort: ChannelSort) {
    __typename
    channelElements(channel: $channel, meta: $meta, sort: $sort) {
      __typename
      items { __typename ...FeedElementTile ...FeedPostExtras }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
  ${feedPostExtras}
`

export const SpotlightPostsDocument = operation<
  {spotlightElements: Page<FeedElementTile & FeedPostExtras> | null},
  {meta: ListMetadataInput}
>`
  query SpotlightPosts($meta: ListMetadataInput!) {
    __typename
    spotlightElements(meta: $meta) {
      __typename
      items { __typename ...FeedElementTile ...FeedPostExtras }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
  ${feedPostExtras}
`

export const SpotlightElementsDocument = operation<
  {spotlightElements: Page<FeedElementTile> | null},
  {meta: ListMetadataInput}
>`
  query SpotlightElements($meta: ListMetadataInput!) {
    __typename
    spotlightElements(meta: $meta) {
      __typename
      items { __typename ...FeedElementTile }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
`

export const ElementPostDocument = operation<
  {elementView: {element: {id: string; post?: ElementPostFields | null}} | null},
  {id: string}
>`
  query ElementPost($id: ElementId!) {
    elementView(elementId: $id) {
      element {
        __typename id
        ... on MediaElementTile { post { ...ElementPostFields } }
        ... on TextElementTile { post { ...ElementPostFields } }
        ... on WebsiteElementTile { post { ...ElementPostFields } }
      }
    }
  }
  ${elementPostFields}
`
