export type ChangeOutcome = 'saved' | 'refused' | 'dropped'

type ChangeQueueOptions<Value> = {
  /** Changes wait for it, as they build on what it finds out; if it fails, they are refused. */
  prepare?: () => Promise<void>
  /** Gives what the answer changes in the value that the service was known to have. */
  send: (value: Value) => Promise<(known: Value) => Value>
  show: (value: Value) => void
}

/**
 * For a value that is shown as the user wants it before the service has agreed. Changes are sent
 * one after another, and a refused one is taken back without those made since.
 */
export function createChangeQueue<Value>(
  start: Value,
  {prepare, send, show}: ChangeQueueOptions<Value>,
) {
  type Change = (value: Value) => Value
  let confirmed = start
  let waiting: readonly Change[] = []
  let lastOutcome: Promise<unknown> = Promise.resolve()
  /** For each question under way, what was saved since it was asked. */
  const questions = new Set<Change[]>()

  function showWanted() {
    show(waiting.reduce((value, change) => change(value), confirmed))
  }

  async function save(change: Change): Promise<ChangeOutcome> {
    if (!waiting.includes(change)) return 'dropped'
    let outcome: ChangeOutcome = 'refused'
    let takeOver: Change = known => known
    try {
      await prepare?.()
      if (!waiting.includes(change)) return 'dropped'
      takeOver = await send(change(confirmed))
      outcome = 'saved'
    } catch {
      // The value shown below no longer has the change.
    }
    if (waiting.includes(change)) {
      if (outcome === 'saved') for (const saved of questions) saved.push(change)
      confirmed = takeOver(confirmed)
      waiting = waiting.filter(other => other !== change)
      showWanted()
    }
    return outcome
  }

  return {
    change(change: Change): Promise<ChangeOutcome> {
      waiting = [...waiting, change]
      showWanted()
      const outcome = lastOutcome.then(() => save(change))
      lastOutcome = outcome
      return outcome
    },

    /** Takes over what the service says it has; changes under way go on top of it. */
    confirm(update: Change) {
      confirmed = update(confirmed)
      showWanted()
    },

    /** The same for an answer that is still to come, and may not know of changes saved meanwhile. */
    async renew(answer: Promise<Change>) {
      const saved: Change[] = []
      questions.add(saved)
      try {
        const update = await answer
        // It may have been the question of another user.
        if (!questions.has(saved)) return
        confirmed = saved.reduce((value, change) => change(value), update(confirmed))
        showWanted()
      } finally {
        questions.delete(saved)
      }
    },

    /** For another user: nothing of the old one's changes is sent or shown any more. */
    restart(value: Value) {
      waiting = []
      questions.clear()
      confirmed = value
      showWanted()
    },
  }
}
