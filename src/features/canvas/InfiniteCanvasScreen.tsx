import {useIsFocused} from '@react-navigation/native'
import {useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {MoveToClusterSheet, ShareCanvasSheet, useElementMoveLongPress} from '@/features/clusters'
import {markElementSaved} from '@/features/viewer'
import type {ScreenProps} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {playHaptic} from '@/platform/touch-and-keys/haptics'
import {IconButton} from '@/ui/buttons'
import {LoadErrorState, ScreenHeader} from '@/ui/chrome'
import {useVisibleElements} from '@/ui/feed'
import {ShareIcon} from '@/ui/icons'
import {elementViewerRouteParams, openElementViewerFromList} from '@/ui/opening'
import {RefreshLoader} from '@/ui/refresh'
import type {CanvasCamera} from './camera/camera'
import {getCachedCanvasCamera, setCachedCanvasCamera} from './canvasCameras'
import {type CanvasHandle, InfiniteCanvas} from './InfiniteCanvas'
import {type SeedHistoryItem, withSeed} from './seed-history/seedHistory'
import {SeedHistoryBar} from './seed-history/SeedHistoryBar'
import {useCanvasSharing} from './share/useCanvasSharing'
import {useCanvasDatasets} from './useCanvasDatasets'

/** An endless plane of pictures, which makes itself anew around each one that is tapped. */
export function InfiniteCanvasScreen({
  route: {params: source},
  navigation,
}: ScreenProps<'InfiniteCanvas'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const isFocused = useIsFocused()
  const canvas = useRef<CanvasHandle>(null)
  const [firstCamera] = useState(() => getCachedCanvasCamera(source))
  const [hasAppeared, setAppeared] = useState(false)
  const [history, setHistory] = useState<readonly SeedHistoryItem[]>([])
  const world = useCanvasDatasets(source, isFocused)
  const {dataset, seedId} = world
  const elements = useVisibleElements(dataset?.elements ?? NO_ELEMENTS)
  const {
    share,
    isPreparing,
    sheetProps: shareSheet,
  } = useCanvasSharing({
    canvas,
    source,
    seedId: world.isSimilar ? seedId : null,
    elements,
  })
  const attribution = {source: INTERACTION_SOURCE.Canvas, contextId: seedId ?? undefined}
  const {onLongPressElement, sheetProps} = useElementMoveLongPress({
    attribution,
    onSaved: elementId => markElementSaved(elementId, true),
  })
  const openPage = useOpenPage()
  useHideDynamicBar()

  function chooseSeed(element: ElementTileItem, slot: number) {
    playHaptic('medium')
    setHistory(items => withSeed(items, element, Date.now()))
    world.refine(element, slot)
  }

  function chooseAgain({element}: SeedHistoryItem) {
    // The world around the last seed may have failed to come.
    const hasWorld = world.isRefining || dataset?.seed?.elementId === seedId
    if (element.id === seedId && hasWorld) return
    playHaptic('medium')
    world.showAgain(element)
  }

  function openElement(element: ElementTileItem, camera: CanvasCamera) {
    setCachedCanvasCamera(source, camera)
    openElementViewerFromList(
      element,
      elements,
      opening =>
        openPage(Routes.ELEMENTS_VIEWER, {
          ...elementViewerRouteParams(opening),
          openAnimation: 'fade',
        }),
      {
        loadMore: world.loadMore,
        hasMore: world.hasMore,
        userInteractionSource: INTERACTION_SOURCE.Canvas,
        interactionContextId: seedId ?? undefined,
      },
    )
  }

  const {elementId: pinnedId, slot = null} = dataset?.seed ?? {}
  const pinnedIndex = elements.findIndex(({id}) => id === pinnedId)
  const hasPictures = dataset !== null && elements.length > 0
  return (
    <View style={styles.screen}>
      {/* Before the canvas that it floats over, since it is read first. */}
      <ScreenHeader
        pointerEvents="box-none"
        containerStyle={styles.header}
        onBack={() => navigation.goBack()}
        actions={
          <IconButton
            variant="secondary"
            accessibilityLabel={t('cluster.share')}
            Icon={<ShareIcon size={24} color={colors.primary} />}
            loading={isPreparing}
            onPress={share}
          />
        }
      />
      {hasPictures ? (
        <InfiniteCanvas
          ref={canvas}
          elements={elements}
          datasetKey={dataset.key}
          initialCamera={firstCamera}
          focusElementIndex={pinnedIndex < 0 ? null : pinnedIndex}
          focusSourceIndex={pinnedIndex < 0 ? null : slot}
          currentSeedElementId={seedId}
          externalFocusRequest={world.focusRequest}
          isRefiningSimilar={world.isRefining}
          hasMore={world.hasMore}
          isLoadingMore={world.isLoadingMore}
          onLoadMore={world.loadMore}
          onAppear={() => setAppeared(true)}
          onFocusElement={chooseSeed}
          onOpenElement={openElement}
          onLongPressElement={({id}) => onLongPressElement(id)}
          impressions={{enabled: isFocused, source: INTERACTION_SOURCE.Canvas, contextId: seedId}}
        />
      ) : null}
      {hasPictures && hasAppeared ? null : (
        <View style={styles.middle}>
          {hasPictures || world.isLoading ? (
            <RefreshLoader size="large" />
          ) : world.hasFailed ? (
            <LoadErrorState onRetry={world.retry} />
          ) : null}
        </View>
      )}
      <SeedHistoryBar items={history} onItemPress={chooseAgain} />
      <MoveToClusterSheet {...sheetProps} />
      <ShareCanvasSheet {...shareSheet} />
    </View>
  )
}

const NO_ELEMENTS: readonly ElementTileItem[] = []

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  header: {position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'transparent'},
}))
