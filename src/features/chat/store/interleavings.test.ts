import type {ChatMessage} from '@/data/repositories/records/chat'
import {aMessage} from '@/data/repositories/testing/aMessage'
import {seededChance} from '@/platform/testing/seededRandom'
import {withEdit} from './edits'
import {localCopyOf, withLocalCopy, withSendFailed} from './localCopies'
import {isConfirmed} from './mergeMessages'
import {hasReacted, type OwnReaction, withReaction} from './reactions'
import {
  type ChatThreadState,
  EMPTY_THREAD,
  oldestSeq,
  reopened,
  withChange,
  withEvent,
  withNewestPage,
  withOlderPage,
  withoutOwnReaction,
  withOwnReaction,
  withSentMessage,
} from './thread'

const RUNS = 3000
const STEPS = 120
const PAGE_SIZE = 5
const EMOJIS = ['❤️', '👍']

type Change = (message: ChatMessage) => ChatMessage

/** Is answered by the service at one moment and arrives at a later one. */
type Question = {reach: () => () => void; arrive?: () => void; fail: () => void; after?: Question}

/** Two phones in one conversation: questions, answers and events travel as long as chance wants. */
class World {
  messages: ChatMessage[] = []
  phones = ['ann', 'bo'].map(userId => new Phone(this, userId))
  private edits = 0

  constructor(readonly chance: (below: number) => number) {
    for (let seq = 1; seq <= 12; seq++) this.messages.unshift(aMessage(seq))
  }

  tell(message: ChatMessage) {
    this.messages = this.messages.some(({id}) => id === message.id)
      ? this.messages.map(known => (known.id === message.id ? message : known))
      : [message, ...this.messages]
    for (const phone of this.phones) if (phone.isListening) phone.events.push(message)
    return message
  }

  /** The same message however often it is sent. */
  post(senderId: string, clientId: string) {
    const sent = this.messages.find(message => message.clientId === clientId)
    return sent ?? this.tell(aMessage(this.messages.length + 1, {senderId, clientId}))
  }

  change(id: string, change: (message: ChatMessage) => ChatMessage) {
    const message = this.messages.find(known => known.id === id)
    if (!message || message.deletedAt) throw new Error('Nothing to change')
    return this.tell(change(message))
  }

  newEdit(): Change {
    const number = ++this.edits
    const edit = {
      body: `Edit ${number}`,
      editedAt: `2031-05-02T${1e6 + number}`,
      mentionUserIds: [],
    }
    return message => withEdit(message, edit)
  }

  page(before: string | null) {
    const start = before ? this.messages.findIndex(({id}) => id === before) + 1 : 0
    const items = this.messages.slice(start, start + PAGE_SIZE)
    const isLast = start + PAGE_SIZE >= this.messages.length
    return {items, nextCursor: isLast ? null : (items.at(-1)?.id ?? null)}
  }

  pick<Item>(items: readonly Item[]): Item | undefined {
    return items[this.chance(items.length)]
  }
}

class Phone {
  thread = EMPTY_THREAD
  isListening = false
  hasMissedEvents = false
  events: ChatMessage[] = []
  questions: Question[] = []
  private lastReaction: Question | undefined
  private moment = 0
  private sends = 0

  constructor(
    private readonly world: World,
    private readonly userId: string,
  ) {}

  private ask<Answer>(
    answerOf: () => Answer,
    takeOver: (answer: Answer) => (thread: ChatThreadState) => ChatThreadState,
    fail: (thread: ChatThreadState) => ChatThreadState = thread => thread,
  ) {
    const question: Question = {
      reach: () => {
        const answer = answerOf()
        return () => this.update(takeOver(answer))
      },
      fail: () => this.update(fail),
    }
    this.questions.push(question)
    return question
  }

  private update(change: (thread: ChatThreadState) => ChatThreadState) {
    this.thread = change(this.thread)
  }

  reload() {
    const askedAt = ++this.moment
    this.ask(
      () => this.world.page(null),
      page => thread => withNewestPage(thread, page, askedAt),
    )
  }

  loadOlder() {
    const {nextCursor} = this.thread
    if (!nextCursor) return
    const question = {askedAt: ++this.moment, oldest: oldestSeq(this.thread)}
    this.ask(
      () => this.world.page(nextCursor),
      page => thread => withOlderPage(thread, page, question),
    )
  }

  send(clientId = `${this.userId}-${++this.sends}`) {
    const copy = localCopyOf({
      conversationId: 'chat',
      senderId: this.userId,
      body: 'Hello',
      clientId,
      createdAt: '2031-05-02',
      imageUri: null,
      replyTo: null,
      mentionUserIds: [],
    })
    this.update(thread => withLocalCopy(thread, copy))
    this.ask(
      () => this.world.post(this.userId, clientId),
      message => thread => withSentMessage(thread, message),
      thread => withSendFailed(thread, clientId),
    )
  }

  sendAgain() {
    const failed = this.thread.items.filter(({status}) => status === 'failed')
    for (const {clientId} of failed) this.send(clientId ?? '')
  }

  /** What the service agrees to happens here too. */
  private askForChange(messageId: string, changeOf: () => Change, own?: OwnReaction) {
    return this.ask(
      () => {
        const change = changeOf()
        this.world.change(messageId, change)
        return change
      },
      change => thread => {
        const changed = withChange(thread, messageId, change, ++this.moment)
        return own ? withoutOwnReaction(changed, own) : changed
      },
      thread => (own ? withoutOwnReaction(thread, own) : thread),
    )
  }

  edit() {
    const message = this.pickMessage()
    if (message) this.askForChange(message.id, () => this.world.newEdit())
  }

  retract() {
    const message = this.pickMessage()
    const retracted = {deletedAt: '2031-05-03', body: '', reactions: []}
    if (message) this.askForChange(message.id, () => known => ({...known, ...retracted}))
  }

  react() {
    const message = this.pickMessage()
    const emoji = this.world.pick(EMOJIS)
    if (!message || !emoji || message.deletedAt) return
    const isOn = !hasReacted(message, emoji, this.userId)
    const own: OwnReaction = {messageId: message.id, emoji, userId: this.userId, isOn}
    this.update(thread => withOwnReaction(thread, own))
    const question = this.askForChange(message.id, () => known => withReaction(known, own), own)
    question.after = this.lastReaction
    this.lastReaction = question
  }

  private pickMessage() {
    return this.world.pick(this.thread.items.filter(isConfirmed))
  }

  open() {
    this.update(thread => reopened(thread, ++this.moment))
    this.reload()
  }

  listen() {
    if (this.isListening) return
    this.isListening = true
    this.reload()
  }

  /** What was on its way is lost. */
  breakOff() {
    this.isListening = false
    this.hasMissedEvents = true
    this.events = []
  }

  hearEvent() {
    const message = this.events.shift()
    if (message) this.update(thread => withEvent(thread, message, ++this.moment))
  }

  /** One question gets a step further: to the service, back, or into nowhere. */
  travel(isSafe = false) {
    const question = this.world.pick(this.questions)
    if (!question || (question.after && this.questions.includes(question.after))) return
    const isLost = !isSafe && this.world.chance(8) === 0
    try {
      if (isLost) throw new Error('Lost')
      if (!question.arrive) {
        question.arrive = question.reach()
        return
      }
      question.arrive()
    } catch {
      question.fail()
    }
    this.questions = this.questions.filter(other => other !== question)
  }
}

const HAPPENINGS = [
  (phone: Phone) => phone.send(),
  (phone: Phone) => phone.sendAgain(),
  (phone: Phone) => phone.edit(),
  (phone: Phone) => phone.retract(),
  (phone: Phone) => phone.react(),
  (phone: Phone) => phone.react(),
  (phone: Phone) => phone.reload(),
  (phone: Phone) => phone.loadOlder(),
  (phone: Phone) => phone.loadOlder(),
  (phone: Phone) => phone.open(),
  (phone: Phone) => phone.listen(),
  (phone: Phone) => phone.breakOff(),
  ...Array.from({length: 8}, () => (phone: Phone) => phone.travel()),
  ...Array.from({length: 6}, () => (phone: Phone) => phone.hearEvent()),
]

function faultOf({items, unbrokenTo}: ChatThreadState) {
  const keys = new Set(items.map(({id, clientId}) => clientId ?? id))
  if (keys.size < items.length) return 'something twice'
  const seqs = items.filter(isConfirmed).map(({seq}) => seq)
  if (seqs.some((seq, index) => seq <= (seqs[index + 1] ?? 0))) return 'wrong order'
  const row = seqs.filter(seq => seq <= unbrokenTo)
  return row.some((seq, index) => seq !== unbrokenTo - index) ? 'a hole' : undefined
}

it('ends with what the service has, whatever overtakes what on the way', () => {
  for (let seed = 1; seed <= RUNS; seed++) {
    const world = new World(seededChance(seed))
    for (const phone of world.phones) phone.listen()
    for (let step = 0; step < STEPS; step++) {
      const phone = world.pick(world.phones)
      if (!phone) continue
      world.pick(HAPPENINGS)?.(phone)
      const fault = faultOf(phone.thread)
      if (fault) throw new Error(`Seed ${seed}, step ${step}: ${fault}`)
    }

    for (const phone of world.phones) {
      phone.listen()
      if (phone.hasMissedEvents || !phone.thread.loaded) phone.open()
    }
    while (world.phones.some(({questions, events}) => questions.length + events.length > 0)) {
      for (const phone of world.phones) {
        phone.travel(true)
        phone.hearEvent()
        if (phone.questions.length === 0) phone.sendAgain()
      }
    }
    for (const {thread} of world.phones) {
      const {length} = thread.items
      expect({seed, items: thread.items}).toEqual({seed, items: world.messages.slice(0, length)})
    }
  }
})
