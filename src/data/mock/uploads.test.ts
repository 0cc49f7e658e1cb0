import {MOCK_ANSWERS} from './graphql/answers'
import {keepMockUpload} from './uploads'

it.each([
  ['EditProfilePhoto', {userId: 'u-me', uploadId: 'upl_1'}],
  ['EditCluster', {id: 'me-c-0', coverUploadId: 'upl_1'}],
])('shows an uploaded picture in the very answer of %s', (operation, input) => {
  keepMockUpload('upl_1', 'blob:new-picture')

  const answer = MOCK_ANSWERS[operation]?.resolve({input})

  expect(JSON.stringify(answer)).toContain('blob:new-picture')
})
