import type {CommentRepository} from '@/data/repositories/contracts/CommentRepository'
import {COMMENTS_PAGE_SIZE, COMMENT_REPLIES_PAGE_SIZE} from '@/data/repositories/records/comments'
import * as comments from '../comments/mockComments'
import {pageFromOffset} from '../paging'

export class MockCommentRepository implements CommentRepository {
  async getEngagement(elementId: string) {
    return comments.engagementOf(elementId)
  }

  async listComments(elementId: string, after?: string | null) {
    return pageFromOffset(comments.topComments(elementId), after, COMMENTS_PAGE_SIZE)
  }

  async listReplies(commentId: string, after?: string | null) {
    return pageFromOffset(comments.repliesTo(commentId), after, COMMENT_REPLIES_PAGE_SIZE)
  }

  async createComment(elementId: string, body: string, replyToCommentId?: string | null) {
    return comments.addComment(elementId, body, replyToCommentId)
  }

  async deleteComment(commentId: string) {
    comments.deleteComment(commentId)
  }

  async setLiked(commentId: string, liked: boolean) {
    return comments.setCommentLiked(commentId, liked)
  }

  async reportComment(commentId: string) {
    comments.reportComment(commentId)
  }
}
