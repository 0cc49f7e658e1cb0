import {mockElementDetails} from './elementView/details'
import {MOCK_ANSWERS} from './graphql/answers'
import {recordOf, textOf} from './paging'
import {createMockUpload, keepMockUpload} from './uploads'

it.each([
  ['EditProfilePhoto', {userId: 'u-me', uploadId: 'upl_1'}],
  ['EditCluster', {id: 'me-c-0', coverUploadId: 'upl_1'}],
])('shows an uploaded picture in the very answer of %s', (operation, input) => {
  keepMockUpload('upl_1', 'blob:new-picture')

  const answer = MOCK_ANSWERS[operation]?.resolve({input})

  expect(JSON.stringify(answer)).toContain('blob:new-picture')
})

it('plays an uploaded video', () => {
  const {uploadId} = createMockUpload('video/mp4')
  keepMockUpload(uploadId, 'blob:film', 16 / 9)

  const answer = MOCK_ANSWERS.CreateElementFromImage?.resolve({input: {uploadId}})
  const {id} = recordOf(recordOf(answer?.element).createFromImage)

  expect(mockElementDetails(textOf(id))).toMatchObject({
    isVideo: true,
    aspectRatio: 16 / 9,
    video: {source: {uri: 'blob:film'}},
  })
})
