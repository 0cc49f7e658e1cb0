/** What was missed for less long may be the fault of one request. */
const SHORTEST_ABSENCE_MS = 5000
/** Whatever asks again because the phone is back, too, has its answer by then. */
const PAUSE_MS = 1000

const listeners = new Set<() => void>()
let lastAnswerAt = 0
let wasMissed = false

/** Calls back when the service can be reached again though the phone was online all the while. */
export function onServiceReturn(listener: () => void): () => void {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

export function tellServiceReturn() {
  for (const listener of listeners) listener()
}

/** Phones call themselves online also where nothing gets through: only requests tell. */
export function noteRequest(isAnswered: boolean) {
  const wasAway = wasMissed && Date.now() - lastAnswerAt > SHORTEST_ABSENCE_MS
  wasMissed = !isAnswered
  if (!isAnswered) return
  lastAnswerAt = Date.now()
  if (wasAway) setTimeout(tellServiceReturn, PAUSE_MS)
}
