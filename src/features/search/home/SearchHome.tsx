import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import type {ScrollHandlerProcessed} from 'react-native-reanimated'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {MoveToClusterSheet, useElementMoveLongPress} from '@/features/clusters'
import {useElementHistory} from '@/features/profile'
import {createStyles} from '@/platform/theme'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {EmptyText} from '@/ui/chrome'
import {tileHeight} from '@/ui/elements'
import {FeedErrorState, useTileRenderer, useVisibleElements} from '@/ui/feed'
import {Masonry} from '@/ui/lists'
import {useOpenInViewer} from '@/ui/opening'
import {RecentSearches} from './RecentSearches'

type SearchHomeProps = {
  recentTerms: readonly string[]
  /** The tiles wait for them, as they would push them down. */
  areRecentsLoading: boolean
  onRecentPress: (searchTerm: string) => void
  onForgetRecent: (searchTerm: string) => void
  topInset: number
  bottomInset: number
  /** Of the header that makes room while the list scrolls. */
  scrollHandler: ScrollHandlerProcessed
  onContentSizeChange: () => void
}

/** Where a search starts: what one looked for, and looked at, lately. */
export function SearchHome({
  recentTerms,
  areRecentsLoading,
  onRecentPress,
  onForgetRecent,
  topInset,
  bottomInset,
  scrollHandler,
  onContentSizeChange,
}: SearchHomeProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const history = useElementHistory('views')
  const elements = useVisibleElements(history.elements)
  const isLookingFurther = useLookFurther(history, elements.length === 0)
  const openInViewer = useOpenInViewer({
    elements,
    loadMore: history.fetchMore,
    hasMore: history.hasNextPage,
  })
  const {onLongPressElement, sheetProps} = useElementMoveLongPress()
  const renderTile = useTileRenderer(
    openInViewer,
    useSteadyCallback(({id}: ElementTileItem) => onLongPressElement(id)),
  )

  return (
    <>
      <Masonry
        items={areRecentsLoading ? NO_ELEMENTS : elements}
        heightOf={tileHeight}
        renderTile={renderTile}
        header={
          recentTerms.length > 0 ? (
            <RecentSearches
              searchTerms={recentTerms}
              onPress={onRecentPress}
              onForget={onForgetRecent}
            />
          ) : null
        }
        emptyView={
          areRecentsLoading ||
          history.isLoadingInitial ||
          isLookingFurther ? null : history.error ? (
            <View style={styles.failure}>
              <FeedErrorState onRetry={history.refresh} />
            </View>
          ) : (
            <EmptyText text={t('history.viewEmpty')} />
          )
        }
        onEndReached={history.fetchMore}
        scrollHandlers={[scrollHandler]}
        scrollEventThrottle={16}
        onContentSizeChange={onContentSizeChange}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{paddingTop: topInset, paddingBottom: bottomInset}}
      />
      <MoveToClusterSheet {...sheetProps} />
    </>
  )
}

const NO_ELEMENTS: readonly ElementTileItem[] = []

const useStyles = createStyles(({spacing}) => ({
  failure: {paddingVertical: spacing.xxxxl},
}))
