import {memo, useCallback, useRef, useState} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useIsInFront} from '@/platform/pages/useIsInFront'
import type {FeedPage} from '../FeedPage'
import {ForYouFeedContent, type ForYouFeedContentProps} from './ForYouFeedContent'
import {ForYouGuardState} from './ForYouGuardState'
import {useEnsureForYouFeedReady} from './useEnsureForYouFeedReady'
import {useForYouReturnRefresh} from './useForYouReturnRefresh'

type ForYouFeedProps = FeedPage & {onRevealHeader: () => void}

/** The first page of the home screen. It starts anew when the user comes back after a while. */
export function ForYouFeed({onRevealHeader, ...page}: ForYouFeedProps) {
  const userId = useCurrentUser()?.id ?? 'signed-out'
  const [reloadCount, setReloadCount] = useState(0)
  const isBlank = useRef(false)
  const noteBlank = useCallback((isBlankNow: boolean) => {
    isBlank.current = isBlankNow
  }, [])
  const isInFront = useIsInFront()

  useForYouReturnRefresh({
    isActive: isInFront && page.pagerActive,
    isActivePage: page.pagerActive,
    isBlank: () => isBlank.current,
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
      onBlank={noteBlank}
    />
  )
}

/** Stays as it is while other screens come and go above it. */
const ForYouFeedGuard = memo(function ForYouFeedGuard(content: ForYouFeedContentProps) {
  const {hasReadyOnce, status, retry} = useEnsureForYouFeedReady(content.pagerActive)

  if (!hasReadyOnce && status === 'repairing') {
    return <ForYouGuardState topInset={content.headerHeight} status={status} onRetry={retry} />
  }
  return <ForYouFeedContent {...content} />
})
