import type {ChatUser} from './chat'

export type ElementComment = {
  id: string
  elementId: string
  /** The comment that a reply stands under. */
  parentId: string | null
  authorId: string
  author: ChatUser | null
  replyToUser: ChatUser | null
  body: string
  createdAt: string
  likeCount: number
  likedByMe: boolean
  replyCount: number
  /** The author owns the element. */
  isElementOwner: boolean
  canDelete: boolean
}

export type ElementEngagement = {
  elementId: string
  createdAt: string
  viewCount: number
  saveCount: number
  downloadCount: number
  shareCount: number
  commentCount: number
}

export type CommentLikes = {likeCount: number; likedByMe: boolean}

/** In Unicode code points, after trimming. */
export const COMMENT_MAX_LENGTH = 500
export const COMMENTS_PAGE_SIZE = 20
export const COMMENT_REPLIES_PAGE_SIZE = 10

export const COMMENT_ERROR_CODES = [
  'COMMENT_EMPTY',
  'COMMENT_TOO_LONG',
  'RATE_LIMITED',
  'NOT_FOUND',
  'FORBIDDEN',
] as const
export type CommentErrorCode = (typeof COMMENT_ERROR_CODES)[number]

export class CommentError extends Error {
  override readonly name = 'CommentError'

  constructor(readonly code: CommentErrorCode) {
    super(code)
  }
}
