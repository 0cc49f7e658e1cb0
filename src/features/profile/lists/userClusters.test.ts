import type {ProfileCluster} from '@/data/operations/clusterLists'
import {arrangeUserClusters, caughtUpClusterIds} from './userClusters'

function aCluster(id: string, isPinnedToUserProfile?: boolean) {
  return {id, name: id, isPinnedToUserProfile} as ProfileCluster
}

it("puts the pinned collections first, and believes the user's last changes more", () => {
  const clusters = [
    aCluster('art'),
    aCluster('rooms', false),
    aCluster('gone', true),
    aCluster('film', true),
    aCluster('cafés', true),
  ]
  const arranged = arrangeUserClusters(clusters, {
    pinnedClusterOverrides: {rooms: true, film: false},
    deletedClusterIds: ['gone'],
  })

  expect(arranged.map(({id, isPinned}) => [id, isPinned])).toEqual([
    ['rooms', true],
    ['cafés', true],
    ['art', false],
    ['film', false],
  ])
})

it('drops a change once the service tells the same', () => {
  const clusters = [aCluster('art', true), aCluster('film', true), aCluster('theirs')]
  const pinnedClusterOverrides = {art: true, film: false, theirs: false}

  expect(caughtUpClusterIds(clusters, {pinnedClusterOverrides})).toEqual(['art'])
})
