import {useMemo} from 'react'
import {View} from 'react-native'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {createStyles} from '@/platform/theme'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {LogoSpinner} from '@/ui/buttons'
import {MasonryBlurHashOverlay, tileHeight} from '@/ui/elements'
import {FeedErrorState, MasonrySkeleton, useTileRenderer, useOthersElements} from '@/ui/feed'
import {tilePrefetchSource} from '@/ui/images'
import {useImpressionTracking} from '@/ui/impressions'
import {Masonry, useScrollAheadImagePrefetch} from '@/ui/lists'
import {useOpenInViewer} from '@/ui/opening'
import {EmptyResults} from './EmptyResults'
import {useExploreSearchElements} from './useExploreSearch'

type ElementsTabProps = {
  searchTerm: string
  searchColor?: string | null
  bottomInset: number
  /** The page is the one that the pager shows. */
  isActive: boolean
  onLongPressElement: (elementId: string) => void
}

export function ElementsTab({
  searchTerm,
  searchColor,
  bottomInset,
  isActive,
  onLongPressElement,
}: ElementsTabProps) {
  const styles = useStyles()
  const search = useExploreSearchElements({searchTerm, searchColor})
  const elements = useOthersElements(search.elements)
  const isLookingFurther = useLookFurther(search, elements.length === 0)
  const openInViewer = useOpenInViewer({
    elements,
    loadMore: search.fetchMore,
    hasMore: search.hasNextPage,
    userInteractionSource: INTERACTION_SOURCE.Search,
  })
  const renderTile = useTileRenderer(
    openInViewer,
    useSteadyCallback(({id}: ElementTileItem) => onLongPressElement(id)),
  )
  const viewabilityPairs = useElementsInView(elements, isActive)

  if (elements.length === 0) {
    if (search.fetching || isLookingFurther) return <MasonrySkeleton />
    if (search.error) return <FeedErrorState onRetry={search.refresh} />
    return <EmptyResults titleKey="explore.searchElementsEmptyTitle" />
  }
  const content = {paddingTop: 2, paddingBottom: bottomInset}
  return (
    <View style={styles.page}>
      <Masonry
        testID="search-elements"
        items={elements}
        heightOf={tileHeight}
        renderTile={renderTile}
        viewabilityPairs={viewabilityPairs}
        onEndReached={search.fetchMore}
        keyboardDismissMode="on-drag"
        contentContainerStyle={content}
        footer={search.isFetchingMore ? <LogoSpinner style={styles.spinner} /> : null}
      />
      {search.fetching && !search.isFetchingMore ? (
        <MasonryBlurHashOverlay
          elements={elements}
          contentContainerStyle={content}
          overlayElevation={2}
        />
      ) : null}
    </View>
  )
}

/** Loads the pictures ahead of the user, and tells the service what was seen. */
function useElementsInView(elements: readonly ElementTileItem[], isActive: boolean) {
  const prefetchAhead = useScrollAheadImagePrefetch(elements, {getUri: tilePrefetchSource})
  const impressions = useImpressionTracking<ElementTileItem>({
    enabled: isActive && elements.length > 0,
    userInteractionSource: INTERACTION_SOURCE.Search,
  })
  return useMemo(() => {
    const [seen] = impressions
    return seen ? [...impressions, {...seen, onViewableItemsChanged: prefetchAhead}] : impressions
  }, [impressions, prefetchAhead])
}

const useStyles = createStyles(({spacing}) => ({
  page: {flex: 1},
  spinner: {alignSelf: 'center', marginVertical: spacing.lg},
}))
