import {toApiError} from '@/data/client/apiError'
import type {ElementCreateItem, ElementTileItem} from '../records/elements'
import {onSignOut} from '../session/onSignOut'
import {uploadImage} from '../uploadImage'
import {createGroup, createOne, type Owner, type Photo} from './createElement'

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
