import {useMemo, useRef, useState} from 'react'
import {repositories} from '@/data/repositories/repositories'

/** A user who has seen nothing for so long wants to know why. */
const PATIENCE_MS = 1_000

/** After a failure, asks the service whether it can fill the feed, and if so tries again. */
export function useFeedRepair(userId: string) {
  /** Each refresh by the user begins a new one, in which older answers no longer count. */
  const generation = useRef(0)
  const mayRepair = useRef(true)
  /** What failed may be there in a moment. */
  const [isRepairing, setRepairing] = useState(false)

  const actions = useMemo(() => {
    async function repair(tryAgain: () => void) {
      if (!userId) return
      const startedIn = generation.current
      setRepairing(true)
      const patience = setTimeout(() => setRepairing(false), PATIENCE_MS)
      try {
        const {status} = await repositories.feed.ensureForYouFeedReady()
        if (status === 'ready' && generation.current === startedIn) tryAgain()
      } finally {
        clearTimeout(patience)
        setRepairing(false)
      }
    }
    const always = (tryAgain: () => void) => void repair(tryAgain).catch(() => {})

    return {
      always,
      /** Not again before the user refreshes. */
      once(tryAgain: () => void) {
        if (!mayRepair.current) return
        mayRepair.current = false
        always(tryAgain)
      },
      allowAgain() {
        generation.current += 1
        mayRepair.current = true
      },
    }
  }, [userId])

  return {...actions, isRepairing}
}
