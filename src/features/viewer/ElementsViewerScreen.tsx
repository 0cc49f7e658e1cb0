import {useCallback, useDeferredValue, useEffect, useMemo, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ScreenProps} from '@/platform/navigation'
import {createStyles} from '@/platform/theme'
import {useHasSettled} from '@/platform/useHasSettled'
import {ScreenHeader} from '@/ui/chrome'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {ScrollHost} from '@/ui/scroll-host'
import {type ElementViewerState, useElementViewerStore} from './opening/elementViewerStore'
import {useViewerImagePrefetch} from './paging/useViewerImagePrefetch'
import {getElementViewerHeight} from './stage/mediaLayout'
import {ViewerStage} from './stage/ViewerStage'
import {type ViewerSheet, ViewerSheets} from './ViewerSheets'
import {useZoomBlocked} from './zoom/zoomState'

/** Placeholder: similar elements are still to come. */
export function ElementsViewerScreen({route: {params}, navigation}: ScreenProps<'ElementsViewer'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {height} = useWindowDimensions()
  const {top} = useSafeAreaInsets()
  const isZoomBlocked = useZoomBlocked()
  const {viewerId = '', elementId} = params
  const alone = useMemo(() => ({elements: [{id: elementId}], currentIndex: 0}), [elementId])
  const {elements, currentIndex} = useHeldViewer(viewerId) ?? alone
  const [shownSheet, setShownSheet] = useState<ViewerSheet | null>(
    params.openComments ? 'comments' : null,
  )
  const showConnections = useCallback(() => setShownSheet('connections'), [])
  // Neither the opening nor a swipe waits for the sheets.
  const hasSettled = useHasSettled()
  const shownTile = useDeferredValue(elements[currentIndex])
  useViewerImagePrefetch(elements, currentIndex)
  useEffect(() => () => void useElementViewerStore.getState().removeViewer(viewerId), [viewerId])

  return (
    <View style={styles.screen}>
      <ScrollHost
        scrollEnabled={!isZoomBlocked}
        contentContainerStyle={{paddingTop: top + HEADER_CONTENT_HEIGHT}}
      >
        <View style={{height: getElementViewerHeight(height, top, HEADER_CONTENT_HEIGHT)}}>
          <ViewerStage
            elements={elements}
            index={currentIndex}
            onIndexChange={index =>
              useElementViewerStore.getState().setCurrentIndex(viewerId, index)
            }
            onConnectionsPress={showConnections}
          />
        </View>
      </ScrollHost>
      <ScreenHeader
        containerStyle={styles.header}
        backLabel={t('common.back')}
        onBack={() => navigation.goBack()}
      />
      {hasSettled && shownTile && (
        <ViewerSheets tile={shownTile} shownSheet={shownSheet} onShowSheet={setShownSheet} />
      )}
    </View>
  )
}

/** A screen that is on its way out keeps what it shows. */
function useHeldViewer(viewerId: string) {
  const viewer = useElementViewerStore(({viewers}) => viewers[viewerId])
  const [held, setHeld] = useState<ElementViewerState | undefined>(viewer)
  if (viewer && viewer !== held) setHeld(viewer)
  return viewer ?? held
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  header: {position: 'absolute', top: 0, left: 0, right: 0},
}))
