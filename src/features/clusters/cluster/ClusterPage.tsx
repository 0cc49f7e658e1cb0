import {useMemo, useRef, useState} from 'react'
import {type ScrollViewInstance, StyleSheet, View} from 'react-native'
import Animated, {useSharedValue} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {outOfReach} from '@/platform/accessibility'
import type {RouteParams} from '@/platform/pages/routeParams'
import {usePutOff} from '@/platform/usePutOff'
import {useVisibleElements} from '@/ui/feed'
import {getBarReservedSpace} from '@/ui/layout'
import {OrganizeGrid} from '../organize/OrganizeGrid'
import {useArrangedElements} from '../organize/useArrangedElements'
import type {useOrganizing} from '../organize/useOrganizing'
import {MoveToClusterSheet} from '../save/MoveToClusterSheet'
import {SimilarLayer} from '../similar/SimilarLayer'
import type {useSimilarPage} from '../similar/useSimilarPage'
import {ClusterGrid} from './ClusterGrid'
import {ClusterHead} from './ClusterHead'
import {type ClusterSheet, ClusterSheets} from './ClusterSheets'
import {TOP_BAR_HEIGHT} from './ClusterTopBar'
import type {useCluster} from './useCluster'
import {useRefreshAfterUploads} from './useRefreshAfterUploads'

type ClusterPageProps = Omit<ReturnType<typeof useCluster>, 'cluster' | 'notFound' | 'error'> &
  Pick<RouteParams['UserClusterRoot'], 'parentClusterId' | 'parentClusterName'> & {
    cluster: ClusterDetailsInfo
    isSearching: boolean
    organizing: ReturnType<typeof useOrganizing>
    similarPage: ReturnType<typeof useSimilarPage>
    sheet: ClusterSheet | null
    onShowSheet: (sheet: ClusterSheet | null) => void
  }

/** A collection to look at, to arrange, or to find more like it. */
export function ClusterPage({
  cluster,
  subClusters,
  list,
  refresh,
  revalidate,
  parentClusterId,
  parentClusterName,
  isSearching,
  organizing,
  similarPage,
  sheet,
  onShowSheet,
}: ClusterPageProps) {
  const {id, canEdit} = cluster
  const {top, bottom} = useSafeAreaInsets()
  const topInset = top + TOP_BAR_HEIGHT
  const listRef = useRef<ScrollViewInstance>(null)
  const scrollY = useSharedValue(0)

  const {arranged, reorder} = useArrangedElements({
    elements: list.elements,
    sendMove: (orderedIds, move) => repositories.cluster.reorderElements(id, orderedIds, move),
    refresh: revalidate,
  })
  const elements = useVisibleElements(arranged)
  // Emptied, the collection says so, and the bar still waits for "Done".
  const isArranging = organizing.isOrganizing && elements.length > 0
  const isCovered = isArranging || similarPage.isOpen

  const userId = useCurrentUser()?.id
  const uploadScope = useMemo(
    () => (canEdit && userId ? {userId, clusterId: id} : null),
    [canEdit, userId, id],
  )
  // A long list begins anew, which would take away what the user is arranging.
  const showNewElements = usePutOff(refresh, organizing.isOrganizing)
  useRefreshAfterUploads(uploadScope, showNewElements)

  const [isDetached, setDetached] = useState(false)
  const parentName = isDetached ? undefined : parentClusterName
  const header = useMemo(
    () => (
      <ClusterHead
        cluster={cluster}
        subClusters={subClusters}
        parentId={parentClusterId}
        parentName={parentName}
      />
    ),
    [cluster, subClusters, parentClusterId, parentName],
  )

  return (
    <View style={styles.page} onLayout={similarPage.measurePage}>
      <Animated.View {...outOfReach(isCovered)} style={[styles.page, similarPage.belowStyle]}>
        <ClusterGrid
          cluster={cluster}
          elements={elements}
          list={list}
          uploadScope={uploadScope}
          header={header}
          topInset={topInset}
          listRef={listRef}
          scrollY={scrollY}
          isInView={!isSearching}
          scrollEnabled={!isArranging}
          onOrganize={organizing.start}
        />
      </Animated.View>
      {similarPage.wasOpened && (
        <SimilarLayer clusterId={id} page={similarPage} topInset={topInset} />
      )}
      {isArranging && (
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
      <MoveToClusterSheet {...organizing.moveSheetProps} />
      <ClusterSheets
        cluster={cluster}
        elements={elements}
        shown={sheet}
        onShow={onShowSheet}
        onOrganize={() => organizing.start()}
        onDetached={() => setDetached(true)}
        onElementsCreated={showNewElements}
        revalidate={revalidate}
      />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, overflow: 'hidden'}})
