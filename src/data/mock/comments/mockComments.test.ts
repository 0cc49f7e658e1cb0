import {
  addComment,
  deleteComment,
  engagementOf,
  repliesTo,
  setCommentLiked,
  topComments,
} from './mockComments'

// How many comments an element starts with follows from the length of its id.
it('starts with comments of others', () => {
  expect(topComments('four')).toEqual([])
  expect(engagementOf('fives')).toMatchObject({viewCount: 55, commentCount: 2})

  const [comment] = topComments('fives')
  expect(comment).toMatchObject({authorId: 'u-2', likeCount: 1, replyCount: 1, canDelete: false})
  expect(topComments('seventh').map(({likeCount}) => likeCount)).toEqual([1, 2, 3])
})

it('puts an answer to an answer under the same comment', () => {
  const [comment] = topComments('nine char')
  const [reply] = repliesTo(comment?.id ?? '')
  const answer = addComment('nine char', 'Me too', reply?.id)

  expect(answer).toMatchObject({parentId: comment?.id, replyToUser: {id: 'u-3'}, canDelete: true})
  expect(topComments('nine char')[0]?.replyCount).toBe(2)
})

it('deletes a comment with its replies, but only your own', () => {
  const mine = addComment('twelve chars', 'First')
  addComment('twelve chars', 'Second', mine.id)
  deleteComment(mine.id)

  expect(engagementOf('twelve chars').commentCount).toBe(0)
  expect(() => deleteComment(topComments('fives')[0]?.id ?? '')).toThrow('FORBIDDEN')
})

it('counts one like a person', () => {
  const {id} = addComment('four', 'Look')
  setCommentLiked(id, true)

  expect(setCommentLiked(id, true)).toEqual({likeCount: 1, likedByMe: true})
  expect(setCommentLiked(id, false)).toEqual({likeCount: 0, likedByMe: false})
})

it.each([
  ['only blanks', ' \n\n ', 'COMMENT_EMPTY'],
  ['501 letters', 'a'.repeat(501), 'COMMENT_TOO_LONG'],
])('refuses %s', (_, body, code) => {
  expect(() => addComment('four', body)).toThrow(code)
})

it('counts emoji as people do, and closes wide gaps', () => {
  expect(addComment('four', '🌿'.repeat(500)).body).toHaveLength(1000)
  expect(addComment('four', 'a\r\n\n\n\nb').body).toBe('a\n\nb')
})
