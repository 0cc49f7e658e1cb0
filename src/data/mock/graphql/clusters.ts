import {mockAssetUrl} from '@/data/repositories/assetAddress'
import {mockClusterDetails, mockClusterSearch, mockSubclusters} from '../clusters/clusterDetails'
import {mockClusterElements} from '../clusters/clusterElements'
import {takeNextClusterId} from '../clusters/ownClusters'
import {remember, tileOfSeed} from '../elements'
import {captionOf} from '../elementView/details'
import {
  listMetadataShape,
  pageFromVariables,
  pageOf,
  pageSizeOf,
  recordOf,
  textOf,
  type Variables,
} from '../paging'
import {mockSearchElementSeeds} from '../search/searching'
import {mockUploadUri} from '../uploads'
import {clusterDetailsShape, clusterOwner, subclusterShape} from './clusterShapes'
import {captionShape, coverShape, feedElementTileShape, successShape} from './elementShapes'
import {answeredAfter} from './resolvers'

const PAGE_SIZE = 40

const clusterSuccess = (field: string) => () => ({
  cluster: successShape('ClusterMutationGroup', field),
})
const userProfileSuccess = (field: string) => () => ({
  userProfile: successShape('UserProfileMutationGroup', field),
})

export const clusterResolvers = answeredAfter(450, {
  CreateCluster: createClusterAnswer,
  FollowCluster: clusterSuccess('follow'),
  UnfollowCluster: clusterSuccess('unfollow'),
  ReorderClusterElement: clusterSuccess('reorderElement'),
  DeleteClusters: clusterSuccess('delete'),
  DetachClusterFromParent: clusterSuccess('detachFromParent'),
  PinClusterToProfile: userProfileSuccess('pinCluster'),
  UnpinClusterFromProfile: userProfileSuccess('unpinCluster'),
  EditCluster: editClusterAnswer,
  MoveSubclusters: variables => {
    const id = textOf(variables.clusterId)
    const owner = clusterOwner(mockClusterDetails(id))
    const items = mockSubclusters(id).map(child => subclusterShape(child, owner))
    return {cluster: {__typename: 'Cluster', id, subClusters: {__typename: 'ClusterList', items}}}
  },
  ClusterDetails: variables => {
    const id = textOf(variables.id)
    return {cluster: clusterDetailsShape(mockClusterDetails(id), mockSubclusters(id))}
  },
  GetClusterElementsUser: variables => {
    const elements = mockClusterElements(textOf(variables.clusterId))
    const {items, meta} = pageOf(elements, variables, PAGE_SIZE)
    return {
      clusterConnections: {
        __typename: 'ConnectionList',
        items: items.map(tile => ({__typename: 'Connection', element: feedElementTileShape(tile)})),
        meta,
      },
    }
  },
  SearchClusterElements: variables => {
    const matches = mockClusterSearch(textOf(variables.clusterId), textOf(variables.searchTerm))
    return {
      searchElements: {
        __typename: 'ElementTileList',
        results: matches.map(tile => ({
          __typename: 'ElementTileResult',
          slateId: null,
          block: null,
          element: feedElementTileShape(tile),
        })),
        meta: listMetadataShape(variables, matches.length, null),
      },
    }
  },
  SearchGlobalElementsUser: searchGlobalElementsAnswer,
})

function createClusterAnswer(variables: Variables) {
  const input = recordOf(variables.input)
  return {
    cluster: {
      __typename: 'ClusterMutationGroup',
      create: {
        __typename: 'Cluster',
        id: takeNextClusterId(),
        name: textOf(input.name),
        isPrivate: input.isPrivate === true,
        coverImageUrl: null,
      },
    },
  }
}

function editClusterAnswer(variables: Variables) {
  const input = recordOf(variables.input)
  const before = clusterDetailsShape(mockClusterDetails(textOf(input.id)), [])
  const coverImageUrl =
    input.coverImageUrl === undefined
      ? (mockUploadUri(input.coverUploadId) ?? before.coverImageUrl)
      : textOf(input.coverImageUrl)
  const edit = {
    ...before,
    name: input.name ?? before.name,
    description: input.description ?? before.description,
    isPrivate: input.isPrivate ?? before.isPrivate,
    coverImageUrl,
    cover: coverShape(coverImageUrl || null),
  }
  return {cluster: {__typename: 'ClusterMutationGroup', edit}}
}

function searchGlobalElementsAnswer(variables: Variables) {
  const {items, nextCursor} = mockSearchElementSeeds(
    textOf(variables.searchTerm),
    null,
    pageFromVariables(variables),
    pageSizeOf(variables) ?? PAGE_SIZE,
  )
  return {
    search: {
      __typename: 'SearchResult',
      elements: {
        __typename: 'SearchElementList',
        items: items.map(({id, seed}) => {
          remember(tileOfSeed(id, seed))
          return {
            __typename: 'SearchElement',
            id,
            type: 'IMAGE',
            aiGenerated: false,
            notSafeForWorkStatus: 'SAFE',
            generatedCaption: captionShape(captionOf(id)),
            image: {
              __typename: 'Image',
              url: mockAssetUrl(seed.image),
              width: seed.w,
              height: seed.h,
              aspectRatio: seed.w / seed.h,
            },
          }
        }),
        meta: {__typename: 'ListMetadata', nextPageCursor: nextCursor, count: items.length},
      },
    },
  }
}
