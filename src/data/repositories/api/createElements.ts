import {ApiError, toApiError} from '@/data/client/apiError'
import {gql, notSupported} from '@/data/client/requests'
import {
  CreateElementFromImageDocument,
  CreateElementFromTextDocument,
  CreateElementFromUrlDocument,
  CreateElementsFromImagesDocument,
} from '@/data/operations/creation'
import {aspectRatioOf} from '../mappers/images'
import type {ElementCreateItem, ElementText, ElementTileItem} from '../records/elements'
import {NO_IMAGE} from '../records/images'
import {onSignOut} from '../session/onSignOut'
import {uploadImage} from '../uploadImage'
import {ApiClusterRepository} from './ApiClusterRepository'
import {ApiProfileRepository} from './ApiProfileRepository'
import {createOnce} from './createOnce'

/** So many of the first elements may have come since something was asked for. */
const NEWEST = 5

type Owner = {userId: string; clusterId: string | null}
type Photo = Extract<ElementCreateItem, {kind: 'media'}>
type Upload = (photo: Photo) => Promise<string>

type Progress = {created: ElementTileItem[]; uploadIds: Map<string, string>}

/** How far the walks came that failed. Asked for once more, they go on there. */
const unfinished = new Map<string, Progress>()
onSignOut(() => unfinished.clear())

/** Several photos become one group; whatever fails ends the walk, and what was made stays. */
export async function createElements(
  owner: Owner,
  items: ElementCreateItem[],
): Promise<ElementTileItem[]> {
  const name = JSON.stringify([owner, items])
  const progress = unfinished.get(name) ?? {created: [], uploadIds: new Map<string, string>()}
  unfinished.delete(name)
  const {created, uploadIds} = progress

  /** The service knows an upload again: of a lost answer no second element comes. */
  async function upload({uri}: Photo) {
    const uploadId = uploadIds.get(uri) ?? (await uploadImage(uri, 'ELEMENT'))
    uploadIds.set(uri, uploadId)
    return uploadId
  }

  const photos = items.filter(isPhoto)
  const steps = photos.length > 1 ? [photos, ...items.filter(item => !isPhoto(item))] : items
  try {
    for (const step of steps.slice(created.length)) {
      const isGroup = Array.isArray(step)
      created.push(
        await (isGroup ? createGroup(owner, step, upload) : createOne(owner, step, upload)),
      )
    }
  } catch (error) {
    const {kind} = toApiError(error)
    if (kind === 'graphql') uploadIds.clear()
    if (kind !== 'unauthenticated') unfinished.set(name, progress)
    throw error
  }
  return created
}

function isPhoto(item: ElementCreateItem): item is Photo {
  return item.kind === 'media' && !item.isVideo
}

async function createGroup(owner: Owner, photos: Photo[], upload: Upload) {
  const uploadIds: string[] = []
  for (const photo of photos) uploadIds.push(await upload(photo))

  const input = {...owner, uploadIds}
  const {element} = await gql(CreateElementsFromImagesDocument, {input})
  const members = element?.createFromImages ?? []
  const [first] = members
  if (!first) throw new ApiError('createFromImages failed', 'graphql')
  return {...photoTile(first.id, photos[0]!), mediaCount: members.length}
}

async function createOne(
  owner: Owner,
  item: ElementCreateItem,
  upload: Upload,
): Promise<ElementTileItem> {
  switch (item.kind) {
    case 'note': {
      const {text, post = null} = item
      const input = {...owner, text, post}
      return createText(owner, {kind: 'note', body: text}, async () => {
        const {element} = await gql(CreateElementFromTextDocument, {input})
        return element.createFromText.id
      })
    }
    case 'url': {
      const {url, post = null} = item
      const input = {...owner, sourceUrl: url, post}
      return createText(owner, {kind: 'url', body: url}, async () => {
        const {element} = await gql(CreateElementFromUrlDocument, {input})
        return element.createFromUrl.id
      })
    }
    case 'media': {
      if (item.isVideo) return notSupported('上传视频（自有后端还没做）')
      const input = {...owner, uploadId: await upload(item)}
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
  owner: Owner,
  text: ElementText,
  create: () => Promise<string>,
): Promise<ElementTileItem> {
  const id = await createOnce([owner, text], {create, find: () => findText(owner, text)})
  return {id, image: NO_IMAGE, aspectRatio: 1, mediaCount: 1, isVideo: false, text}
}

async function findText({userId, clusterId}: Owner, {body}: ElementText) {
  const {items} = clusterId
    ? await new ApiClusterRepository().getElements(clusterId, null, NEWEST)
    : await new ApiProfileRepository().getElements(userId, null, NEWEST)
  return items.find(({text, link}) => (text?.body ?? link?.url) === body)?.id
}
