import {ApiError} from '@/data/client/apiError'
import {gql} from '@/data/client/requests'
import {
  CreateElementCommentDocument,
  DeleteElementCommentDocument,
  ElementCommentRepliesDocument,
  ElementCommentsDocument,
  ElementEngagementDocument,
  LikeElementCommentDocument,
  ReportElementCommentDocument,
  UnlikeElementCommentDocument,
} from '@/data/operations/comments'
import type {CommentRepository} from '../contracts/CommentRepository'
import {mapElementComment, type CommentAnswer} from '../mappers/comments'
import {mapReadable} from '../mappers/mapReadable'
import {cursorAfter} from '../mappers/pages'
import {
  COMMENTS_PAGE_SIZE,
  COMMENT_ERROR_CODES,
  COMMENT_REPLIES_PAGE_SIZE,
  CommentError,
  type ElementComment,
} from '../records/comments'
import {requireUserId} from '../session/sessionStore'
import {createOnce} from './createOnce'
import {requireNoRefusal} from './outcome'

/** Between the phone and the service. */
const CLOCK_DIFFERENCE_MS = 60_000

export class ApiCommentRepository implements CommentRepository {
  async getEngagement(elementId: string) {
    const {elementEngagement} = await explained(gql(ElementEngagementDocument, {elementId}))
    return elementEngagement
  }

  async listComments(elementId: string, after: string | null = null) {
    const variables = {elementId, first: COMMENTS_PAGE_SIZE, after}
    const {elementComments} = await explained(gql(ElementCommentsDocument, variables))
    return toCommentPage(elementComments, after)
  }

  async listReplies(commentId: string, after: string | null = null) {
    const variables = {commentId, first: COMMENT_REPLIES_PAGE_SIZE, after}
    const {elementCommentReplies} = await explained(gql(ElementCommentRepliesDocument, variables))
    return toCommentPage(elementCommentReplies, after)
  }

  async createComment(
    elementId: string,
    body: string,
    replyToCommentId: string | null = null,
    parentId: string | null = null,
  ) {
    const variables = {elementId, body, replyToCommentId}
    const threadId = parentId ?? replyToCommentId
    const create = async () => {
      const {createElementComment} = await gql(CreateElementCommentDocument, variables)
      return mapElementComment(createElementComment)
    }
    const find = async (askedAt: number) => {
      const userId = requireUserId()
      const comments = await (threadId
        ? this.listAllReplies(threadId)
        : this.listComments(elementId).then(({items}) => items))
      return comments.find(
        comment =>
          comment.authorId === userId &&
          wordsOf(comment.body) === wordsOf(body) &&
          Date.parse(comment.createdAt) > askedAt - CLOCK_DIFFERENCE_MS,
      )
    }
    return explained(createOnce(['comment', variables], {create, find}))
  }

  async deleteComment(commentId: string) {
    const answer = await explained(gql(DeleteElementCommentDocument, {commentId}))
    requireNoRefusal(answer.deleteElementComment, 'deleteElementComment')
  }

  async setLiked(commentId: string, liked: boolean) {
    const {likeCount, likedByMe} = liked
      ? (await explained(gql(LikeElementCommentDocument, {commentId}))).likeElementComment
      : (await explained(gql(UnlikeElementCommentDocument, {commentId}))).unlikeElementComment
    return {likeCount, likedByMe}
  }

  async reportComment(commentId: string, reason: string | null = null) {
    const answer = await explained(gql(ReportElementCommentDocument, {commentId, reason}))
    requireNoRefusal(answer.reportElementComment, 'reportElementComment')
  }

  /** The newest stand at the end. */
  private async listAllReplies(commentId: string) {
    const replies: ElementComment[] = []
    let cursor: string | null = null
    do {
      const page = await this.listReplies(commentId, cursor)
      replies.push(...page.items)
      cursor = page.nextCursor
    } while (cursor)
    return replies
  }
}

/** The service leaves out some line breaks. */
const wordsOf = (text: string) => text.trim().replace(/\s+/g, ' ')

function toCommentPage(
  {items, nextCursor}: {items: readonly CommentAnswer[]; nextCursor: string | null},
  asked: string | null,
) {
  return {items: mapReadable(items, mapElementComment), nextCursor: cursorAfter(asked, nextCursor)}
}

async function explained<Answer>(request: Promise<Answer>): Promise<Answer> {
  try {
    return await request
  } catch (error) {
    throw toCommentError(error)
  }
}

/** The detail says more than the code, if both are known. */
function toCommentError(error: unknown): unknown {
  if (!(error instanceof ApiError) || error.kind !== 'graphql') return error
  const {detail, code} = error.graphQLErrors[0]?.extensions ?? {}
  const reason =
    COMMENT_ERROR_CODES.find(known => known === detail) ??
    COMMENT_ERROR_CODES.find(known => known === code)
  return reason ? new CommentError(reason) : error
}
