import {fragment, operation} from './document'
import type {PublicUser} from './schema'

const commentUserFields = fragment`
  fragment CommentUserFields on UserPublicProfile { id username fullName avatarUrl }
`

export type ElementCommentFields = {
  id: string
  elementId: string
  parentId: string | null
  authorId: string
  author: PublicUser | null
  replyToUser: PublicUser | null
  body: string
  createdAt: string
  likeCount: number
  likedByMe: boolean
  replyCount: number
  isElementOwner: boolean
  canDelete: boolean
}

const elementCommentFields = fragment`
  fragment ElementCommentFields on ElementComment {
    id elementId parentId authorId
    author { ...CommentUserFields }
    replyToUser { ...CommentUserFields }
    body createdAt likeCount likedByMe replyCount isElementOwner canDelete
  }
  ${commentUserFields}
`

export type Engagement = {
  elementId: string
  createdAt: string
  viewCount: number
  saveCount: number
  downloadCount: number
  shareCount: number
  commentCount: number
}

export const ElementEngagementDocument = operation<
  {elementEngagement: Engagement | null},
  {elementId: string}
>`
  query ElementEngagement($elementId: ElementId!) {
    elementEngagement(elementId: $elementId) {
      elementId createdAt viewCount saveCount downloadCount shareCount commentCount
    }
  }
`

export const ElementCommentsDocument = operation<
  {elementComments: {items: ElementCommentFields[]; nextCursor: string | null}},
  {elementId: string; first?: number | null; after?: string | null}
>`
  query ElementComments($elementId: ElementId!, $first: Int, $after: String) {
    elementComments(elementId: $elementId, first: $first, after: $after) {
      items { ...ElementCommentFields }
      nextCursor
    }
  }
  ${elementCommentFields}
`

export const ElementCommentRepliesDocument = operation<
  {elementCommentReplies: {items: ElementCommentFields[]; nextCursor: string | null}},
  {commentId: string; first?: number | null; after?: string | null}
>`
  query ElementCommentReplies($commentId: ID!, $first: Int, $after: String) {
    elementCommentReplies(commentId: $commentId, first: $first, after: $after) {
      items { ...ElementCommentFields }
      nextCursor
    }
  }
  ${elementCommentFields}
`

export const CreateElementCommentDocument = operation<
  {createElementComment: ElementCommentFields},
  {elementId: string; body: string; replyToCommentId?: string | null}
>`
  mutation CreateElementComment($elementId: ElementId!, $body: String!, $replyToCommentId: ID) {
    createElementComment(
      elementId: $elementId
      body: $body
      replyToCommentId: $replyToCommentId
    ) {
      ...ElementCommentFields
    }
  }
  ${elementCommentFields}
`

export const DeleteElementCommentDocument = operation<
  {deleteElementComment: boolean},
  {commentId: string}
>`
  mutation DeleteElementComment($commentId: ID!) {
    deleteElementComment(commentId: $commentId)
  }
`

export const LikeElementCommentDocument = operation<
  {likeElementComment: {id: string; likeCount: number; likedByMe: boolean}},
  {commentId: string}
>`
  mutation LikeElementComment($commentId: ID!) {
    likeElementComment(commentId: $commentId) { id likeCount likedByMe }
  }
`

export const UnlikeElementCommentDocument = operation<
  {unlikeElementComment: {id: string; likeCount: number; likedByMe: boolean}},
  {commentId: string}
>`
  mutation UnlikeElementComment($commentId: ID!) {
    unlikeElementComment(commentId: $commentId) { id likeCount likedByMe }
  }
`

export const ReportElementCommentDocument = operation<
  {reportElementComment: boolean},
  {commentId: string; reason?: string | null}
>`
  mutation ReportElementComment($commentId: ID!, $reason: String) {
    reportElementComment(commentId: $commentId, reason: $reason)
  }
`
