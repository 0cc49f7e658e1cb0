import type {ElementComment, ElementEngagement} from '@/data/repositories/records/comments'
import {aComment} from '@/data/repositories/testing/aComment'
import {seededChance} from '@/platform/testing/seededRandom'
import {
  type CommentThread,
  NEW_THREAD,
  shownDiscussion,
  type ThreadEvent,
  threadAfter,
  type Wish,
} from './commentThread'
import {repliesTo, type ShownComment} from './discussion'

const RUNS = 3000
const STEPS = 60
const PAGE_SIZE = 3

/** Knows every comment; the later written, the higher its number. */
class Service {
  private comments: ElementComment[] = []
  private lastNumber = 100

  constructor() {
    for (let count = 0; count < 8; count++) this.create(null)
    for (let count = 0; count < 14; count++) this.create(this.comments[count % 3]?.id ?? null)
  }

  create(parentId: string | null): ElementComment {
    if (parentId && !this.find(parentId)) throw new Error('Gone')
    const comment = aComment(`${++this.lastNumber}`, {parentId})
    this.comments.push(comment)
    return {...comment}
  }

  delete(id: string) {
    this.comments = this.comments.filter(comment => comment.id !== id && comment.parentId !== id)
  }

  like(id: string, likedByMe: boolean) {
    const comment = this.find(id)
    if (!comment) throw new Error('Gone')
    comment.likeCount += Number(likedByMe) - Number(comment.likedByMe)
    comment.likedByMe = likedByMe
    return {likedByMe, likeCount: comment.likeCount}
  }

  engagement(): ElementEngagement {
    const counts = {viewCount: 0, saveCount: 0, downloadCount: 0, shareCount: 0}
    const commentCount = this.comments.length
    return {elementId: 'lamp', createdAt: '2031-05-01', ...counts, commentCount}
  }

  topComments() {
    return this.under(null).toReversed()
  }

  under(topId: string | null) {
    return this.comments
      .filter(({parentId}) => parentId === topId)
      .map(comment => ({...comment, replyCount: this.countReplies(comment.id)}))
  }

  private countReplies(topId: string) {
    return this.comments.filter(({parentId}) => parentId === topId).length
  }

  private find(id: string) {
    return this.comments.find(comment => comment.id === id)
  }
}

/** Cursors name the last comment read, so that pages stay whole while others come and go. */
function pageAfter(cursor: string | null, list: ElementComment[], isNewestFirst: boolean) {
  const rest = list.filter(({id}) => !cursor || (isNewestFirst ? id < cursor : id > cursor))
  const items = rest.slice(0, PAGE_SIZE)
  return {items, nextCursor: rest.length > PAGE_SIZE ? (items.at(-1)?.id ?? null) : null}
}

/** The service hears of everything in order; its answers arrive as chance wants. */
class Phone {
  thread: CommentThread = NEW_THREAD
  answers: (() => void)[] = []
  private number = 0

  constructor(
    private readonly service: Service,
    private readonly chance: ReturnType<typeof seededChance>,
  ) {
    this.open()
  }

  get shown() {
    return shownDiscussion(this.thread)
  }

  private tell(event: ThreadEvent) {
    this.thread = threadAfter(this.thread, event)
  }

  private ask(request: () => ThreadEvent, failure: ThreadEvent) {
    let answer = failure
    try {
      if (this.chance(5) > 0) answer = request()
    } catch {
      // Refused by the service.
    }
    this.answers.push(() => this.tell(answer))
  }

  open() {
    const opening = ++this.number
    const {service} = this
    this.tell({type: 'opened', opening})
    const page = pageAfter(null, service.topComments(), true)
    const engagement = service.engagement()
    this.answers.push(() => this.tell({type: 'loaded', opening, engagement, page}))
  }

  loadMore() {
    const {opening, agreed, isLoadingMore} = this.thread
    const {nextCursor} = agreed
    if (!nextCursor || isLoadingMore) return
    this.tell({type: 'moreAsked'})
    this.ask(
      () => {
        const page = pageAfter(nextCursor, this.service.topComments(), true)
        return {type: 'moreLoaded', opening, page}
      },
      {type: 'moreFailed', opening},
    )
  }

  loadReplies(topId = this.pick(this.shown.comments)?.id) {
    if (!topId) return
    const {opening, agreed} = this.thread
    const {isLoading, isLoaded, nextCursor} = repliesTo(agreed, topId)
    if (isLoading || (isLoaded && !nextCursor)) return
    this.tell({type: 'repliesAsked', topId})
    this.ask(
      () => {
        const page = pageAfter(nextCursor, this.service.under(topId), false)
        return {type: 'repliesLoaded', opening, topId, page}
      },
      {type: 'repliesFailed', opening, topId},
    )
  }

  send() {
    const {changes, status} = this.thread
    if (status !== 'ready' || changes.some(({kind}) => kind === 'send')) return
    const answered = this.chance(2) ? this.pickAny() : undefined
    const parentId = answered ? (answered.parentId ?? answered.id) : null
    const comment = {...aComment('sending', {parentId}), pending: true as const}
    this.change({kind: 'send', comment}, () => ({comment: this.service.create(parentId)}))
  }

  like() {
    const comment = this.pickAny()
    if (!comment) return
    const liked = !comment.likedByMe
    this.change({kind: 'like', comment, liked}, () => ({
      likes: this.service.like(comment.id, liked),
    }))
  }

  delete() {
    const comment = this.pickAny()
    if (!comment) return
    this.change({kind: 'delete', comment}, () => {
      this.service.delete(comment.id)
      return {}
    })
  }

  private change(wish: Wish, request: () => Partial<Extract<ThreadEvent, {type: 'agreed'}>>) {
    const changeId = ++this.number
    this.tell({type: 'changed', change: {...wish, changeId}})
    this.ask(() => ({...request(), type: 'agreed', changeId}), {type: 'refused', changeId})
  }

  hear() {
    const [answer] = this.answers.splice(this.chance(this.answers.length), 1)
    answer?.()
  }

  private pickAny() {
    return this.pick(this.everything().filter(({pending}) => !pending))
  }

  private pick(comments: readonly ShownComment[]) {
    return comments[this.chance(comments.length)]
  }

  everything() {
    const {comments, replies} = this.shown
    const lists = Object.values(replies).flatMap(({items, own}) => [...items, ...own])
    return [...comments, ...lists]
  }

  /** Reads on to the end, with all answers in. */
  settle() {
    for (let round = 0; round < 200; round++) {
      while (this.answers.length > 0) this.hear()
      this.loadMore()
      for (const {id} of this.shown.comments) this.loadReplies(id)
    }
  }
}

const HAPPENINGS: readonly ((phone: Phone) => void)[] = [
  phone => phone.loadMore(),
  phone => phone.loadReplies(),
  phone => phone.loadReplies(),
  phone => phone.send(),
  phone => phone.send(),
  phone => phone.like(),
  phone => phone.like(),
  phone => phone.delete(),
  ...Array.from({length: 6}, () => (phone: Phone) => phone.hear()),
]

it('ends with what the service has, whatever is refused and whatever overtakes what', () => {
  for (let seed = 1; seed <= RUNS; seed++) {
    const chance = seededChance(seed)
    const service = new Service()
    const phone = new Phone(service, chance)
    for (let step = 0; step < STEPS; step++) {
      if (chance(30) === 0) phone.open()
      else HAPPENINGS[chance(HAPPENINGS.length)]?.(phone)
      const ids = phone.everything().map(({id}) => id)
      if (new Set(ids).size < ids.length) throw new Error(`Seed ${seed}, step ${step}: twice`)
    }
    phone.settle()

    const {comments, engagement} = phone.shown
    const replies = comments.map(({id}) => {
      const {items, own} = repliesTo(phone.shown, id)
      return [...items, ...own]
    })
    expect({seed, comments, replies, engagement}).toEqual({
      seed,
      comments: service.topComments(),
      replies: service.topComments().map(({id}) => service.under(id)),
      engagement: service.engagement(),
    })
  }
})
