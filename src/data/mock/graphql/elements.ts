import type {ElementDetails} from '@/data/repositories/records/elements'
import type {UserConnection} from '@/data/repositories/records/users'
import {
  mockConnectionClusters,
  mockConnectionProfiles,
  type OwnedConnectedCluster,
} from '../elementView/connections'
import {mockElementDetails} from '../elementView/details'
import {mockSimilarElements} from '../elementView/similar'
import {idsOf, pageOf, textOf, type Variables} from '../paging'
import {
  captionShape,
  contentFlagShape,
  feedElementTileShape,
  mediaSizeOf,
  sourceShape,
  successShape,
  videoShape,
} from './elementShapes'
import {imageUrlOf} from './imageUrlOf'
import {answeredAfter} from './resolvers'

const SIMILAR_PAGE_SIZE = 40
const CONNECTIONS_PAGE_SIZE = 30

const elementSuccess = (field: string) => () => ({
  element: successShape('ElementMutationGroup', field),
})

export const elementResolvers = answeredAfter(350, {
  ElementDetailsById: ({id}) => ({elementView: elementViewShape(mockElementDetails(textOf(id)))}),
  ElementSavedState: ({elementId}) => ({
    areSavedToLibrary: [mockElementDetails(textOf(elementId)).saved],
  }),
  CreateElementFromText: () => createdElement('createFromText'),
  CreateElementFromUrl: () => createdElement('createFromUrl'),
  SetElementSourceUrl: elementSuccess('setSourceUrl'),
  ReportManyElement: elementSuccess('reportMany'),
  DeleteElements: elementSuccess('deleteElements'),
  EditElementsConnectionsToClusters: elementSuccess('editElementsConnectionsToClusters'),
  SimilarElements: variables => {
    const [elementId] = idsOf(variables.elementIds)
    const similar = elementId === undefined ? [] : mockSimilarElements(elementId)
    const {items, meta} = pageOf(similar, variables, SIMILAR_PAGE_SIZE)
    return {
      similarElementsV2: {
        __typename: 'ElementTileList',
        items: items.map(feedElementTileShape),
        meta,
      },
    }
  },
  ElementConnectionClusters: variables => {
    const {items, meta} = connectionsPage(mockConnectionClusters, variables)
    return {
      elementTopConnections: {
        __typename: 'ConnectionList',
        items: items.map(cluster => ({
          __typename: 'Connection',
          cluster: connectedClusterShape(cluster),
        })),
        meta,
      },
    }
  },
  ElementConnectionProfiles: variables => {
    const {items, meta} = connectionsPage(mockConnectionProfiles, variables)
    return {
      elementTopUsers: {
        __typename: 'UserPublicProfileList',
        items: items.map(userConnectionShape),
        meta,
      },
    }
  },
})

let createdCount = 0

function createdElement(field: string) {
  createdCount += 1
  const id = `new-${Date.now()}-${createdCount}`
  return {
    element: {
      __typename: 'ElementMutationGroup',
      [field]: {__typename: 'CreateElementResponse', id},
    },
  }
}

/** Here the metadata counts the whole list, not the page. */
function connectionsPage<Item>(listOf: (elementId: string) => Item[], variables: Variables) {
  const list = listOf(textOf(variables.elementId))
  const {items, meta} = pageOf(list, variables, CONNECTIONS_PAGE_SIZE)
  return {items, meta: {...meta, count: list.length}}
}

function elementViewShape(details: ElementDetails) {
  const {id, images, sourceUrl, caption, ownerId} = details
  const people = mockConnectionProfiles(id)
  return {
    __typename: 'MultiMediaElementView',
    element: {
      ...feedElementTileShape({
        ...details,
        image: images[0] ?? {uri: ''},
        mediaCount: images.length,
      }),
      ownerId: ownerId ?? null,
      source: sourceShape(sourceUrl ?? null),
      generatedCaption: captionShape(caption),
    },
    topUsers: {
      __typename: 'UserPublicProfileList',
      items: people.slice(0, 3).map(person => ({
        __typename: 'UserPublicProfile',
        id: person.id,
        avatarUrl: imageUrlOf(person.avatar),
      })),
      meta: {__typename: 'ListMetadata', count: people.length},
    },
    media: mediaShapes(details),
  }
}

function mediaShapes(details: ElementDetails) {
  const size = mediaSizeOf(details.aspectRatio)
  return details.images.map(image => {
    const posterUrl = imageUrlOf(image)
    if (!details.isVideo) {
      return {__typename: 'StaticImage', url: posterUrl, ...size, ...contentFlagShape(details)}
    }
    const url = imageUrlOf(details.video?.source) ?? posterUrl
    return videoShape({url, posterUrl, ...size}, details)
  })
}

function connectedClusterShape(cluster: OwnedConnectedCluster) {
  const coverImageUrl = imageUrlOf(cluster.cover)
  return {
    __typename: 'Cluster',
    id: cluster.id,
    name: cluster.name,
    numberOfElements: cluster.elementCount,
    isFollowed: cluster.isFollowed,
    coverImageUrl,
    cover: coverImageUrl && {__typename: 'StaticImage', url: coverImageUrl},
    owner: {
      __typename: 'UserPublicProfile',
      id: cluster.ownerId,
      username: cluster.ownerUsername,
    },
  }
}

function userConnectionShape(user: UserConnection) {
  const avatarUrl = imageUrlOf(user.avatar)
  return {
    __typename: 'UserPublicProfile',
    id: user.id,
    fullName: user.name,
    username: user.username,
    avatarUrl,
    verifiedProfile: user.isVerified
      ? {
          __typename: 'VerifiedProfile',
          id: `vp-${user.id}`,
          slug: user.username,
          name: user.name,
          avatarUrl,
          brand: null,
        }
      : null,
    isFollowed: user.isFollowed,
  }
}
