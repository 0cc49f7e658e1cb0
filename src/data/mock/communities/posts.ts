import type {PostPayload} from '@/data/repositories/records/elements'
import {LISTED_ELEMENT_POOL, clusterElementId, clusterElementSeed} from '../clusters/listedClusters'
import {mockElementOwnerId} from '../elements'
import type {SeedTileRef} from '../feedPages'
import {ME} from '../people'
import {GREETINGS, type PostText, POST_TEXTS} from './postTexts'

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
const ROUND_LENGTH = 24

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
      const position = round * communityIds.length + place
      // 24 collections take turns in the pool: one round further comes the same collection's next.
      const rounds = position % 3 === 1 ? [0, 2, 4] : [0]
      const positions = rounds.map(number => position + ROUND_LENGTH * number)
      const createdAt = Date.now() - (2 + 5 * position) * HOUR_MS
      return text ? newSeededPost(communityId, text, positions, createdAt) : []
    }),
  ).flat()
}

function newSeededPost(
  communityId: string,
  text: PostText,
  positions: number[],
  createdAt: number,
): MockPost {
  const elementIds = positions.flatMap(listedElementId)
  const [mainId = ''] = elementIds
  return {
    id: `post-${mainId}`,
    ownerId: mockElementOwnerId(mainId) ?? ME.id,
    communityId,
    channel: null,
    ...text,
    visibility: 'PUBLIC',
    createdAt: new Date(createdAt).toISOString(),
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

/** Some are still to come. */
export function allPosts(): MockPost[] {
  const now = new Date().toISOString()
  return posts.filter(({createdAt}) => createdAt <= now)
}

/** What somebody shows who comes to a new community. Each round has pictures of its own. */
export function publishGreeting(
  communityId: string,
  {place, round, createdAt}: {place: number; round: number; createdAt: number},
) {
  const text = GREETINGS[place]
  const position = place + ROUND_LENGTH * (1 + 2 * round)
  if (!text || !LISTED_ELEMENT_POOL[position]) return
  posts = [newSeededPost(communityId, text, [position], createdAt), ...posts]
}

export function communityPostCount(communityId: string): number {
  return allPosts().filter(post => post.communityId === communityId).length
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

/** They stay with their authors. */
export function removeFromCommunity(isMeant: (post: MockPost) => boolean) {
  posts = posts.map(post => (isMeant(post) ? {...post, communityId: null} : post))
}

/** A post goes with its last element. */
export function removeElementFromPosts(elementId: string) {
  posts = posts
    .map(post => ({...post, elementIds: post.elementIds.filter(id => id !== elementId)}))
    .filter(({elementIds}) => elementIds.length > 0)
}
