import {fragment, operation} from './document'
import {listMetadata, type ListMetadataInput, type Page} from './paging'
import type {Cover, Success, VerifiedProfile} from './schema'
import {feedElementTile, type FeedElementTile} from './tiles'

export type ForYouUserConfigurationFields = {
  userId: string
  selectedTopicCount: number
  isFeedPrepared: boolean
  isSeedBucketPrepared: boolean
  currentForYouVersion: string | null
  desiredForYouVersion: string | null
  desiredForYouVersionReason: string | null
  healthReport: {feedGenerationRequirements: string | null; mitigationStatus: string | null} | null
  selectedTopicClusters: {items: {id: string}[]} | null
}

export const forYouUserConfigurationFields = fragment`
  fragment ForYouUserConfigurationFields on UserForYouConfiguration {
    userId selectedTopicCount isFeedPrepared isSeedBucketPrepared currentForYouVersion
    desiredForYouVersion desiredForYouVersionReason
    healthReport { feedGenerationRequirements mitigationStatus }
    selectedTopicClusters { items { id } }
  }
`

export const ForYouDetailedDocument = operation<
  {
    forYou: Page<{
      recommendationContext: {slateId: string | null} | null
      element: FeedElementTile
    }> | null
  },
  {userId: string; meta: ListMetadataInput}
>`
  query ForYouDetailed($userId: UserId!, $meta: ListMetadataInput!) {
    __typename
    forYou: forYouElements(userId: $userId, meta: $meta) {
      __typename
      items {
        __typename
        recommendationContext { __typename slateId }
        element { ...FeedElementTile }
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
`

export type SavingSession = {
  startedAt: string
  finishedAt: string | null
  elementCount: number
  collaborator: {
    id: string
    username: string
    avatarUrl: string | null
    verifiedProfile: VerifiedProfile | null
  }
  cluster: {
    id: string
    name: string
    isPublicElementsCluster: boolean | null
    cover: Cover | null
    coverImageUrl: string | null
  } | null
  elementTiles: FeedElementTile[]
}

export const FollowingFeedDocument = operation<
  {followingFeed: Page<SavingSession> | null},
  {userId: string; meta: ListMetadataInput}
>`
  query FollowingFeed($userId: UserId!, $meta: ListMetadataInput!) {
    __typename
    followingFeed(filters: {userId: $userId}, meta: $meta) {
      __typename
      items {
        __typename startedAt finishedAt elementCount
        collaborator {
          __typename id username avatarUrl
          verifiedProfile { __typename id slug name avatarUrl brand { __typename id } }
        }
        cluster {
          __typename id name isPublicElementsCluster
          cover {
            __typename url
            ... on AnimatedImage { __typename video { __typename thumbnailUrl } }
          }
          coverImageUrl
        }
        elementTiles { __typename ...FeedElementTile }
      }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
`

export const ChannelElementsDocument = operation<
  {channelElements: Page<FeedElementTile> | null},
  {channel: string; meta: ListMetadataInput}
>`
  query ChannelElements($channel: String!, $meta: ListMetadataInput!) {
    __typename
    channelElements(channel: $channel, meta: $meta) {
      __typename
      items { __typename ...FeedElementTile }
      meta { __typename ...ListMetadata }
    }
  }
  ${feedElementTile}
  ${listMetadata}
`

export const AcknowledgeForYouViewedDocument = operation<
  {forYou: {acknowledgeViewed: Success}},
  {elementId: string}
>`
  mutation AcknowledgeForYouViewed($elementId: ElementId!) {
    forYou { acknowledgeViewed(input: {elementId: $elementId}) { success } }
  }
`

export const GetForYouUserConfigurationDocument = operation<
  {forYouUserConfiguration: ForYouUserConfigurationFields | null},
  {userId: string; lastViewedElementId?: string | null}
>`
  query GetForYouUserConfiguration($userId: UserId!, $lastViewedElementId: ElementId) {
    forYouUserConfiguration(userId: $userId, lastViewedElementId: $lastViewedElementId) {
      ...ForYouUserConfigurationFields
    }
  }
  ${forYouUserConfigurationFields}
`

export type HomeChannels = {
  catalog: {key: string; fixed: boolean}[] | null
  mine: string[] | null
  communities: {id: string; name: string; avatarUrl: string | null}[] | null
}

export const HomeChannelsDocument = operation<{homeChannels: HomeChannels}>`
  query HomeChannels {
    __typename
    homeChannels {
      __typename
      catalog { __typename key fixed }
      mine
      communities { __typename id name avatarUrl }
    }
  }
`

export const SetHomeChannelsDocument = operation<
  {user: {setHomeChannels: {success: boolean; channels: string[] | null}}},
  {input: {userId: string; channels: string[]}}
>`
  mutation SetHomeChannels($input: SetHomeChannelsInput!) {
    __typename
    user { __typename setHomeChannels(input: $input) { __typename success channels } }
  }
`
