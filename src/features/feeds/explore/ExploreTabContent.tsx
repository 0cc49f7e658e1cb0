import {useTranslation} from 'react-i18next'
import {Text} from 'react-native'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useTabListReselect} from '@/platform/tab-bar/useTabListReselect'
import {createStyles} from '@/platform/theme'
import {FeedErrorState, MasonrySkeleton, useOthersElements} from '@/ui/feed'
import {useImpressionTracking} from '@/ui/impressions'
import {FeedGrid} from '../FeedGrid'
import type {FeedPage} from '../FeedPage'
import {useOpenElement} from '../useOpenElement'
import {useChannelElements, useExploreCategoryElements} from './useExploreElements'

const PAGE_SIZE = 40

type ExploreTabContentProps = FeedPage & {
  /** The channel's key, or the id of an explore category. */
  tabKey: string
  /** Only for the channels that the service fills itself. */
  channel?: string
}

export function ExploreTabContent({tabKey, channel, pagerActive, ...grid}: ExploreTabContentProps) {
  const category = useExploreCategoryElements({
    categoryId: tabKey,
    enabled: !channel,
    pageSize: PAGE_SIZE,
  })
  const channelElements = useChannelElements({channel, pageSize: PAGE_SIZE})
  const source = channel ? channelElements : category

  const elements = useOthersElements(source.elements)
  const isLookingFurther = useLookFurther(source, elements.length === 0)
  const {scrollY} = useTabListReselect({...grid, pagerActive, refresh: source.refresh})
  const openElement = useOpenElement({
    elements,
    feed: source,
    source: INTERACTION_SOURCE.Explore,
    contextId: tabKey,
  })
  const viewabilityPairs = useImpressionTracking<ElementTileItem>({
    enabled: pagerActive,
    userInteractionSource: INTERACTION_SOURCE.Explore,
    contextId: tabKey,
  })

  if (source.error && !source.fetching && elements.length === 0) {
    return <FeedErrorState topInset={grid.headerHeight} onRetry={source.refresh} />
  }
  const isEmptyChannel = channel !== undefined && !source.fetching && !isLookingFurther
  return (
    <FeedGrid
      {...grid}
      elements={elements}
      attribution={{source: INTERACTION_SOURCE.Explore, contextId: tabKey}}
      onPressElement={openElement}
      isRefreshing={source.isPullingToRefresh}
      onRefresh={source.refresh}
      onEndReached={source.loadMore}
      scrollY={scrollY}
      viewabilityPairs={viewabilityPairs}
      emptyView={isEmptyChannel ? <EmptyChannel /> : <MasonrySkeleton />}
    />
  )
}

function EmptyChannel() {
  const {t} = useTranslation()
  const styles = useStyles()
  return <Text style={styles.empty}>{t('home.channelEmpty')}</Text>
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  empty: {
    ...typography.body.sm,
    marginTop: 80,
    paddingHorizontal: spacing.xl,
    textAlign: 'center',
    color: colors.tertiary,
  },
}))
