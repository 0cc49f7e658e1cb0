import type {CommentLikes, ElementComment, ElementEngagement} from '../records/comments'
import type {CursorPage} from '../records/pages'

export type RepliedComment = Pick<ElementComment, 'id' | 'parentId'>

/** What a user must understand (too long, too fast, gone) rejects with `CommentError`. */
export type CommentRepository = {
  getEngagement(elementId: string): Promise<ElementEngagement | null>
  listComments(elementId: string, after?: string | null): Promise<CursorPage<ElementComment>>
  listReplies(commentId: string, after?: string | null): Promise<CursorPage<ElementComment>>
  createComment(
    elementId: string,
    body: string,
    replyTo?: RepliedComment | null,
  ): Promise<ElementComment>
  deleteComment(commentId: string): Promise<void>
  setLiked(commentId: string, liked: boolean): Promise<CommentLikes>
  reportComment(commentId: string, reason?: string | null): Promise<void>
}
