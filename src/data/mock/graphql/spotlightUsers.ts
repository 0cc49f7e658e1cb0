import {mockClusterElements} from '../clusters/clusterElements'
import {getMockPresetClusterIds} from '../clusters/listedClusters'
import {getPublicCluster} from '../clusters/publicClusters'
import {listMetadataShape} from '../paging'
import {feedElementTileShape} from './elementShapes'
import {personShape} from './peopleShapes'
import {answeredAfter} from './resolvers'

const PREVIEW_COUNT = 4

export const spotlightUserResolvers = answeredAfter(450, {
  SpotlightUsers: variables => {
    const items = newestClusterByOwner().map(([ownerId, clusterId]) => ({
      __typename: 'SpotlightUser',
      user: personShape(ownerId),
      previewElements: mockClusterElements(clusterId)
        .slice(0, PREVIEW_COUNT)
        .map(feedElementTileShape),
    }))
    const meta = listMetadataShape(variables, items.length, null)
    return {spotlightUsers: {__typename: 'SpotlightUserList', items, meta}}
  },
})

function newestClusterByOwner(): [ownerId: string, clusterId: string][] {
  const clusters = new Map<string, string>()
  for (const id of getMockPresetClusterIds()) {
    const ownerId = getPublicCluster(id)?.ownerId
    if (ownerId !== undefined && !clusters.has(ownerId)) clusters.set(ownerId, id)
  }
  return [...clusters]
}
