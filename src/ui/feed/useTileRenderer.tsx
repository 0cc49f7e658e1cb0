import {useCallback} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {MasonryTile} from '@/ui/elements'

type Press = (element: ElementTileItem) => void

/** Draws the tiles of a grid; the same function until another press handler comes. */
export function useTileRenderer(onPress: Press, onLongPress?: Press) {
  return useCallback(
    (element: ElementTileItem, {width}: {width: number}) => (
      <MasonryTile element={element} width={width} onPress={onPress} onLongPress={onLongPress} />
    ),
    [onPress, onLongPress],
  )
}
