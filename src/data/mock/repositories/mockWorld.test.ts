import {getGraphQLClient} from '@/data/client/graphqlClient'
import {mutateOnce, queryOnce} from '@/data/client/requests'
import {EditProfileCoverDocument} from '@/data/operations/account'
import {ChannelPostsDocument} from '@/data/operations/posts'
import {
  GetAllElementsUserDocument,
  MyDownloadHistoryDocument,
  MyViewHistoryDocument,
  UserProfileCoverDocument,
} from '@/data/operations/profiles'
import {ME} from '../people'
import {soon, startMockSession} from '../testing/mockSession'
import {MockActivityRepository} from './MockActivityRepository'
import {MockClusterRepository} from './MockClusterRepository'
import {MockElementRepository} from './MockElementRepository'
import {MockFeatureFlagRepository} from './MockFeatureFlagRepository'
import {MockFeedRepository} from './MockFeedRepository'
import {MockProfileRepository} from './MockProfileRepository'
import {MockSearchRepository} from './MockSearchRepository'

const clusters = new MockClusterRepository()
const elements = new MockElementRepository()
const feeds = new MockFeedRepository()
const profiles = new MockProfileRepository()

beforeAll(startMockSession)

it('shows pictures in the home feed', async () => {
  const {items, nextCursor} = await soon(feeds.getForYouFeed(null))

  expect(items).toHaveLength(20)
  expect(items.every(({image}) => typeof image === 'number')).toBe(true)
  expect(nextCursor).toBe('1')
})

it('keeps a note where it was put until it is deleted', async () => {
  const clusterId = await soon(clusters.createCluster({name: 'Ideas', isPrivate: false}))
  const target = {type: 'cluster', clusterId} as const
  const [note] = await soon(elements.create(target, [{kind: 'note', text: 'Paint the door green'}]))
  const noteId = note?.id ?? ''

  expect((await soon(clusters.getElements(clusterId, null))).items[0]).toMatchObject({
    id: noteId,
    text: {kind: 'note', body: 'Paint the door green'},
  })
  expect(await soon(elements.getElement(noteId))).toMatchObject({saved: true, ownerId: ME.id})

  await soon(elements.deleteElement(noteId))

  expect((await soon(clusters.getElements(clusterId, null))).items).toEqual([])
  expect(await soon(elements.getElement(noteId))).toMatchObject({saved: false})
})

it('names the authors of posts still when the picture of one was opened', async () => {
  let posts: readonly {id: string; owner: {id: string} | null}[] = []
  const variables = {channel: 'communities:all', meta: {pageSize: 3}}
  const {unsubscribe} = getGraphQLClient()
    .query(ChannelPostsDocument.node, variables)
    .subscribe(({data}) => (posts = data.channelElements.items))
  await jest.runAllTimersAsync()
  const [opened, other] = posts

  await soon(elements.getElement(opened?.id ?? ''))
  for (const isFollowed of [true, false]) {
    await soon(profiles.setFollowing(other?.owner?.id ?? '', isFollowed))
  }
  unsubscribe()
  expect(posts.map(({owner}) => owner)).not.toContain(null)
})

it('forgets that somebody looked at what is deleted', async () => {
  const latest = async () => {
    const variables = {viewerId: ME.id, meta: {pageSize: 40}}
    const {myViewHistory: views} = await soon(queryOnce(MyViewHistoryDocument, variables))
    const {myDownloadHistory: saves} = await soon(queryOnce(MyDownloadHistoryDocument, variables))
    return [views?.items[0]?.id, saves?.items[0]?.id]
  }
  const before = await latest()
  const note = {kind: 'note', text: 'Paint the door green'} as const
  const [created] = await soon(elements.create({type: 'profile'}, [note]))
  const id = created?.id ?? ''
  await elements.recordView(id)
  await elements.recordEvent({elementId: id, eventType: 'ELEMENT_DOWNLOADED'})
  expect(await latest()).toEqual([id, id])

  await soon(elements.deleteElement(id))
  expect(await latest()).toEqual(before)
})

it('takes a deleted picture off the profile cover', async () => {
  const coverId = async () =>
    (await soon(queryOnce(UserProfileCoverDocument, {id: ME.id}))).user?.coverElement?.id
  const photo = {
    kind: 'media',
    uri: 'file:///lamp.jpg',
    width: 3,
    height: 2,
    isVideo: false,
  } as const
  const [created] = await soon(elements.create({type: 'profile'}, [photo]))
  const id = created?.id ?? ''
  await soon(mutateOnce(EditProfileCoverDocument, {input: {userId: ME.id, elementId: id}}))
  expect(await coverId()).toBe(id)

  await soon(elements.deleteElement(id))
  expect(await coverId()).toBeUndefined()
})

it('shows a collection by its first picture, whatever words stand before it', async () => {
  const coverOf = async (id: string) => (await soon(clusters.getCluster(id))).cover
  const cover = await coverOf('me-c-0')
  expect(cover).toEqual(expect.any(Number))

  const note = {kind: 'note', text: 'Paint the door green'} as const
  await soon(elements.create({type: 'cluster', clusterId: 'me-c-0'}, [note]))
  expect(await coverOf('me-c-0')).toBe(cover)
})

it('finds what was saved among all elements, and notes by their words', async () => {
  const [saved] = (await soon(feeds.getForYouFeed('3'))).items
  await soon(clusters.connectElements('me-c-0', [saved!.id]))
  const note = {kind: 'note', text: 'Ask about the blue door'} as const
  const [created] = await soon(elements.create({type: 'profile'}, [note]))

  const everything = await soon(
    queryOnce(GetAllElementsUserDocument, {userId: ME.id, viewerId: ME.id, meta: {pageSize: 40}}),
  )
  const ids = everything.allElements?.items.map(({id}) => id)
  expect(ids).toEqual(expect.arrayContaining([saved!.id, created!.id]))

  const search = new MockSearchRepository(new MockFeatureFlagRepository())
  for (const {items} of [
    await soon(profiles.searchElements(null, 'Blue door')),
    await soon(search.searchElements('blue door', null, null)),
  ]) {
    expect(items.map(({id}) => id)).toEqual([created!.id])
  }
})

it('shows people of the activities under the same id and with the same looks on their profiles', async () => {
  const {items} = await soon(new MockActivityRepository().getActivityPage('all', null))
  const seen = items.filter(({userId}) => ['u-2', 'u-follower_01'].includes(userId))
  expect(seen).toHaveLength(2)
  for (const {userId, avatar, isVerified} of seen) {
    expect(await soon(profiles.getProfile(userId))).toMatchObject({avatar, isVerified})
  }
  expect(await soon(profiles.getProfile('u-ines.calder'))).toMatchObject({id: 'u-2'})
})

it('remembers a follow on every page that shows the person', async () => {
  await soon(profiles.setFollowing('u-emil', true))

  expect(await soon(profiles.getProfile('u-emil'))).toMatchObject({
    isFollowed: true,
    followerCount: 188,
  })
  expect(await soon(profiles.getProfile())).toMatchObject({followingCount: 1})
  expect(await soon(profiles.getFollowing())).toMatchObject([{username: 'emil', isFollowed: true}])
})

it('moves elements from one collection to another', async () => {
  const before = await soon(clusters.getElements('listed-3', null))
  const movedId = before.items[1]?.id ?? ''

  await soon(clusters.moveElements('listed-3', 'me-c-0', [movedId, 'unheard-of']))

  expect((await soon(clusters.getElements('me-c-0', null))).items[0]?.id).toBe(movedId)
  expect((await soon(clusters.getElements('listed-3', null))).items).toHaveLength(
    before.items.length - 1,
  )
})

it('takes nothing out of a collection of somebody else', async () => {
  await expect(soon(clusters.removeElements('listed-1', ['listed-1-el-0']))).rejects.toThrow(
    'mock: no permission to edit this collection',
  )
})
