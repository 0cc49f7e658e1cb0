import {useIsFocused, useNavigation} from '@react-navigation/native'
import {useMemo, useRef, useState} from 'react'
import {type ScrollViewInstance, View} from 'react-native'
import Animated, {useSharedValue} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import type {RouteParams} from '@/platform/routeParams'
import {createStyles} from '@/platform/theme'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {useVisibleElements} from '@/ui/feed'
import {getBarReservedSpace, HEADER_CONTENT_HEIGHT, HEADER_CONTROL_SIZE} from '@/ui/layout'
import {OrganizeGrid} from '../organize/OrganizeGrid'
import {useArrangedElements} from '../organize/useArrangedElements'
import {useOrganizing} from '../organize/useOrganizing'
import {MoveToClusterSheet} from '../save/MoveToClusterSheet'
import {useElementMoveLongPress} from '../save/useElementMoveLongPress'
import {SimilarLayer} from '../similar/SimilarLayer'
import {useSimilarPage} from '../similar/useSimilarPage'
import {ClusterGrid} from './ClusterGrid'
import {ClusterHead} from './ClusterHead'
import {type ClusterSheet, ClusterSheets} from './ClusterSheets'
import {ClusterTopBar} from './ClusterTopBar'
import {EmptyCluster} from './empty/EmptyCluster'
import {ClusterSearch} from './search/ClusterSearch'
import type {useCluster} from './useCluster'
import {useClusterBar} from './useClusterBar'
import {useOpenClusterElement} from './useOpenClusterElement'
import {useRefreshAfterUploads} from './useRefreshAfterUploads'

type ClusterPageProps = Omit<ReturnType<typeof useCluster>, 'notFound' | 'error'> &
  RouteParams['UserClusterRoot']

/** A collection to look at, to arrange, or to find more like it. */
export function ClusterPage({
  clusterId,
  parentClusterId,
  parentClusterName,
  cluster,
  subClusters,
  list,
  refresh,
}: ClusterPageProps) {
  const styles = useStyles()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const {top, bottom} = useSafeAreaInsets()
  const userId = useCurrentUser()?.id
  const listRef = useRef<ScrollViewInstance>(null)
  const scrollY = useSharedValue(0)
  const [sheet, setSheet] = useState<ClusterSheet | null>(null)
  const [isSearching, setSearching] = useState(false)
  const [isDetached, setDetached] = useState(false)
  const canEdit = cluster?.canEdit ?? false

  const {arranged, reorder} = useArrangedElements({
    elements: list.elements,
    sendMove: (orderedIds, move) =>
      repositories.cluster.reorderElements(clusterId, orderedIds, move),
    refresh,
  })
  const elements = useVisibleElements(arranged)
  const organizing = useOrganizing(clusterId, refresh)
  const similarPage = useSimilarPage()

  const attribution = useMemo(
    () => ({
      source: canEdit ? INTERACTION_SOURCE.CollectionOwn : INTERACTION_SOURCE.CollectionOther,
      contextId: clusterId,
    }),
    [canEdit, clusterId],
  )
  const openElement = useOpenClusterElement({elements, list, attribution})
  const {onLongPressElement, sheetProps} = useElementMoveLongPress({attribution})
  const holdElement = useSteadyCallback(({id, mediaCount}: ElementTileItem) => {
    if (canEdit) organizing.start(id)
    else onLongPressElement(id, mediaCount > 1 ? {includeGroup: true} : undefined)
  })

  const uploadScope = useMemo(
    () => (canEdit && userId ? {userId, clusterId} : null),
    [canEdit, userId, clusterId],
  )
  useRefreshAfterUploads(uploadScope, refresh)

  useClusterBar({
    mode: !cluster
      ? 'loading'
      : similarPage.isOpen
        ? 'similar'
        : organizing.isOrganizing
          ? 'organize'
          : canEdit
            ? 'owner'
            : 'visitor',
    hasSelection: organizing.selectedIds.size > 0,
    onOrganize: organizing.start,
    onAdd: () => setSheet('create'),
    onSimilar: similarPage.open,
    onShare: () => setSheet('share'),
    onMove: organizing.chooseTarget,
    onRemove: organizing.removeSelected,
    onDone: organizing.end,
    onCloseSimilar: similarPage.close,
  })

  const topInset = top + (HEADER_CONTENT_HEIGHT + HEADER_CONTROL_SIZE) / 2
  const isCovered = organizing.isOrganizing || similarPage.isOpen
  const header = useMemo(() => {
    const parent =
      parentClusterName && !isDetached ? {id: parentClusterId, name: parentClusterName} : undefined
    return cluster && <ClusterHead cluster={cluster} subClusters={subClusters} parent={parent} />
  }, [cluster, subClusters, parentClusterId, parentClusterName, isDetached])
  const emptyView = useMemo(
    () => (cluster && !list.isLoadingInitial ? <EmptyCluster cluster={cluster} /> : null),
    [cluster, list.isLoadingInitial],
  )

  return (
    <View style={styles.page}>
      <View style={styles.area} onLayout={similarPage.measurePage}>
        <Animated.View
          pointerEvents={isCovered ? 'none' : 'auto'}
          aria-hidden={isCovered}
          importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
          style={[styles.area, similarPage.belowStyle]}
        >
          <ClusterGrid
            elements={cluster ? elements : NOTHING}
            attribution={attribution}
            isSeen={isFocused && cluster !== null && !isSearching}
            uploadScope={uploadScope}
            header={header}
            emptyView={emptyView}
            topInset={topInset}
            listRef={listRef}
            scrollY={scrollY}
            scrollEnabled={!organizing.isOrganizing}
            isRefreshing={list.isPullingToRefresh}
            onRefresh={list.refresh}
            onEndReached={list.fetchMore}
            onPressElement={openElement}
            onHoldElement={holdElement}
          />
        </Animated.View>
        {similarPage.wasOpened && (
          <SimilarLayer clusterId={clusterId} page={similarPage} topInset={topInset} />
        )}
        {organizing.isOrganizing && (
          <OrganizeGrid
            elements={elements}
            selectedIds={organizing.selectedIds}
            onToggle={organizing.toggle}
            onReorder={reorder}
            onEndReached={list.fetchMore}
            header={header}
            contentPaddingTop={topInset}
            contentPaddingBottom={getBarReservedSpace(bottom)}
            coveredList={listRef}
            scrollY={scrollY}
          />
        )}
      </View>
      <ClusterTopBar
        onBack={() => navigation.goBack()}
        onSearch={() => setSearching(true)}
        onMore={cluster ? () => setSheet('menu') : undefined}
      />
      {cluster && (
        <ClusterSheets
          cluster={cluster}
          elements={elements}
          shown={sheet}
          onShow={setSheet}
          onOrganize={() => organizing.start()}
          onDetached={() => setDetached(true)}
          refresh={refresh}
        />
      )}
      <MoveToClusterSheet {...organizing.moveSheetProps} />
      <MoveToClusterSheet {...sheetProps} />
      {cluster && isSearching && (
        <ClusterSearch
          cluster={cluster}
          attribution={attribution}
          onHoldElement={onLongPressElement}
          onClose={() => setSearching(false)}
          onBack={() => {
            setSearching(false)
            navigation.goBack()
          }}
        />
      )}
    </View>
  )
}

const NOTHING: readonly ElementTileItem[] = []

const useStyles = createStyles(({colors}) => ({
  page: {flex: 1, backgroundColor: colors.background},
  area: {flex: 1, overflow: 'hidden'},
}))
