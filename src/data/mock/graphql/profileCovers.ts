import {recall} from '../elements'
import {recordOf, textOf} from '../paging'
import {ME} from '../people'
import {mockProfileCover, setMyCover} from '../profiles/covers'
import {mockUploadUri} from '../uploads'
import {feedElementTileShape} from './elementShapes'
import {imageUrlOf} from './imageUrlOf'
import {answeredAfter} from './resolvers'

export const profileCoverResolvers = answeredAfter(350, {
  UserProfileCover: ({id}) => ({
    user: {__typename: 'UserPublicProfile', ...coverFields(textOf(id))},
  }),
  EditProfileCover: ({input}) => {
    const {uploadId, elementId} = recordOf(input)
    const uri = mockUploadUri(uploadId)
    if (uri !== null) setMyCover({image: {uri}})
    else setMyCover(elementId ? {elementId: textOf(elementId)} : null)
    const editProfileCover = {__typename: 'User', ...coverFields(ME.id)}
    return {auth: {__typename: 'AuthMutationGroup', editProfileCover}}
  },
})

function coverFields(id: string) {
  const cover = mockProfileCover(id)
  const element = cover && 'elementId' in cover ? recall(cover.elementId) : undefined
  return {
    id,
    coverImageUrl: cover && 'image' in cover ? imageUrlOf(cover.image) : null,
    coverElement: element ? feedElementTileShape(element) : null,
  }
}
