import type {CommentLikes, ElementComment, ElementEngagement} from '../records/comments'
import type {CursorPage} from '../records/pages'

/** What a user must understand (too long, too fast, gone) rejects with `CommentError`. */
export type CommentRepository = {
  getEngagement(elementId: string): Promise<ElementEngagement | null>
  listComments(elementId: string, after?: string | null): Promise<CursorPage<ElementComment>>
  listReplies(commentId: string, after?: string | null): Promise<CursorPage<ElementComment>>
  /** Whoever answers a reply names its parent, too: there the answer will stand. */
  createComment(
    elementId: string,
    body: string,
    replyToCommentId?: string | null,
    parentId?: string | null,
  ): Promise<ElementComment>
  deleteComment(commentId: string): Promise<void>
  setLiked(commentId: string, liked: boolean): Promise<CommentLikes>
  reportComment(commentId: string, reason?: string | null): Promise<void>
}
