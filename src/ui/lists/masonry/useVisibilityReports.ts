import {useCallback, useEffect, useEffectEvent, useRef} from 'react'
import {useAnimatedReaction} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import type {ViewabilityPair} from '../viewability'
import {type Columns, tilesWithin} from './columns'
import type {Viewport} from './viewport'
import {type VisibilityWatch, watchVisibility} from './visibility'

/** Ten looks a second miss nobody: even a flung tile takes longer to cross the window. */
const LOOK_EVERY_MS = 100

/** Follows the scrolling without rendering anything. */
export function useVisibilityReports<Item extends {id: string}>(
  pairs: readonly ViewabilityPair<Item>[],
  columns: Columns<Item>,
  {scrollOffset, height, tilesTop}: Viewport,
) {
  const watches = useRef<VisibilityWatch<Item>[]>([])
  const latest = useRef({columns, height, tilesTop, offset: 0})
  const nextLook = useRef<ReturnType<typeof setTimeout>>(undefined)

  const report = useEffectEvent((position: number, viewableItems: readonly {item: Item}[]) =>
    pairs[position]?.onViewableItemsChanged({viewableItems}),
  )

  // Pairs have no names, but keep their places and rules.
  useEffect(() => {
    const created = pairs.map(({viewabilityConfig}, position) =>
      watchVisibility<Item>(
        {
          minimumShare: viewabilityConfig.itemVisiblePercentThreshold / 100,
          minimumTime: viewabilityConfig.minimumViewTime,
        },
        seen => report(position, seen),
      ),
    )
    watches.current = created
    return () => created.forEach(watch => watch.stop())
    // oxlint-disable-next-line react/exhaustive-deps
  }, [pairs.length])

  const look = useCallback(() => {
    clearTimeout(nextLook.current)
    nextLook.current = undefined
    const top = latest.current.offset - latest.current.tilesTop
    const span = {top, bottom: top + latest.current.height}
    const tiles = tilesWithin(latest.current.columns, span)
    for (const watch of watches.current) watch.look(tiles, span)
  }, [])

  // Always the same function, or each render would start the reaction below anew.
  const lookSoon = useCallback(
    (offset: number) => {
      latest.current.offset = offset
      nextLook.current ??= setTimeout(look, LOOK_EVERY_MS)
    },
    [look],
  )

  useEffect(() => {
    latest.current = {columns, height, tilesTop, offset: scrollOffset.get()}
    look()
  }, [columns, height, tilesTop, scrollOffset, look])

  useEffect(() => () => clearTimeout(nextLook.current), [])

  useAnimatedReaction(
    () => scrollOffset.get(),
    (offset, before) => {
      if (offset !== before) scheduleOnRN(lookSoon, offset)
    },
  )
}
