import type {ReactNode} from 'react'
import {Text, View} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {ElementList} from '@/data/repositories/useElementList'
import {MoveToClusterSheet, useElementMoveLongPress} from '@/features/clusters'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {createStyles} from '@/platform/theme'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {ElementGrid, InPlaceOfElements} from '@/ui/feed'
import {GRID_PREFETCH_START_INDEX, tilePrefetchSource} from '@/ui/images'
import {useImagePrefetch} from '@/ui/lists'
import {useOpenInViewer} from '@/ui/opening'
import {readFirst} from '@/ui/top-layer'

type OwnElementGridProps = {
  list: ElementList
  title: string
  /** Below the title. */
  count: string | null
  /** When there is truly nothing. */
  emptyView: ReactNode
  viewerSource?: ElementViewerSource
}

/** A page full of elements that concern the signed-in user alone, under a title. */
export function OwnElementGrid({list, title, count, emptyView, viewerSource}: OwnElementGridProps) {
  const styles = useStyles()
  const {elements} = list
  const save = useElementMoveLongPress()
  const openInViewer = useOpenInViewer({
    elements,
    loadMore: list.fetchMore,
    hasMore: list.hasNextPage,
    source: viewerSource,
  })
  useImagePrefetch(elements, {
    startIndex: GRID_PREFETCH_START_INDEX,
    getUri: tilePrefetchSource,
  })

  return (
    <>
      <ElementGrid
        headerHeight={0}
        elements={elements}
        onPressElement={openInViewer}
        onLongPressElement={useSteadyCallback(({id}: ElementTileItem) =>
          save.onLongPressElement(id),
        )}
        isRefreshing={list.isPullingToRefresh}
        onRefresh={list.refresh}
        onEndReached={list.fetchMore}
        header={
          <View style={styles.header}>
            <Text ref={readFirst} role="heading" style={styles.title}>
              {title}
            </Text>
            <Text style={styles.count}>{count ?? ' '}</Text>
          </View>
        }
        emptyView={
          <InPlaceOfElements
            list={list}
            emptyView={<View style={styles.empty}>{emptyView}</View>}
          />
        }
      />
      <MoveToClusterSheet {...save.sheetProps} />
    </>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  header: {alignItems: 'center', gap: spacing.xxs, padding: spacing.md, paddingBottom: spacing.xl},
  title: {...typography.headingLarge, textAlign: 'center', color: colors.primary},
  count: {...typography.regular, textAlign: 'center', color: colors.tertiary},
  empty: {paddingVertical: 120},
}))
