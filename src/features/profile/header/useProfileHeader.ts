import {useState} from 'react'
import type {LayoutChangeEvent, ScrollViewInstance} from 'react-native'
import {
  scrollTo,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated'
import {useSafeAreaFrame} from 'react-native-safe-area-context'
import {scrollListToTop} from '@/platform/scrollListTo'
import {collapseAt} from '@/ui/cover'
import {pageAt} from '@/ui/pager'

export const WORKS_PAGE = 0

type ProfileHeader = {
  /** The header begins here: below the bar, or at the top of the window under a clear bar. */
  top: number
  /** Of the bar under which the header moves out, with the status bar. */
  barHeight: number
}

/**
 * One header above two lists. It moves with the list that shows; the other is put where the header
 * stands before anybody sees it.
 */
export function useProfileHeader({top, barHeight}: ProfileHeader) {
  // The real size of the screen: that of the window may leave the phone's own bars out.
  const screen = useSafeAreaFrame()
  const [infoHeight, setInfoHeight] = useState(0)
  const [height, setHeight] = useState(0)
  const minScrollDistance = Math.max(0, infoHeight - (barHeight - top))

  const pagerOffset = useSharedValue(0)
  const works = useAnimatedRef<ScrollViewInstance>()
  const collections = useAnimatedRef<ScrollViewInstance>()
  const worksOffset = useSharedValue(0)
  const collectionsOffset = useSharedValue(0)
  const activePage = useSharedValue(WORKS_PAGE)

  const scrollY = useDerivedValue(() =>
    Math.max((activePage.get() === WORKS_PAGE ? worksOffset : collectionsOffset).get(), 0),
  )
  const collapse = useDerivedValue(() => collapseAt(scrollY.get(), minScrollDistance))

  function syncInactiveList() {
    'worklet'
    const isWorksActive = activePage.get() === WORKS_PAGE
    const activeOffset = isWorksActive ? worksOffset : collectionsOffset
    const offset = isWorksActive ? collectionsOffset : worksOffset
    const wanted = collapseAt(activeOffset.get(), minScrollDistance)
    // Beyond the header's way out, a list keeps its reader's place.
    if (Math.abs(collapseAt(offset.get(), minScrollDistance) - wanted) < 0.5) return
    scrollTo(isWorksActive ? collections : works, 0, wanted, false)
    offset.set(wanted)
  }

  useAnimatedReaction(
    () => ({page: pageAt(pagerOffset.get(), screen.width), collapse: collapse.get()}),
    ({page}) => {
      if (page !== activePage.get()) syncInactiveList()
      if (page !== null) activePage.set(page)
    },
  )

  return {
    pagerOffset,
    /** Of the list that shows. */
    scrollY,
    /** How far the header has moved out, up to `minScrollDistance`. */
    collapse,
    minScrollDistance,
    /** Of all that lies over the start of the lists; 0 until it is measured. */
    headerHeight: height && top + height,
    /** For the lists: even a single row can then be scrolled until the header is out. */
    minContentHeight: screen.height + minScrollDistance,
    works: {
      ref: works,
      scrollHandler: useListHandler(worksOffset, syncInactiveList),
      scrollY: worksOffset,
    },
    collections: {
      ref: collections,
      scrollHandler: useListHandler(collectionsOffset, syncInactiveList),
    },
    /** For a header without lists, which may still be higher than the window. */
    scrollAlone: useAnimatedScrollHandler(({contentOffset: {y}}) => {
      worksOffset.set(y)
      collectionsOffset.set(y)
    }),
    scrollToTop() {
      const list = activePage.get() === WORKS_PAGE ? works : collections
      scrollListToTop(list.current, scrollY.get())
    },
    /** For lists that go: nobody would tell that they are no longer scrolled. */
    forgetOffsets() {
      worksOffset.set(0)
      collectionsOffset.set(0)
    },
    headerStyle: useAnimatedStyle(() => ({transform: [{translateY: top - collapse.get()}]})),
    measureHeader: (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height),
    measureInfo: (event: LayoutChangeEvent) => setInfoHeight(event.nativeEvent.layout.height),
  }
}

/** The other list follows at each rest, so that its tiles are there before a swipe shows them. */
function useListHandler(offset: SharedValue<number>, onRest: () => void) {
  return useAnimatedScrollHandler({
    onScroll: event => offset.set(event.contentOffset.y),
    onEndDrag: onRest,
    onMomentumEnd: onRest,
  })
}
