import {
  COMMENT_MAX_LENGTH,
  CommentError,
  type CommentLikes,
  type ElementComment,
  type ElementEngagement,
} from '@/data/repositories/records/comments'
import {chatUserOf} from '../chat/chatPeople'
import {byTime} from '../chat/chatState'
import {isCreated, publishedAt} from '../elementView/publishedAt'
import {newId} from '../ids'
import {OTHER_USERS} from '../people'
import {viewerId} from '../viewer'

type CommentRow = Pick<
  ElementComment,
  'id' | 'elementId' | 'parentId' | 'authorId' | 'body' | 'createdAt'
> & {replyToId: string | null; likes: Set<string>}

const HOUR_MS = 3_600_000
const SEED_COMMENTS = ['这个光影太舒服了', 'Saving this one 🙌', '颜色搭配绝了，请问是哪里？']
const SEED_REPLY = '同问！'

// Top-level comments and replies of an element together, in the order in which they were written.
const rows = new Map<string, CommentRow[]>()

/** An element gets its comments when somebody first asks about it. */
function commentsOf(elementId: string): CommentRow[] {
  const known = rows.get(elementId)
  if (known) return known
  const seeded = seedComments(elementId)
  rows.set(elementId, seeded)
  return seeded
}

function seedComments(elementId: string): CommentRow[] {
  const count = isCreated(elementId) ? 0 : elementId.length % 4
  return SEED_COMMENTS.slice(0, count).flatMap((body, place) => {
    const comment = newRow(elementId, authorAt(place), body, {
      ageMs: (place + 1) * HOUR_MS,
      likes: OTHER_USERS.slice(0, place + 1).map(({id}) => id),
    })
    if (place > 0) return [comment]
    const reply = newRow(elementId, authorAt(1), SEED_REPLY, {
      ageMs: HOUR_MS / 2,
      parentId: comment.id,
      replyToId: comment.authorId,
    })
    return [comment, reply]
  })
}

function authorAt(place: number): string {
  return OTHER_USERS[place % OTHER_USERS.length]?.id ?? ''
}

function newRow(
  elementId: string,
  authorId: string,
  body: string,
  facts: {
    ageMs?: number
    likes?: string[]
    parentId?: string | null
    replyToId?: string | null
  } = {},
): CommentRow {
  const {ageMs = 0, likes = [], parentId = null, replyToId = null} = facts
  return {
    id: newId('cmt_'),
    elementId,
    parentId,
    authorId,
    replyToId,
    body,
    createdAt: new Date(Date.now() - ageMs).toISOString(),
    likes: new Set(likes),
  }
}

function findComment(commentId: string): CommentRow {
  for (const list of rows.values()) {
    const found = list.find(({id}) => id === commentId)
    if (found) return found
  }
  throw new CommentError('NOT_FOUND')
}

/** With the names and faces that people have now. */
function toComment({likes, replyToId, ...row}: CommentRow): ElementComment {
  const me = viewerId()
  return {
    ...row,
    author: chatUserOf(row.authorId),
    replyToUser: replyToId === null ? null : chatUserOf(replyToId),
    isElementOwner: false,
    likeCount: likes.size,
    likedByMe: likes.has(me),
    replyCount: commentsOf(row.elementId).filter(({parentId}) => parentId === row.id).length,
    canDelete: row.authorId === me,
  }
}

export function engagementOf(elementId: string): ElementEngagement {
  return {
    elementId,
    createdAt: publishedAt(elementId),
    viewCount: isCreated(elementId) ? 0 : 20 + 7 * elementId.length,
    saveCount: 0,
    downloadCount: 0,
    shareCount: 0,
    commentCount: commentsOf(elementId).length,
  }
}

/** Newest first. */
export function topComments(elementId: string): ElementComment[] {
  return commentsOf(elementId)
    .filter(({parentId}) => parentId === null)
    .sort((a, b) => byTime(b.createdAt, a.createdAt))
    .map(toComment)
}

/** Oldest first. */
export function repliesTo(commentId: string): ElementComment[] {
  const {elementId} = findComment(commentId)
  return commentsOf(elementId)
    .filter(({parentId}) => parentId === commentId)
    .sort((a, b) => byTime(a.createdAt, b.createdAt))
    .map(toComment)
}

export function addComment(
  elementId: string,
  text: string,
  replyToCommentId?: string | null,
): ElementComment {
  const body = text
    .replace(/\r\n?/g, '\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim()
  if (!body) throw new CommentError('COMMENT_EMPTY')
  if (Array.from(body).length > COMMENT_MAX_LENGTH) throw new CommentError('COMMENT_TOO_LONG')

  const before = commentsOf(elementId)
  const answered = replyToCommentId ? findComment(replyToCommentId) : null
  const row = newRow(elementId, viewerId(), body, {
    parentId: answered && (answered.parentId ?? answered.id),
    replyToId: answered?.authorId,
  })
  rows.set(elementId, [...before, row])
  return toComment(row)
}

export function deleteComment(commentId: string) {
  const {authorId, elementId} = findComment(commentId)
  if (authorId !== viewerId()) throw new CommentError('FORBIDDEN')
  rows.set(
    elementId,
    commentsOf(elementId).filter(({id, parentId}) => id !== commentId && parentId !== commentId),
  )
}

export function setCommentLiked(commentId: string, liked: boolean): CommentLikes {
  const {likes} = findComment(commentId)
  if (liked) likes.add(viewerId())
  else likes.delete(viewerId())
  return {likeCount: likes.size, likedByMe: liked}
}

/** Only looks whether the comment is there. */
export function reportComment(commentId: string) {
  findComment(commentId)
}
