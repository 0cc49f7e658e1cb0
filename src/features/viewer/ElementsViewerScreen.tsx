import {useIsFocused, useNavigationState} from '@react-navigation/native'
import {useCallback, useDeferredValue, useRef, useState} from 'react'
import {type ScrollViewInstance, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ScreenProps} from '@/platform/pages/navigation'
import {scrollListToTop} from '@/platform/scrollListTo'
import {createStyles} from '@/platform/theme'
import {PicturesHeldContext} from '@/ui/images'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {useFreshDetails} from './details/useFreshDetails'
import {ScrollOffsetContext} from './header/FadesBelowHeader'
import {countPagesAbove} from './header/stackedViewers'
import {ViewerHeader} from './header/ViewerHeader'
import {useTrackElementView} from './paging/useTrackElementView'
import {useViewerImagePrefetch} from './paging/useViewerImagePrefetch'
import {useViewerPagination} from './paging/useViewerPagination'
import {AfterPicture, PictureFirst} from './PictureFirst'
import {SimilarElements} from './similar/SimilarElements'
import {useSimilarInView} from './similar/useSimilarInView'
import {getElementViewerHeight} from './stage/mediaLayout'
import {ViewerStage} from './stage/ViewerStage'
import {useViewer} from './useViewer'
import {ViewerFailure} from './ViewerFailure'
import {type ViewerSheet, ViewerSheets} from './ViewerSheets'
import {useZoomBlocked} from './zoom/zoomState'

/** An element as large as the screen, among those of its list and above those that look like it. */
export function ElementsViewerScreen({route: {key, params}}: ScreenProps<'ElementsViewer'>) {
  const styles = useStyles()
  const {height} = useWindowDimensions()
  const {top} = useSafeAreaInsets()
  const viewerHeight = getElementViewerHeight(height, top, HEADER_CONTENT_HEIGHT)
  const isZoomBlocked = useZoomBlocked()
  const isFocused = useIsFocused()
  // Who follows similar elements for an hour has a hundred viewers below this one.
  const arePicturesHeld = useNavigationState(({routes}) => countPagesAbove(routes, key) < 2)

  const viewer = useViewer(params)
  const {elements, currentIndex, tile, viewedFrom} = viewer
  const {hasFailed, retry} = useFreshDetails(tile)
  useViewerPagination(viewer)
  useViewerImagePrefetch(elements, currentIndex)
  useTrackElementView(tile.id, viewedFrom)

  const list = useRef<ScrollViewInstance>(null)
  const {isSimilarInView, scrollOffset, scrollHandler} = useSimilarInView(viewerHeight)
  const scrollToTop = useCallback(
    () => scrollListToTop(list.current, scrollOffset.get()),
    [scrollOffset],
  )

  const [shownSheet, setShownSheet] = useState<ViewerSheet | null>(
    params.openComments ? 'comments' : null,
  )
  const showConnections = useCallback(() => setShownSheet('connections'), [])
  // A swipe does not wait for what lies below the picture.
  const similarTo = useDeferredValue(tile.id)

  if (hasFailed) return <ViewerFailure onRetry={retry} />
  return (
    <PicturesHeldContext value={arePicturesHeld}>
      <PictureFirst>
        <View style={styles.screen}>
          {/* Before the endless list that it floats over, since it is read first. */}
          <ViewerHeader
            elementId={tile.id}
            isElementAbove={isSimilarInView}
            onScrollToTop={scrollToTop}
            isTouchable={!isZoomBlocked}
          />
          <SimilarElements
            ref={list}
            elementId={similarTo}
            scrollEnabled={!isZoomBlocked}
            scrollHandler={scrollHandler}
            header={
              <ScrollOffsetContext value={scrollOffset}>
                <View style={{height: viewerHeight}}>
                  <ViewerStage
                    elements={elements}
                    index={currentIndex}
                    firstPlace={viewer.firstPlace}
                    isFocused={isFocused}
                    onIndexChange={viewer.setIndex}
                    onConnectionsPress={showConnections}
                  />
                </View>
              </ScrollOffsetContext>
            }
          />
          <AfterPicture>
            <ViewerSheets
              viewer={viewer}
              source={params.source}
              shownSheet={shownSheet}
              onShowSheet={setShownSheet}
              scrollToTop={isSimilarInView ? scrollToTop : null}
            />
          </AfterPicture>
        </View>
      </PictureFirst>
    </PicturesHeldContext>
  )
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
}))
