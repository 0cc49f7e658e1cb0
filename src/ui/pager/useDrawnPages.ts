import {Children, isValidElement, type ReactNode, startTransition, useMemo, useState} from 'react'
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'

/** As far from the page in view, others are there before a finger asks for them. */
const DRAWN_DISTANCE = 2
/** So far they hold decoded pictures, a screenful of which takes some 40 MB. */
const PICTURES_DISTANCE = 1

type PageRow = {
  children: ReactNode
  offset: SharedValue<number>
  pageWidth: number
  initialPage: number
}

/** The pages that have come near so far. They keep their state, however far they are now. */
export function useDrawnPages({children, offset, pageWidth, initialPage}: PageRow) {
  // Leaves out pages that a condition has left out.
  const pages = useMemo(() => Children.toArray(children).filter(isValidElement), [children])
  const [nearestPage, setNearestPage] = useState(initialPage)
  const places = pages.map((page, index) => ({page, index, way: Math.abs(index - nearestPage)}))

  const [drawnKeys, setDrawnKeys] = useState<ReadonlySet<string | null>>(new Set())
  const near = places.filter(({way}) => way <= DRAWN_DISTANCE)
  if (near.some(({page}) => !drawnKeys.has(page.key))) {
    setDrawnKeys(new Set([...drawnKeys, ...near.map(({page}) => page.key)]))
  }

  // What comes next is drawn while the pager moves, and must not hold it up.
  const followPager = (page: number) => startTransition(() => setNearestPage(page))
  useAnimatedReaction(
    () => Math.round(offset.get() / pageWidth),
    (page, before) => {
      if (before !== null && page !== before) scheduleOnRN(followPager, page)
    },
  )

  const drawn = places.filter(({page}) => drawnKeys.has(page.key))
  return {
    /** Each with the number of pages after it that do not exist yet. */
    drawnPages: drawn.map(({page, index, way}, place) => ({
      page,
      index,
      hasPictures: way <= PICTURES_DISTANCE,
      gap: (drawn[place + 1]?.index ?? pages.length) - index - 1,
    })),
    /** The same for those before the first. */
    firstGap: drawn[0]?.index ?? 0,
    isDrawn: (index: number) => drawnKeys.has(pages[index]?.key ?? null),
    /** Before the pager jumps there. */
    drawAround: setNearestPage,
  }
}
