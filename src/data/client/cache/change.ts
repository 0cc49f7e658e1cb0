import type {Operation} from '@urql/core'
import type {Answer} from './answer'

type Count = {
  /** Without the change, unless it is included. */
  readonly told: number
  /** The service has counted the change already. */
  readonly isIncluded: boolean
}

/** A mutation, which is made again whenever an answer comes beneath it that may not know of it. */
export class Change {
  private readonly counts = new Map<string, Count>()

  constructor(
    readonly operation: Operation,
    /** By the clock of the records. */
    private readonly sentAt: number,
    /** What the service says to it, or will say if all goes well. */
    public answer: Answer | undefined,
  ) {}

  /**
   * What a count comes to by this change. If an answer has told a new one, it takes a guess whether the
   * service had made the change by then; `askedAt` is when that answer was asked for.
   */
  count(place: string, told: number, difference: number, askedAt?: number): number {
    const before = this.counts.get(place)
    let isIncluded = before?.isIncluded ?? false
    if (askedAt !== undefined && told !== before?.told) {
      const isExpected = before && told === sum(before.told, difference)
      isIncluded = isExpected || askedAt >= this.sentAt
    }
    this.counts.set(place, {told, isIncluded})
    return isIncluded ? told : sum(told, difference)
  }
}

function sum(count: number, difference: number): number {
  return Math.max(0, count + difference)
}
