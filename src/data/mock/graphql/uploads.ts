import {publishMockPost} from '../communities/posts'
import {remember} from '../elements'
import {placeCreatedElements} from '../elementView/createdElements'
import {newId} from '../ids'
import {idsOf, recordOf, textOf, type Variables} from '../paging'
import {createMockUpload, mockUpload} from '../uploads'
import {answeredAfter} from './resolvers'

export const uploadResolvers = answeredAfter(350, {
  CreateUpload: ({input}) => {
    const createUpload = createMockUpload(textOf(recordOf(input).mime))
    return {media: {__typename: 'MediaMutationGroup', createUpload}}
  },
  CreateElementFromImage: ({input}) => {
    const {uploadId} = recordOf(input)
    const [createFromImage] = createFromUploads(recordOf(input), [textOf(uploadId)])
    return {element: {__typename: 'ElementMutationGroup', createFromImage}}
  },
  CreateElementsFromImages: ({input}) => {
    const createFromImages = createFromUploads(recordOf(input), idsOf(recordOf(input).uploadIds))
    return {element: {__typename: 'ElementMutationGroup', createFromImages}}
  },
})

/** By the uploads from which they were made. */
const elementIds = new Map<string, string>()

/** Asked once more, after a lost answer, it gives the same elements. */
function createFromUploads({clusterId, post}: Variables, uploadIds: string[]) {
  const tiles = uploadIds
    .filter(uploadId => !elementIds.has(uploadId))
    .map(uploadId => {
      const {uri = '', aspectRatio = 1, isVideo = false} = mockUpload(uploadId) ?? {}
      const id = newId('new-')
      elementIds.set(uploadId, id)
      return remember({id, image: {uri}, aspectRatio, mediaCount: 1, isVideo})
    })
  if (tiles.length > 0) {
    placeCreatedElements(textOf(clusterId) || null, tiles)
    const ids = tiles.map(({id}) => id)
    if (post) publishMockPost(ids, recordOf(post))
  }
  return uploadIds.map(uploadId => ({
    __typename: 'CreateElementResponse',
    id: elementIds.get(uploadId),
  }))
}
