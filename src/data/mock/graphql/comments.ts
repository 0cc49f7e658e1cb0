import type {ElementComment} from '@/data/repositories/records/comments'
import {COMMENTS_PAGE_SIZE, COMMENT_REPLIES_PAGE_SIZE} from '@/data/repositories/records/comments'
import * as comments from '../comments/mockComments'
import {pageFromOffset, textOf, type Variables} from '../paging'
import {chatUserShape} from './peopleShapes'
import {answeredAfter} from './resolvers'

export const commentResolvers = answeredAfter(350, {
  ElementEngagement: ({elementId}) => ({
    elementEngagement: comments.engagementOf(textOf(elementId)),
  }),
  ElementComments: variables => {
    const list = comments.topComments(textOf(variables.elementId))
    return {elementComments: commentPage(list, variables, COMMENTS_PAGE_SIZE)}
  },
  ElementCommentReplies: variables => {
    const list = comments.repliesTo(textOf(variables.commentId))
    return {elementCommentReplies: commentPage(list, variables, COMMENT_REPLIES_PAGE_SIZE)}
  },
  CreateElementComment: ({elementId, body, replyToCommentId}) => {
    const answered = textOf(replyToCommentId) || null
    const comment = comments.addComment(textOf(elementId), textOf(body), answered)
    return {createElementComment: commentShape(comment)}
  },
  DeleteElementComment: ({commentId}) => {
    comments.deleteComment(textOf(commentId))
    return {deleteElementComment: true}
  },
  LikeElementComment: ({commentId}) => ({likeElementComment: liked(textOf(commentId), true)}),
  UnlikeElementComment: ({commentId}) => ({unlikeElementComment: liked(textOf(commentId), false)}),
  ReportElementComment: ({commentId}) => {
    comments.reportComment(textOf(commentId))
    return {reportElementComment: true}
  },
})

function commentPage(list: ElementComment[], {first, after}: Variables, defaultSize: number) {
  const size = typeof first === 'number' ? first : defaultSize
  const {items, nextCursor} = pageFromOffset(list, textOf(after), size)
  return {items: items.map(commentShape), nextCursor}
}

function commentShape(comment: ElementComment) {
  const {author, replyToUser} = comment
  return {
    __typename: 'ElementComment',
    ...comment,
    author: chatUserShape(author),
    replyToUser: chatUserShape(replyToUser),
  }
}

function liked(id: string, isLiked: boolean) {
  return {id, ...comments.setCommentLiked(id, isLiked)}
}
