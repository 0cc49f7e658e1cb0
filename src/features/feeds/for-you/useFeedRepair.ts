import {useMemo, useRef} from 'react'
import {repositories} from '@/data/repositories/repositories'

/** After a failure, asks the service whether it can fill the feed, and if so tries again. */
export function useFeedRepair(userId: string) {
  /** Each refresh by the user begins a new one, in which older answers no longer count. */
  const generation = useRef(0)
  const mayRepair = useRef(true)

  return useMemo(() => {
    async function repair(tryAgain: () => void) {
      if (!userId) return
      const startedIn = generation.current
      const {status} = await repositories.feed.ensureForYouFeedReady()
      if (status === 'ready' && generation.current === startedIn) tryAgain()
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
}
