import {mutateOnce} from '@/data/client/requests'
import {
  CreateElementFromTextDocument,
  CreateElementFromUrlDocument,
} from '@/data/operations/creation'
import {aspectRatioOf} from '@/data/repositories/mappers/images'
import type {
  ElementCreateItem,
  ElementCreateTarget,
  ElementTileItem,
} from '@/data/repositories/records/elements'
import {NO_IMAGE} from '@/data/repositories/records/images'
import {publishMockPost} from '../communities/posts'
import {remember} from '../elements'
import {placeCreatedElements} from '../elementView/createdElements'

/** Photos and videos stay on the device: their tiles show the picked files. */
export async function createMockElements(
  userId: string,
  target: ElementCreateTarget,
  items: ElementCreateItem[],
): Promise<ElementTileItem[]> {
  const clusterId = target.type === 'cluster' ? target.clusterId : null
  const owner = {userId, clusterId}
  const now = Date.now()

  const tiles: ElementTileItem[] = []
  for (const [index, item] of items.entries()) {
    tiles.push(remember(await createOne(item, owner, `new-${now}-${index}`)))
  }
  placeCreatedElements(clusterId, tiles)
  publishPosts(items, tiles)
  return tiles
}

/** Photos and videos make one post together, every other element makes its own. */
function publishPosts(items: ElementCreateItem[], tiles: ElementTileItem[]) {
  const mediaIds = tiles.filter((_, index) => items[index]?.kind === 'media').map(({id}) => id)
  const mediaPost = items.find(({kind}) => kind === 'media')?.post
  if (mediaPost) publishMockPost(mediaIds, mediaPost)

  for (const [index, {kind, post}] of items.entries()) {
    const tile = tiles[index]
    if (tile && kind !== 'media' && post) publishMockPost([tile.id], post)
  }
}

async function createOne(
  item: ElementCreateItem,
  owner: {userId: string; clusterId: string | null},
  mediaId: string,
): Promise<ElementTileItem> {
  if (item.kind === 'media') {
    const {uri, isVideo} = item
    const aspectRatio = aspectRatioOf(item)
    return {id: mediaId, image: {uri}, aspectRatio, mediaCount: 1, isVideo}
  }

  const tile = {image: NO_IMAGE, aspectRatio: 1, mediaCount: 1, isVideo: false}
  if (item.kind === 'url') {
    const input = {...owner, sourceUrl: item.url}
    const {element} = await mutateOnce(CreateElementFromUrlDocument, {input})
    return {id: element.createFromUrl.id, ...tile, text: {kind: 'url', body: item.url}}
  }
  const input = {...owner, text: item.text}
  const {element} = await mutateOnce(CreateElementFromTextDocument, {input})
  return {id: element.createFromText.id, ...tile, text: {kind: 'note', body: item.text}}
}
