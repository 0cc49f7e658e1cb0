import {ApiError} from '@/data/client/apiError'
import {gql, notSupported} from '@/data/client/requests'
import {
  CreateElementFromImageDocument,
  CreateElementFromTextDocument,
  CreateElementFromUrlDocument,
  CreateElementsFromImagesDocument,
} from '@/data/operations/creation'
import {getStorage} from '@/platform/storage'
import {aspectRatioOf} from '../mappers/images'
import type {ElementCreateItem, ElementText, ElementTileItem} from '../records/elements'
import {NO_IMAGE} from '../records/images'
import {ApiClusterRepository} from './ApiClusterRepository'
import {ApiProfileRepository} from './ApiProfileRepository'
import {createOnce} from './createOnce'

/** By the ids of the texts that the service has answered for: a lost answer told of another one. */
const answered = getStorage('answered-texts')

export type Owner = {userId: string; clusterId: string | null}
export type Photo = Extract<ElementCreateItem, {kind: 'media'}>
type Upload = (photo: Photo) => Promise<string>

export async function createGroup(owner: Owner, photos: Photo[], upload: Upload) {
  const uploadIds: string[] = []
  for (const photo of photos) uploadIds.push(await upload(photo))

  const input = {...owner, uploadIds, post: photos[0]?.post ?? null}
  const {element} = await gql(CreateElementsFromImagesDocument, {input})
  const members = element?.createFromImages ?? []
  const [first] = members
  if (!first) throw new ApiError('createFromImages failed', 'graphql')
  return {...photoTile(first.id, photos[0]!), mediaCount: members.length}
}

export async function createOne(
  owner: Owner,
  item: ElementCreateItem,
  upload: Upload,
): Promise<ElementTileItem> {
  switch (item.kind) {
    case 'note': {
      const {text, post = null} = item
      const input = {...owner, text, post}
      return createText(input, {kind: 'note', body: text}, async () => {
        const {element} = await gql(CreateElementFromTextDocument, {input})
        return element.createFromText.id
      })
    }
    case 'url': {
      const {url, post = null} = item
      const input = {...owner, sourceUrl: url, post}
      return createText(input, {kind: 'url', body: url}, async () => {
        const {element} = await gql(CreateElementFromUrlDocument, {input})
        return element.createFromUrl.id
      })
    }
    case 'media': {
      if (item.isVideo) return notSupported('上传视频（自有后端还没做）')
      const input = {...owner, uploadId: await upload(item), post: item.post ?? null}
      const {element} = await gql(CreateElementFromImageDocument, {input})
      return photoTile(element.createFromImage.id, item)
    }
  }
}

function photoTile(id: string, photo: Photo): ElementTileItem {
  return {
    id,
    image: {uri: photo.uri},
    aspectRatio: aspectRatioOf(photo),
    mediaCount: 1,
    isVideo: false,
  }
}

async function createText(
  input: Owner,
  text: ElementText,
  create: () => Promise<string>,
): Promise<ElementTileItem> {
  const id = await createOnce(['text', input], {create, find: () => findText(input, text)})
  answered.set(id, true)
  return {id, image: NO_IMAGE, aspectRatio: 1, mediaCount: 1, isVideo: false, text}
}

async function findText({userId, clusterId}: Owner, {body}: ElementText) {
  const {items} = clusterId
    ? await new ApiClusterRepository().getElements(clusterId, null)
    : await new ApiProfileRepository().getElements(userId, null)
  return items.find(
    ({id, text, link}) => (text?.body ?? link?.url) === body && !answered.getBoolean(id),
  )?.id
}
