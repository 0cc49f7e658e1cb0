import {act, renderHook, waitFor} from '@testing-library/react'
import {createClient, type AnyVariables, type Client, type Exchange} from '@urql/core'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {pipe, tap} from 'wonka'
import {mockBackend} from '@/data/mock/mockBackend'
import {ME} from '@/data/mock/people'
import {CreateClusterDocument, ReorderClusterElementDocument} from '@/data/operations/clusterEdits'
import {
  MovePublicElementsClusterIdDocument,
  UserClustersDocument,
} from '@/data/operations/clusterLists'
import {GetClusterElementsUserDocument} from '@/data/operations/clusters'
import {
  BanCommunityMemberDocument,
  RemoveCommunityPostDocument,
} from '@/data/operations/communities'
import {
  CreateElementFromTextDocument,
  CreateElementFromUrlDocument,
} from '@/data/operations/creation'
import type {TypedDocument} from '@/data/operations/document'
import {
  DeleteElementsDocument,
  EditElementsConnectionsToClustersDocument,
} from '@/data/operations/elements'
import {ForYouDetailedDocument} from '@/data/operations/feeds'
import {ChannelPostsDocument, SpotlightPostsDocument} from '@/data/operations/posts'
import {UserPublicElementsDocument} from '@/data/operations/profiles'
import {
  SearchClusterElementsDocument,
  SearchProfileElementTilesDocument,
} from '@/data/operations/search'
import {BlockOtherUserDocument, GetBlockedUsersDocument} from '@/data/operations/social'
import {getOperationName} from '../auth/authRules'
import {useCursorPaginatedQuery} from '../lists/useCursorPaginatedQuery'
import {fastCacheConfig} from './fastCacheConfig'
import {fastCacheExchange} from './fastCacheExchange'

const userId = ME.id
const viewerId = userId

/** The app's client before the mock world, with a list of what reaches it. */
function aWorld() {
  const asked: (string | undefined)[] = []
  const listen: Exchange =
    ({forward}) =>
    operations =>
      pipe(
        operations,
        tap(operation => {
          if (operation.kind !== 'teardown') asked.push(getOperationName(operation))
        }),
        forward,
      )
  const client = createClient({
    url: 'https://service.example',
    preferGetMethod: false,
    exchanges: [fastCacheExchange(fastCacheConfig), listen, mockBackend.exchange],
  })
  return {client, asked}
}

type List<Item> = {items: Item[]; meta?: {nextPageCursor: string | null; count: number}}

/** Loads the list as screens do. */
async function showList<Data, Variables extends AnyVariables, Item>(
  client: Client,
  document: TypedDocument<Data, Variables>,
  variables: Omit<Variables & object, 'meta'>,
  listOf: (data: Data) => List<Item> | null,
) {
  const {result} = renderHook(
    () =>
      useCursorPaginatedQuery(
        document,
        {variables},
        {
          pageSize: 40,
          getItems: data => listOf(data)?.items ?? [],
          getNextCursor: data => listOf(data)?.meta?.nextPageCursor,
          mergeData: (_, page) => page,
        },
      ),
    {
      wrapper: ({children}: {children: ReactNode}) => (
        <Provider value={client}>{children}</Provider>
      ),
    },
  )
  // The mock world takes as long as a service, and longer on a busy machine.
  await waitFor(() => expect(result.current.hasResolvedFirstPage).toBe(true), {timeout: 10_000})
  return {items: () => result.current.items, data: () => result.current.data}
}

async function change<Data, Variables extends AnyVariables>(
  {client, asked}: ReturnType<typeof aWorld>,
  document: TypedDocument<Data, Variables>,
  variables: Variables,
) {
  asked.length = 0
  const {error} = await act(() => client.mutation(document.node, variables).toPromise())
  expect(error).toBeUndefined()
  expect(asked).toEqual([/mutation (\w+)/.exec(document.text)?.[1]])
}

it('shows a created cluster first in the own list', async () => {
  const world = aWorld()
  const variables = {userId, pinStatusUserId: userId, includePinnedState: true, followerId: userId}
  const {items, data} = await showList(
    world.client,
    UserClustersDocument,
    variables,
    answer => answer.userClusters,
  )
  const before = items()
  const count = data()?.userClusters?.meta.count ?? 0
  await change(world, CreateClusterDocument, {
    input: {userId, name: 'Moss gardens', isPrivate: true, parentClusterId: null},
  })

  expect(items()[0]).toMatchObject({name: 'Moss gardens', isPrivate: true, numberOfElements: 0})
  expect(items().slice(1)).toEqual(before.slice(0, 39))
  expect(items()[1]).toBe(before[0])
  expect(data()?.userClusters?.meta.count).toBe(count + 1)
})

/** The list of all elements on the own profile, whose cluster is known. */
async function aProfile() {
  const world = aWorld()
  const query = world.client.query(MovePublicElementsClusterIdDocument.node, {userId})
  const clusterId = (await query.toPromise()).data!.userPublicElementsCluster!.id
  const list = await showList(
    world.client,
    UserPublicElementsDocument,
    {userId, viewerId},
    data => data.userPublicElements,
  )
  return {world, clusterId, ...list, ids: () => list.items().map(({id}) => id)}
}

it.each([
  ['note', CreateElementFromTextDocument, {text: 'Ferns like shade'}, {text: 'Ferns like shade'}],
  [
    'link',
    CreateElementFromUrlDocument,
    {sourceUrl: 'https://fern.example'},
    {source: {url: 'https://fern.example'}},
  ],
] as const)('shows a created %s first on the own profile', async (_, document, content, shown) => {
  const {world, items} = await aProfile()
  const input = {userId, clusterId: null, ...content}
  await change(world, document as typeof CreateElementFromTextDocument, {input} as never)
  expect(items()[0]).toMatchObject(shown)
})

const connect = {clusterIdsToConnect: [], clusterIdsToDisconnect: [], userInteractionSource: 'TEST'}

it('shows an element of a feed on the profile it is put on, and takes it off again', async () => {
  const {world, clusterId, ids} = await aProfile()
  const before = ids()
  const feed = await showList(world.client, ForYouDetailedDocument, {userId}, ({forYou}) => forYou)
  const elementId = feed.items().find(({element}) => !ids().includes(element.id))!.element.id
  const input = {...connect, userId, elementIds: [elementId]}

  await change(world, EditElementsConnectionsToClustersDocument, {
    input: {...input, clusterIdsToConnect: [clusterId]},
  })
  expect(ids()).toEqual([elementId, ...before])

  await change(world, EditElementsConnectionsToClustersDocument, {
    input: {...input, clusterIdsToDisconnect: [clusterId]},
  })
  expect(ids()).toEqual(before)
})

async function showCluster({client}: ReturnType<typeof aWorld>, clusterId: string) {
  const variables = {clusterId, viewerId}
  const {items} = await showList(
    client,
    GetClusterElementsUserDocument,
    variables,
    data => data.elements,
  )
  return () => items().map(({element}) => element.id)
}

it('shows the elements of a cluster as they were arranged', async () => {
  const world = aWorld()
  const ids = await showCluster(world, 'me-c-0')
  const [first, second, third, ...others] = ids() as [string, string, string]
  const move = (elementId: string, insertAfterElementId: string | null) =>
    change(world, ReorderClusterElementDocument, {
      input: {clusterId: 'me-c-0', elementId, insertAfterElementId},
    })

  await move(first, third)
  expect(ids()).toEqual([second, third, first, ...others])
  await move(third, null)
  expect(ids()).toEqual([third, second, first, ...others])
  await move(second, 'on a later page')
  expect(ids()).toEqual([third, second, first, ...others])
})

it('shows the own profile as it was arranged', async () => {
  const {world, clusterId, ids} = await aProfile()
  const [first, second, ...others] = ids()
  await change(world, ReorderClusterElementDocument, {
    input: {clusterId, elementId: second!, insertAfterElementId: null},
  })
  expect(ids()).toEqual([second, first, ...others])
})

it('takes an element out of the list of its cluster, and puts it into that of another', async () => {
  const world = aWorld()
  const from = await showCluster(world, 'me-c-0')
  const to = await showCluster(world, 'me-c-1')
  const elementId = from().find(id => !to().includes(id))!
  await change(world, EditElementsConnectionsToClustersDocument, {
    input: {
      ...connect,
      userId,
      elementIds: [elementId],
      clusterIdsToConnect: ['me-c-1'],
      clusterIdsToDisconnect: ['me-c-0'],
    },
  })
  expect(from()).not.toContain(elementId)
  expect(to()[0]).toBe(elementId)
})

it.each([
  ['cluster', SearchClusterElementsDocument, 'me-c-0', {clusterId: 'me-c-0'}],
  ['profile', SearchProfileElementTilesDocument, null, {userId}],
] as const)('finds on a %s no longer what was taken off it', async (_, document, id, place) => {
  const {world, clusterId} = await aProfile()
  const {items} = await showList(
    world.client,
    document as typeof SearchClusterElementsDocument,
    {searchTerm: 'interior', viewerId, ...place} as never,
    ({searchElements}) => searchElements && {items: searchElements.results},
  )
  const ids = () => items().map(({element}) => element.id)
  const [taken, ...others] = ids()
  await change(world, EditElementsConnectionsToClustersDocument, {
    input: {
      ...connect,
      userId,
      elementIds: [taken!],
      clusterIdsToDisconnect: [id ?? clusterId],
    },
  })
  expect(ids()).toEqual(others)
})

it('takes a deleted element off the profile', async () => {
  const {world, ids} = await aProfile()
  const [deleted, ...others] = ids()
  await change(world, DeleteElementsDocument, {userId, elementIds: [deleted!]})
  expect(ids()).toEqual(others)
})

it('shows a blocked person among the blocked accounts', async () => {
  const world = aWorld()
  const {items} = await showList(
    world.client,
    GetBlockedUsersDocument,
    {userId},
    data => data.blockedUsers,
  )
  await change(world, BlockOtherUserDocument, {input: {userId, userToBlockId: 'u-3'}})
  expect(items()[0]).toMatchObject({id: 'u-3'})
})

it('takes what an owner removes from a community out of the list of several', async () => {
  const world = aWorld()
  const {items} = await showList(
    world.client,
    ChannelPostsDocument,
    {channel: 'communities:all'},
    data => data.channelElements,
  )
  const ids = () => items().map(({id}) => id)
  const spotlight = await showList(
    world.client,
    SpotlightPostsDocument,
    {},
    data => data.spotlightElements,
  )
  const communityInSpotlight = () => spotlight.items()[0]?.post?.community
  expect(communityInSpotlight()).toBeTruthy()
  const [removed, banned, ...others] = items()
  const communityId = banned!.post!.community!.id
  await change(world, RemoveCommunityPostDocument, {
    input: {communityId, postId: removed!.post!.id},
  })
  expect(ids()).toEqual([banned, ...others].map(post => post!.id))
  expect(spotlight.items()[0]?.id).toBe(removed!.id)
  expect(communityInSpotlight()).toBeNull()

  const userId = banned!.owner!.id
  await change(world, BanCommunityMemberDocument, {
    input: {communityId, userId, removePosts: true},
  })
  const left = others.filter(
    ({owner, post}) => owner?.id !== userId || post?.community?.id !== communityId,
  )
  expect(ids()).toEqual(left.map(({id}) => id))
})
