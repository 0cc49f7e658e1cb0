import type {Change} from './change'
import {UNKNOWN} from './entity'
import type {Contents} from './entityStore'
import type {Records, Undo} from './records'

type Layer = {
  readonly change: Change
  undo: Undo
}

type SettledChange = {
  readonly change: Change
  readonly settledAt: number
}

/** `askedAt` tells that an answer has come beneath the change, and when it was asked for. */
type Make = (change: Change, askedAt?: number) => void

/** What the user changes, laid over what the service has told. */
export class Layers {
  /** Mutations under way, with their expected outcome. */
  private layers: Layer[] = []
  /** Mutations that the service has made, though answers on their way may not know of them. */
  private settled: SettledChange[] = []

  constructor(
    private readonly records: Records,
    private readonly make: Make,
  ) {}

  get areEmpty() {
    return this.layers.length === 0 && this.settled.length === 0
  }

  find(mutation: number): Change | undefined {
    return this.layers.find(({change}) => change.operation.key === mutation)?.change
  }

  add(change: Change) {
    this.layers.push({change, undo: this.records.record(() => this.make(change))})
  }

  /** Makes the change for good, beneath those still under way. */
  settle(change: Change) {
    this.lift()
    this.layers = this.layers.filter(layer => layer.change !== change)
    const undo = this.records.record(() => this.make(change))
    if (undo.size > 0) this.settled.push({change, settledAt: this.records.clock})
    this.lower()
  }

  /** Takes in an answer beneath everything that was changed since it was asked for. */
  takeIn(write: () => Contents, askedAt: number): Contents {
    this.lift()
    const contents = write()
    for (const {change, settledAt} of this.settled) {
      if (askedAt < settledAt) this.makeAgain(change, contents, askedAt)
    }
    this.lower(askedAt)
    return contents
  }

  forgetSettled(isForgotten: (settledAt: number) => boolean) {
    this.settled = this.settled.filter(({settledAt}) => !isForgotten(settledAt))
  }

  /** Elsewhere than in the answer, and in what was unknown until now, the change is there already. */
  private makeAgain(change: Change, {entities}: Contents, askedAt: number) {
    const undo = this.records.record(() => this.make(change, askedAt))
    for (const entity of entities) undo.delete(entity)
    for (const [entity, fields] of undo) if (fields === UNKNOWN) undo.delete(entity)
    this.records.takeBack(undo)
  }

  private lift() {
    for (const {undo} of [...this.layers].reverse()) this.records.takeBack(undo)
  }

  private lower(askedAt?: number) {
    for (const layer of this.layers) {
      layer.undo = this.records.record(() => this.make(layer.change, askedAt))
    }
  }
}
