import {useEffect, useEffectEvent, useRef} from 'react'
import {useAnimatedReaction} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import type {ViewabilityPair} from '../viewability'
import {type Columns, tilesWithin} from './columns'
import type {Viewport} from './viewport'
import {type VisibilityWatch, watchVisibility} from './visibility'

/** Follows every frame without rendering anything. */
export function useVisibilityReports<Item extends {id: string}>(
  pairs: readonly ViewabilityPair<Item>[],
  columns: Columns<Item>,
  {scrollOffset, height, tilesTop}: Viewport,
) {
  const watches = useRef<VisibilityWatch<Item>[]>([])
  const latest = useRef({columns, height, tilesTop})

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

  function look(offset: number) {
    const top = offset - latest.current.tilesTop
    const span = {top, bottom: top + latest.current.height}
    const tiles = tilesWithin(latest.current.columns, span)
    for (const watch of watches.current) watch.look(tiles, span)
  }

  useEffect(() => {
    latest.current = {columns, height, tilesTop}
    look(scrollOffset.get())
  }, [columns, height, tilesTop, scrollOffset])

  useAnimatedReaction(
    () => scrollOffset.get(),
    (offset, before) => {
      if (offset !== before) scheduleOnRN(look, offset)
    },
  )
}
