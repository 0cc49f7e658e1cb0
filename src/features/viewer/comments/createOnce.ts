import type {ElementComment} from '@/data/repositories/records/comments'
import {repositories} from '@/data/repositories/repositories'
import {getStorage} from '@/platform/storage'
import type {ShownComment} from './thread/discussion'

const {comments} = repositories

/** By comment: when it was first sent, while it may have arrived without an answer. */
const unanswered = getStorage('unanswered-comments')

/** The phone's clock and the service's differ a little. */
const TOLERANCE_MS = 60_000

/** The service would take a second try for another comment, so a look comes first. */
export async function createOnce(comment: ShownComment, replyToId?: string) {
  const {elementId, authorId, body} = comment
  const name = JSON.stringify([authorId, elementId, replyToId, body])

  const sentAt = unanswered.getNumber(name)
  if (sentAt !== undefined) {
    const arrived = (await readBeside(comment)).find(
      other =>
        other.authorId === authorId &&
        other.body === body &&
        Date.parse(other.createdAt) > sentAt - TOLERANCE_MS,
    )
    unanswered.remove(name)
    if (arrived) return arrived
  }

  unanswered.set(name, Date.now())
  const created = await comments.createComment(elementId, body, replyToId)
  unanswered.remove(name)
  return created
}

/** The newest comments, or all replies, as these begin with the oldest. */
async function readBeside({elementId, parentId}: ShownComment): Promise<ElementComment[]> {
  if (parentId === null) return (await comments.listComments(elementId)).items
  const replies: ElementComment[] = []
  let cursor: string | null | undefined
  do {
    const page = await comments.listReplies(parentId, cursor)
    replies.push(...page.items)
    cursor = page.nextCursor
  } while (cursor)
  return replies
}
