import type {ElementComment} from '../records/comments'

/** For tests. */
export function aComment(id: string, details: Partial<ElementComment> = {}): ElementComment {
  return {
    id,
    elementId: 'lamp',
    parentId: null,
    authorId: 'ann',
    author: {id: 'ann', username: 'ann', name: 'Ann', avatar: null},
    replyToUser: null,
    body: 'Lovely light',
    createdAt: '2031-05-01T12:00:00Z',
    likeCount: 0,
    likedByMe: false,
    replyCount: 0,
    isElementOwner: false,
    canDelete: true,
    ...details,
  }
}
