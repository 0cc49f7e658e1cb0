import {useRef, useState} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import type {FeedPage} from '../FeedPage'
import {ForYouFeedContent, type ForYouFeedContentProps} from './ForYouFeedContent'
import {ForYouGuardState} from './ForYouGuardState'
import {useEnsureForYouFeedReady} from './useEnsureForYouFeedReady'
import {useForYouReturnRefresh} from './useForYouReturnRefresh'

type ForYouFeedProps = FeedPage & {
  /** The page shows, and no other screen covers it. */
  isActive: boolean
  onRevealHeader: () => void
}

/** The first page of the home screen. It starts anew when the user comes back after a while. */
export function ForYouFeed({isActive, onRevealHeader, ...page}: ForYouFeedProps) {
  const userId = useCurrentUser()?.id ?? 'signed-out'
  const [reloadCount, setReloadCount] = useState(0)
  const isFirstPageMissing = useRef(false)

  useForYouReturnRefresh({
    isActive,
    isActivePage: page.pagerActive,
    isFirstPageMissing: () => isFirstPageMissing.current,
    onReload() {
      onRevealHeader()
      setReloadCount(count => count + 1)
    },
  })

  return (
    <ForYouFeedGuard
      key={`${userId}:${reloadCount}`}
      {...page}
      isReturnReload={reloadCount > 0}
      onFirstPageMissing={isMissing => {
        isFirstPageMissing.current = isMissing
      }}
    />
  )
}

function ForYouFeedGuard(content: ForYouFeedContentProps) {
  const {hasReadyOnce, status, retry} = useEnsureForYouFeedReady(content.pagerActive)

  if (!hasReadyOnce && status === 'repairing') {
    return <ForYouGuardState topInset={content.headerHeight} status={status} onRetry={retry} />
  }
  return <ForYouFeedContent {...content} />
}
