import {ApiError} from '@/data/client/apiError'
import {gql, notSupported} from '@/data/client/requests'
import {
  CreateElementFromImageDocument,
  CreateElementFromTextDocument,
  CreateElementFromUrlDocument,
  CreateElementsFromImagesDocument,
} from '@/data/operations/creation'
import {aspectRatioOf} from '../mappers/images'
import type {ElementCreateItem, ElementTileItem} from '../records/elements'
import {NO_IMAGE} from '../records/images'
import {uploadImage} from '../uploadImage'

type Owner = {userId: string; clusterId: string | null}
type Photo = Extract<ElementCreateItem, {kind: 'media'}>

/** Several photos become one group; whatever fails ends the walk, and what was made stays. */
export async function createElements(
  owner: Owner,
  items: ElementCreateItem[],
): Promise<ElementTileItem[]> {
  const photos = items.filter(isPhoto)
  const [firstPhoto] = photos
  const hasGroup = photos.length > 1
  const created: ElementTileItem[] = []

  if (firstPhoto && hasGroup) created.push(await createGroup(owner, firstPhoto, photos))
  for (const item of items) {
    if (!(hasGroup && isPhoto(item))) created.push(await createOne(owner, item))
  }
  return created
}

function isPhoto(item: ElementCreateItem): item is Photo {
  return item.kind === 'media' && !item.isVideo
}

async function createGroup(owner: Owner, firstPhoto: Photo, photos: Photo[]) {
  const uploadIds: string[] = []
  for (const {uri} of photos) uploadIds.push(await uploadImage(uri, 'ELEMENT'))

  const input = {...owner, uploadIds}
  const {element} = await gql(CreateElementsFromImagesDocument, {input})
  const members = element?.createFromImages ?? []
  const [first] = members
  if (!first) throw new ApiError('createFromImages failed', 'graphql')
  return {...photoTile(first.id, firstPhoto), mediaCount: members.length}
}

async function createOne(owner: Owner, item: ElementCreateItem): Promise<ElementTileItem> {
  switch (item.kind) {
    case 'note': {
      const {text, post = null} = item
      const input = {...owner, text, post}
      const {element} = await gql(CreateElementFromTextDocument, {input})
      return textTile(element.createFromText.id, {kind: 'note', body: text})
    }
    case 'url': {
      const {url, post = null} = item
      const input = {...owner, sourceUrl: url, post}
      const {element} = await gql(CreateElementFromUrlDocument, {input})
      return textTile(element.createFromUrl.id, {kind: 'url', body: url})
    }
    case 'media': {
      if (item.isVideo) return notSupported('上传视频（自有后端还没做）')
      const input = {...owner, uploadId: await uploadImage(item.uri, 'ELEMENT')}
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

function textTile(id: string, text: ElementTileItem['text']): ElementTileItem {
  return {id, image: NO_IMAGE, aspectRatio: 1, mediaCount: 1, isVideo: false, text}
}
