import {memo, useCallback} from 'react'
import {type ScrollViewInstance, StyleSheet, View} from 'react-native'
import type {AnimatedRef, SharedValue} from 'react-native-reanimated'
import type {InteractionAttribution, InteractionSource} from '@/data/repositories/interactionSource'
import type {ReorderMove} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {MoveToClusterSheet, OrganizeGrid, useElementMoveLongPress} from '@/features/clusters'
import {isUploadPlaceholderItem, UploadFeedStateTile, useUploadGrid} from '@/features/uploads'
import {outOfReach} from '@/platform/accessibility'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {MasonryTile, tileHeight} from '@/ui/elements'
import {useImpressionTracking} from '@/ui/impressions'
import {Masonry} from '@/ui/lists'
import {type ElementsKind, EmptyElements} from './EmptyElements'
import type {GridPlace} from './GridPlace'

/** Own works can be ticked and rearranged: a held tile begins it. */
export type ProfileGridSelection = {
  active: boolean
  selectedIds: ReadonlySet<string>
  onStart: (element: ElementTileItem) => void
  onToggle: (elementId: string) => void
  onReorder: (orderedIds: string[], move: ReorderMove) => void
}

/** The list's own ref and offset, which the organize mode takes over for a while. */
type WorksPlace = GridPlace & {
  ref: AnimatedRef<ScrollViewInstance>
  scrollY: SharedValue<number>
}

export type ElementGridProps = {
  kind?: ElementsKind
  elements: readonly ElementTileItem[]
  /** Before that, the grid is on its way. */
  loaded: boolean
  /** Given when nothing could be loaded. */
  onRetry?: () => void
  onEndReached: () => void
  onElementPress: (element: ElementTileItem) => void
  /** Where saves and impressions come from; the latter only while the page is seen. */
  interaction: InteractionAttribution & {source: InteractionSource; enabled: boolean}
  /** On the own profile, which also shows uploads under way. */
  own?: {selection: ProfileGridSelection; onAddWork: () => void}
}

export const ProfileElementGrid = memo(function ProfileElementGrid({
  kind = 'works',
  elements,
  loaded,
  onRetry,
  onEndReached,
  onElementPress,
  interaction: {enabled, ...attribution},
  own,
  ref,
  scrollY,
  emptyHeight,
  scrollHandler,
  contentContainerStyle,
}: ElementGridProps & WorksPlace) {
  const userId = useCurrentUser()?.id ?? null
  const uploadScope = own && kind !== 'saved' ? {userId, clusterId: null} : null
  const uploads = useUploadGrid(uploadScope, elements)
  const uploadTile = uploads.items === elements ? null : uploads.tileProps
  const save = useElementMoveLongPress({attribution})
  const viewabilityPairs = useImpressionTracking<ElementTileItem>({
    enabled,
    userInteractionSource: attribution.source,
    contextId: attribution.contextId,
  })

  const hold = useSteadyCallback((element: ElementTileItem) => {
    if (own) own.selection.onStart(element)
    else save.onLongPressElement(element.id, {includeGroup: element.mediaCount > 1})
  })
  const renderTile = useCallback(
    (element: ElementTileItem, {width}: {width: number}) =>
      uploadTile && isUploadPlaceholderItem(element) ? (
        <UploadFeedStateTile itemWidth={width} {...uploadTile} />
      ) : (
        <MasonryTile element={element} width={width} onPress={onElementPress} onLongPress={hold} />
      ),
    [uploadTile, onElementPress, hold],
  )

  const isOrganizing = own?.selection.active ?? false
  return (
    <>
      <View {...outOfReach(isOrganizing)} style={styles.filling}>
        <Masonry
          ref={ref}
          testID="profile-elements"
          scrollEnabled={!isOrganizing}
          columnCount={3}
          items={uploads.items}
          heightOf={tileHeight}
          renderTile={renderTile}
          emptyView={
            <View style={{minHeight: emptyHeight}}>
              <EmptyElements
                kind={kind}
                loaded={loaded}
                onRetry={onRetry}
                onAddWork={own?.onAddWork}
              />
            </View>
          }
          viewabilityPairs={viewabilityPairs}
          scrollHandlers={[scrollHandler]}
          scrollEventThrottle={16}
          onEndReached={onEndReached}
          contentContainerStyle={contentContainerStyle}
        />
      </View>
      {isOrganizing && own ? (
        <OrganizeGrid
          {...own.selection}
          elements={elements}
          columns={3}
          onEndReached={onEndReached}
          coveredList={ref}
          scrollY={scrollY}
          contentPaddingTop={contentContainerStyle.paddingTop}
          contentPaddingBottom={contentContainerStyle.paddingBottom}
          minContentHeight={contentContainerStyle.minHeight}
        />
      ) : null}
      {own ? null : <MoveToClusterSheet {...save.sheetProps} />}
    </>
  )
})

const styles = StyleSheet.create({filling: {flex: 1}})
