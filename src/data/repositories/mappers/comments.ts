import type {ElementComment} from '../records/comments'
import {mapChatUser, type ChatUserAnswer} from './chat'
import type {Maybe} from './maybe'

export type CommentAnswer = {
  id: string
  elementId: string
  parentId?: Maybe<string>
  authorId: string
  author?: Maybe<ChatUserAnswer>
  replyToUser?: Maybe<ChatUserAnswer>
  body: string
  createdAt: string
  likeCount: number
  likedByMe: boolean
  replyCount: number
  isElementOwner: boolean
  canDelete: boolean
}

export function mapElementComment(comment: CommentAnswer): ElementComment {
  return {
    id: comment.id,
    elementId: comment.elementId,
    parentId: comment.parentId ?? null,
    authorId: comment.authorId,
    author: mapChatUser(comment.author),
    replyToUser: mapChatUser(comment.replyToUser),
    body: comment.body,
    createdAt: comment.createdAt,
    likeCount: comment.likeCount,
    likedByMe: comment.likedByMe,
    replyCount: comment.replyCount,
    isElementOwner: comment.isElementOwner,
    canDelete: comment.canDelete,
  }
}
