import type {ImpressionRecord} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {onAppStateChange} from '@/platform/device'

const FLUSH_AT = 50
const FLUSH_DELAY_MS = 5_000
const MAX_PER_REQUEST = 200

/** Each record belongs to the user who was signed in when it was made. */
let queue: {userId: string; record: ImpressionRecord}[] = []
let timer: ReturnType<typeof setTimeout> | undefined

onAppStateChange(isActive => {
  if (!isActive) flushImpressions()
})

export function queueImpressions(records: readonly ImpressionRecord[]) {
  const userId = useSessionStore.getState().user?.id
  if (!userId || records.length === 0) return
  queue.push(...records.map(record => ({userId, record})))

  if (queue.length >= FLUSH_AT) flushImpressions()
  else timer ??= setTimeout(flushImpressions, FLUSH_DELAY_MS)
}

/** Sends what the present user has seen. What gets lost on the way is not missed. */
function flushImpressions() {
  clearTimeout(timer)
  timer = undefined
  const userId = useSessionStore.getState().user?.id
  const records = queue.filter(entry => entry.userId === userId).map(({record}) => record)
  queue = []

  for (let start = 0; start < records.length; start += MAX_PER_REQUEST) {
    const batch = records.slice(start, start + MAX_PER_REQUEST)
    repositories.element.recordImpressions(batch).catch(() => {})
  }
}
