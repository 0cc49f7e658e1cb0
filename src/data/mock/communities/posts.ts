import type {PostPayload} from '@/data/repositories/records/elements'
import {LISTED_ELEMENT_POOL, clusterElementId, clusterElementSeed} from '../clusters/listedClusters'
import {mockElementOwnerId} from '../elements'
import type {SeedTileRef} from '../feedPages'
import {ME} from '../people'
import {POST_TEXTS} from './postTexts'

/** One element, or several published together, with what their owner wrote. */
export type MockPost = {
  id: string
  ownerId: string
  communityId: string | null
  /** The home channel it was published to. */
  channel: string | null
  title: string | null
  body: string | null
  visibility: PostPayload['visibility']
  createdAt: string
  elementIds: string[]
}

const HOUR_MS = 3_600_000

const seeds = new Map<string, SeedTileRef['seed']>()
// The recommended order. What the user publishes comes first.
let posts = seededPosts()

/** Takes turns between the communities; their pictures come from the listed collections. */
function seededPosts(): MockPost[] {
  const communityIds = Object.keys(POST_TEXTS)
  const countEach = Math.max(...Object.values(POST_TEXTS).map(texts => texts.length))
  return Array.from({length: countEach}, (_, round) =>
    communityIds.flatMap((communityId, place) => {
      const text = POST_TEXTS[communityId]?.[round]
      return text ? newSeededPost(communityId, text, round * communityIds.length + place) : []
    }),
  ).flat()
}

function newSeededPost(
  communityId: string,
  text: {title: string | null; body: string | null},
  position: number,
): MockPost {
  // 24 collections take turns in the pool: one round further comes the same collection's next.
  const rounds = position % 3 === 1 ? [0, 2, 4] : [0]
  const elementIds = rounds.flatMap(round => listedElementId(position + 24 * round))
  const [mainId = ''] = elementIds
  return {
    id: `post-${mainId}`,
    ownerId: mockElementOwnerId(mainId) ?? ME.id,
    communityId,
    channel: null,
    ...text,
    visibility: 'PUBLIC',
    createdAt: new Date(Date.now() - (2 + 5 * position) * HOUR_MS).toISOString(),
    elementIds,
  }
}

function listedElementId(position: number): string[] {
  const listed = LISTED_ELEMENT_POOL[position]
  if (!listed) return []
  const id = clusterElementId(listed.clusterId, listed.index)
  seeds.set(id, clusterElementSeed(listed.clusterId, listed.index))
  return [id]
}

/** Only seeded posts show seeds; created elements are known to the registry. */
export function seedOfPosted(elementId: string): SeedTileRef['seed'] | undefined {
  return seeds.get(elementId)
}

export function allPosts(): MockPost[] {
  return posts
}

export function communityPostCount(communityId: string): number {
  return posts.filter(post => post.communityId === communityId).length
}

export function postOfElement(elementId: string): MockPost | undefined {
  return posts.find(({elementIds}) => elementIds.includes(elementId))
}

export function publishMockPost(elementIds: string[], post: Partial<PostPayload>) {
  const [mainId] = elementIds
  if (mainId === undefined) return
  const {
    title = null,
    body = null,
    visibility = 'PUBLIC',
    channel = null,
    communityId = null,
  } = post
  const createdAt = new Date().toISOString()
  const facts = {title, body, visibility, channel, communityId, createdAt, elementIds}
  posts = [{id: `post-${mainId}`, ownerId: ME.id, ...facts}, ...posts]
}

export function removeMockPost(postId: string): boolean {
  const before = posts.length
  posts = posts.filter(({id}) => id !== postId)
  return posts.length < before
}

export function removePostsOf(userId: string, communityId: string) {
  posts = posts.filter(post => post.ownerId !== userId || post.communityId !== communityId)
}

/** A post goes with its last element. */
export function removeElementFromPosts(elementId: string) {
  posts = posts
    .map(post => ({...post, elementIds: post.elementIds.filter(id => id !== elementId)}))
    .filter(({elementIds}) => elementIds.length > 0)
}
