import {useCallback, useState} from 'react'
import {FlatList, StyleSheet, Text, useWindowDimensions, View} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {useSharedValue} from 'react-native-reanimated'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {useViewerImagePrefetch} from '@/features/viewer/paging/useViewerImagePrefetch'
import {ElementCarouselTrack} from '@/features/viewer/stage/ElementCarouselTrack'
import {ElementPage} from '@/features/viewer/stage/ElementPage'
import {getElementViewerHeight} from '@/features/viewer/stage/mediaLayout'
import {ZoomOverlay} from '@/features/viewer/zoom/ZoomOverlay'
import {useZoomBlocked} from '@/features/viewer/zoom/zoomState'
import {completeCoachmark} from '@/ui/coachmarks'
import {Pager} from '@/ui/pager'
import {ScrollHost} from '@/ui/scroll-host'
import {elements} from './elements'

const START = 42
performance.mark('opening')
// Its animation would be measured, too.
completeCoachmark('swipeUpForSimilar')
const ids = elements.map(({id}) => id)
const tiles = elements.map(({id, images: [image]}) => ({id, image}))
const presses = {onConnectionsPress() {}}
const places = new Map(ids.map((id, place) => [id, place]))

/** `pager` and `list` show the same pages in simpler ways. */
export function Bench({shown}: {shown: string | null}) {
  const {height} = useWindowDimensions()
  const viewerHeight = getElementViewerHeight(height, 0, 48)
  const isZoomBlocked = useZoomBlocked()

  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={styles.screen}>
        <ScrollHost scrollEnabled={!isZoomBlocked} testID="similar">
          <View style={{height: viewerHeight, marginTop: 48}}>
            {shown === 'pager' ? <AllPages /> : shown === 'list' ? <PagingList /> : <Track />}
          </View>
          {elements.slice(0, 12).map(({id}) => (
            <View key={id} style={styles.similar} />
          ))}
        </ScrollHost>
        <View style={styles.header}>
          <Text>header</Text>
        </View>
        <View style={styles.bar} />
        <ZoomOverlay />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  )
}

function Track() {
  const {width} = useWindowDimensions()
  const [index, setIndex] = useState(START)
  useViewerImagePrefetch(tiles, index)
  const renderItem = useCallback((id: string, isActive: boolean) => {
    const element = elements[places.get(id) ?? 0]
    return element && <ElementPage element={element} isActive={isActive} {...presses} />
  }, [])
  return (
    <ElementCarouselTrack
      ids={ids}
      index={index}
      firstPlace={0}
      width={width}
      isFocused
      onIndexChange={setIndex}
      renderItem={renderItem}
    />
  )
}

/** The home screen's pager. */
function AllPages() {
  const {width} = useWindowDimensions()
  const offset = useSharedValue(START * width)
  const [index, setIndex] = useState(START)
  return (
    <Pager offset={offset} initialPage={START} onPageSelected={setIndex}>
      {elements.map((element, page) => (
        <View key={element.id} style={styles.screen}>
          {Math.abs(page - index) <= 1 && (
            <ElementPage element={element} isActive={page === index} {...presses} />
          )}
        </View>
      ))}
    </Pager>
  )
}

/** The least that would do: React Native's list, which snaps to its pages. */
function PagingList() {
  const {width, height} = useWindowDimensions()
  return (
    <FlatList
      horizontal
      pagingEnabled
      data={elements}
      initialScrollIndex={START}
      initialNumToRender={1}
      windowSize={3}
      getItemLayout={(_, index) => ({length: width, offset: width * index, index})}
      keyExtractor={({id}) => id}
      renderItem={({item}) => (
        <View style={{width, height: height - 56}}>
          <ElementPage element={item} isActive={false} {...presses} />
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: 'white'},
  similar: {height: 120, margin: 2, backgroundColor: '#dde'},
  header: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: 48,
    alignItems: 'center',
    backgroundColor: '#fffc',
  },
  bar: {
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    width: 220,
    height: 62,
    borderRadius: 31,
    backgroundColor: '#333c',
  },
})
