import {act, renderHook} from '@testing-library/react'
import {CombinedError, createClient, type Exchange, type Operation} from '@urql/core'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {filter, map, pipe} from 'wonka'
import {getOperationName} from '@/data/client/auth/authRules'
import '@/data/repositories/repositories'
import {useClusterStore} from '@/data/repositories/clusterStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import type {UploadRecord} from '@/features/uploads/uploadRules'
import {useUploadStore} from '@/features/uploads/uploadStore'
import {useCluster} from './useCluster'

type Answers = {details: object | null | CombinedError; elements: number | CombinedError}

const ADA = aUser('ada')
const details = {
  __typename: 'Cluster',
  id: 'kiln',
  name: 'Kiln',
  owner: {id: ADA.id, username: 'ada'},
  subClusters: {items: [{id: 'glaze', name: 'Glaze'}]},
}
const offline = new CombinedError({networkError: new Error('offline')})
const gone = new CombinedError({
  graphQLErrors: [{message: 'Gone', extensions: {code: 'NOT_FOUND'}}],
})

async function openCluster(first: Answers) {
  const answers = {...first}
  const asked: (string | undefined)[] = []

  function respond(operation: Operation) {
    const name = getOperationName(operation)
    asked.push(name)
    const answer = name === 'ClusterDetails' ? answers.details : answers.elements
    const data = typeof answer === 'number' ? {elements: elementsOf(answer)} : {cluster: answer}
    const isError = answer instanceof CombinedError
    return {
      operation,
      data: isError ? undefined : data,
      error: isError ? answer : undefined,
      stale: false,
      hasNext: false,
    }
  }
  const exchange: Exchange = () => operations =>
    pipe(
      operations,
      filter(({kind, context}) => kind === 'query' && context.requestPolicy !== 'cache-only'),
      map(respond),
    )
  const client = createClient({url: 'https://service.test', exchanges: [exchange]})
  const {result} = renderHook(() => useCluster('kiln'), {
    wrapper: ({children}: {children: ReactNode}) => <Provider value={client}>{children}</Provider>,
  })
  // The phone tells in a moment whether it is online.
  await act(async () => {})
  return {answers, asked, cluster: () => result.current}
}

function elementsOf(count: number) {
  const items = Array.from({length: count}, (_, index) => ({
    element: {__typename: 'MediaElementTile', id: `pot-${index}`},
  }))
  return {items, meta: {nextPageCursor: null}}
}

beforeEach(() => useSessionStore.getState().signIn(ADA))
afterEach(() => act(() => useSessionStore.getState().signOut()))

it.each([
  ['is not found if the service knows nothing of it', null, 0, {notFound: true, cluster: null}],
  ['is not found if its elements are gone', details, gone, {notFound: true}],
  ['has failed if it could not be asked for', offline, 3, {notFound: false, error: offline}],
  ['is there without its elements', details, offline, {notFound: false, cluster: {canEdit: true}}],
])('%s', async (_what, about, elements, shown) => {
  const {cluster} = await openCluster({details: about, elements})
  expect(cluster()).toMatchObject(shown)
})

it('stays on show when a refresh fails', async () => {
  const {answers, cluster} = await openCluster({details, elements: 3})
  Object.assign(answers, {details: offline, elements: offline})
  act(() => cluster().refresh())

  expect(cluster()).toMatchObject({cluster: {name: 'Kiln'}, notFound: false, error: offline})
  expect(cluster().list.elements).toHaveLength(3)
})

it.each([
  [39, false],
  [40, true],
])('with %i elements starts its list anew: %s', async (count, startsAnew) => {
  const {asked, cluster} = await openCluster({details, elements: count})
  asked.length = 0
  act(() => cluster().refresh())

  expect(new Set(asked)).toEqual(new Set(['ClusterDetails', 'GetClusterElementsUser']))
  expect(cluster().list.isPullingToRefresh).toBe(startsAnew)
})

it('counts anew what is in the collections within it once photos have arrived there', async () => {
  const {asked} = await openCluster({details, elements: 3})
  asked.length = 0
  const upload = {jobId: 'pot', userId: ADA.id, clusterId: 'glaze', completedAt: 1} as UploadRecord
  act(() => useUploadStore.setState({records: [upload]}))
  expect(asked).toEqual(['ClusterDetails'])
})

it('knows at once what its owner has pinned or deleted here', async () => {
  const {cluster} = await openCluster({details, elements: 3})
  expect(cluster()).toMatchObject({cluster: {isPinned: false}, subClusters: [{id: 'glaze'}]})

  const {setPinnedClusterOverride, addDeletedClusterId} = useClusterStore.getState()
  act(() => {
    setPinnedClusterOverride('kiln', true)
    addDeletedClusterId('glaze')
  })
  expect(cluster()).toMatchObject({cluster: {isPinned: true}, subClusters: []})
})

it('still knows whether it is pinned when its owner comes back from the list', async () => {
  const {setSelectedCluster, setPinnedClusterOverride, clearPinnedClusterOverrides} =
    useClusterStore.getState()
  setSelectedCluster({id: 'kiln', isPinnedToUserProfile: true})
  const {cluster} = await openCluster({details, elements: 3})
  act(() => setSelectedCluster({id: 'glaze', isPinnedToUserProfile: false}))
  expect(cluster()).toMatchObject({cluster: {isPinned: true}})

  act(() => setPinnedClusterOverride('kiln', false))
  act(() => clearPinnedClusterOverrides(['kiln']))
  expect(cluster()).toMatchObject({cluster: {isPinned: false}})
})
