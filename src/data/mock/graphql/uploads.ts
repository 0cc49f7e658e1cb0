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

function createFromUploads({clusterId, post}: Variables, uploadIds: string[]) {
  const tiles = uploadIds.map(uploadId => {
    const {uri = '', aspectRatio = 1, isVideo = false} = mockUpload(uploadId) ?? {}
    return remember({id: newId('new-'), image: {uri}, aspectRatio, mediaCount: 1, isVideo})
  })
  const ids = tiles.map(({id}) => id)
  placeCreatedElements(textOf(clusterId) || null, tiles)
  if (post) publishMockPost(ids, recordOf(post))
  return ids.map(id => ({__typename: 'CreateElementResponse', id}))
}
