import {publishMockPost} from '../communities/posts'
import {newId} from '../ids'
import {remember} from '../elements'
import {placeCreatedElements} from '../elementView/createdElements'
import {idsOf, recordOf, textOf, type Variables} from '../paging'
import {createMockUpload, mockUploadUri} from '../uploads'
import {answeredAfter} from './resolvers'

export const uploadResolvers = answeredAfter(350, {
  CreateUpload: () => ({
    media: {__typename: 'MediaMutationGroup', createUpload: createMockUpload()},
  }),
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
  const tiles = uploadIds.map(uploadId =>
    remember({
      id: newId('new-'),
      image: {uri: mockUploadUri(uploadId) ?? ''},
      aspectRatio: 1,
      mediaCount: 1,
      isVideo: false,
    }),
  )
  const ids = tiles.map(({id}) => id)
  placeCreatedElements(textOf(clusterId) || null, tiles)
  if (post) publishMockPost(ids, recordOf(post))
  return ids.map(id => ({__typename: 'CreateElementResponse', id}))
}
