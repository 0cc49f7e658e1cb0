import {useLookFurther} from '@/data/client/lists/useLookFurther'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {useTabListReselect} from '@/platform/tab-bar/useTabListReselect'
import {FeedEmptyState, FeedErrorState, MasonrySkeleton, useOthersElements} from '@/ui/feed'
import {useImpressionTracking} from '@/ui/impressions'
import {ContactsSync} from '../contacts/ContactsSync'
import {FeedGrid} from '../FeedGrid'
import type {FeedPage} from '../FeedPage'
import {useOpenElement} from '../useOpenElement'
import {useFollowingFeed} from './useFollowingFeed'

/** The page of what people have saved whom the user follows. */
export function FollowingFeed({pagerActive, ...grid}: FeedPage) {
  const {headerHeight} = grid
  const feed = useFollowingFeed()
  const elements = useOthersElements(feed.elements)
  const isEmpty = elements.length === 0
  const isLookingFurther = useLookFurther(feed, isEmpty)
  // The user may follow somebody new.
  useRunOnReturn(feed.revalidate, isEmpty)
  const {scrollY} = useTabListReselect({...grid, pagerActive, refresh: feed.refresh})
  const openElement = useOpenElement({
    elements,
    feed,
    source: INTERACTION_SOURCE.Following,
  })
  const viewabilityPairs = useImpressionTracking<ElementTileItem>({
    enabled: pagerActive,
    userInteractionSource: INTERACTION_SOURCE.Following,
  })

  if (isEmpty) {
    if (feed.isLoadingInitial || isLookingFurther) {
      return <MasonrySkeleton topInset={headerHeight} />
    }
    if (feed.error) return <FeedErrorState topInset={headerHeight} onRetry={feed.refresh} />
  }
  return (
    <FeedGrid
      {...grid}
      elements={elements}
      attribution={{source: INTERACTION_SOURCE.Following}}
      onPressElement={openElement}
      isRefreshing={feed.isPullingToRefresh}
      onRefresh={feed.refresh}
      onEndReached={feed.loadMore}
      scrollY={scrollY}
      viewabilityPairs={viewabilityPairs}
      header={<ContactsSync />}
      emptyView={
        <FeedEmptyState topInset={120} subtitleKey="home.feedEmptyStateSubtitleFollowing" />
      }
    />
  )
}
