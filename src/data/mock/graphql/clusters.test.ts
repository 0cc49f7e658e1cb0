import {recordOf} from '../paging'
import {MOCK_ANSWERS} from './answers'

const ask = (operation: string, variables: object) =>
  MOCK_ANSWERS[operation]?.resolve({...variables}) ?? {}

/** The first collection in an answer, however deep it lies. */
function firstCluster(value: unknown): Record<string, unknown> | undefined {
  const record = recordOf(value)
  if (record.__typename === 'Cluster') return record
  const inner = Array.isArray(value) ? value : Object.values(record)
  return inner.map(firstCluster).find(Boolean)
}

it.each([
  ['SearchClusters', {searchTerm: 'ink'}],
  ['GetFeaturedSpotlights', {}],
  ['UserClusters', {userId: 'u-2'}],
  ['ElementConnectionClusters', {elementId: 'abc'}],
])('opens a collection of %s with the same cover, owner and heart', (operation, variables) => {
  const {id} = firstCluster(ask(operation, variables)) ?? {}
  ask('FollowCluster', {input: {clusterId: id}})

  const listed = firstCluster(ask(operation, variables))
  const opened = firstCluster(ask('ClusterDetails', {id}))

  expect(opened).toMatchObject({
    name: listed?.name,
    numberOfElements: listed?.numberOfElements,
    coverImageUrl: listed?.coverImageUrl,
    owner: {id: recordOf(listed?.owner).id},
  })
  expect([listed?.isFollowed, opened?.isFollowed]).toEqual([true, true])
})

it('calls the owner of a collection what lists of people do', () => {
  const {owner} = firstCluster(ask('ClusterDetails', {id: 'listed-1'})) ?? {}
  expect(owner).toMatchObject({username: 'tomas', fullName: 'Tomas'})
})
