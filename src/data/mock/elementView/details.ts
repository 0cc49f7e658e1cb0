import type {ElementDetails, ElementTileItem} from '@/data/repositories/records/elements'
import type {ImageSource} from '@/data/repositories/records/images'
import {isInMyClusters, mockClusterElements} from '../clusters/clusterElements'
import {getPublicCluster} from '../clusters/publicClusters'
import {postOfElement} from '../communities/posts'
import {mockElementOwnerId, recall} from '../elements'
import {ME} from '../people'
import {VIDEOS} from '../pictures'
import {isMyProfileElement} from '../profiles/myElements'
import {SEED_POOL, seedFrom} from '../seeds'
import {mockStringHash} from '../stringHash'
import {isCreated} from './publishedAt'

const SOURCE_HOSTS = [
  'pinboard.example',
  'moodfeed.example',
  'photostream.example',
  'folio.example',
  'framed.example',
  'studio-notes.example',
]

// "<n>" marks what the viewer highlights and searches for: each finds something. Any picture may get
// any of them.
const CAPTIONS = [
  'A <n>portrait</n> of a quiet moment, kept for later.',
  'Where the light ends, a <n>charcoal shade</n> takes over the story.',
  '<n>A pattern of colours</n> that are good company for each other.',
  'The <n>silver light</n> calls first; everything around it can wait.',
  'The <n>silver light</n> picks out what matters, <n>inky shadows</n> keep the rest to themselves, and nothing asks for more.',
  'Look twice: the <n>pattern</n> holds it all together.',
  'Seen from a little further away, it is only <n>ink</n> and <n>still water</n>, and still it has the same calm about it.',
  'Half of it is <n>charcoal</n>, the other half is <n>silver</n>.',
  'Nothing here is in a hurry: the eye goes from the <n>silver light</n> to the <n>charcoal dark</n>, returns, and stays a while.',
]

const savedOverrides = new Map<string, boolean>()
const sourceUrlOverrides = new Map<string, string>()

export function markSaved(elementId: string) {
  savedOverrides.set(elementId, true)
}

export function forgetSaved(elementId: string) {
  savedOverrides.delete(elementId)
}

export function setMockSourceUrl(elementId: string, url: string) {
  sourceUrlOverrides.set(elementId, url)
}

/** Everything that an element shows follows from its id, so that it shows the same each time. */
export function mockElementDetails(id: string): ElementDetails {
  const saved = savedOverrides.get(id) ?? (isMyProfileElement(id) || isInMyClusters(id))
  const tile = recall(id) ?? findInCluster(id)
  return {
    id,
    saved,
    sourceUrl: sourceUrlOf(id, linkOf(tile)),
    ...(mockElementOwnerId(id) === ME.id && {ownerId: ME.id}),
    ...(tile ? rememberedMedia(tile) : inventedMedia(id)),
    ...(!tile?.text && {caption: captionOf(id)}),
  }
}

/** Somebody may open an element before the collection that shows it. */
function findInCluster(id: string): ElementTileItem | undefined {
  const [, clusterId = ''] = /^(.+)-el-\d+$/.exec(id) ?? []
  if (!getPublicCluster(clusterId)) return undefined
  return mockClusterElements(clusterId).find(element => element.id === id)
}

function rememberedMedia(tile: ElementTileItem) {
  const {id, image, aspectRatio, isVideo, text, nsfw, aiGenerated} = tile
  const hash = mockStringHash(id)
  const sample = hash % 2 === 1 ? VIDEOS.withSound : VIDEOS.silent
  // What the user added is a file of its own.
  const source = typeof image === 'number' ? sample : image
  return {
    images: picturesFrom(image, isVideo ? 1 : tile.mediaCount, hash),
    aspectRatio,
    isVideo,
    ...(isVideo && {video: {source}}),
    ...(text && {text}),
    ...(nsfw && {nsfw}),
    ...(aiGenerated && {aiGenerated}),
  }
}

function inventedMedia(id: string) {
  const hash = mockStringHash(id)
  const position = hash % SEED_POOL.length
  const {image, w, h, mediaCount = 2} = seedFrom(SEED_POOL, position)
  return {
    images: picturesFrom(image, position % 2 === 1 ? 1 : mediaCount, hash),
    aspectRatio: w / h,
    isVideo: position % 7 === 3,
  }
}

function picturesFrom(first: ImageSource, count: number, hash: number): ImageSource[] {
  const others = Array.from(
    {length: Math.max(0, count - 1)},
    (_, place) => seedFrom(SEED_POOL, hash + 4 * (place + 1)).image,
  )
  return [first, ...others]
}

function linkOf(tile: ElementTileItem | undefined): string | undefined {
  return tile?.text?.kind === 'url' ? tile.text.body : tile?.link?.url
}

export function sourceUrlOf(id: string, link?: string): string | undefined {
  return sourceUrlOverrides.get(id) ?? link ?? inventedSourceUrl(id)
}

function inventedSourceUrl(id: string): string | undefined {
  if (isCreated(id)) return undefined
  const hash = mockStringHash(`${id}:source`)
  if (hash % 3 === 0) return undefined
  return `https://${SOURCE_HOSTS[hash % SOURCE_HOSTS.length]}/${hash.toString(36)}`
}

/** What its owner wrote. One in four of the others has none. */
export function captionOf(id: string): string | undefined {
  const post = postOfElement(id)
  const words = post?.body ?? post?.title
  if (words) return words
  return isCreated(id) ? undefined : CAPTIONS[mockStringHash(`${id}:caption`) % 12]
}
