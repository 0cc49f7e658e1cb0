import {memo, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {ErrorBoundary} from '@/ui/chrome'
import type {Tile} from './columns'
import type {FilledCell} from './fillCells'

export type RenderTile<Item> = (item: Item, place: {width: number; index: number}) => ReactNode

type TileCellsProps<Item> = {cells: readonly FilledCell<Item>[]; renderTile: RenderTile<Item>}

function PlainTileCells<Item>({cells, renderTile}: TileCellsProps<Item>): ReactNode {
  return cells.map(({key, tile}) => <Cell key={key} tile={tile} renderTile={renderTile} />)
}

type CellProps<Item> = {tile: Tile<Item>; renderTile: RenderTile<Item>}

function PlainCell<Item>({tile, renderTile}: CellProps<Item>) {
  const {item, index, left, top, width, height} = tile
  return (
    <View style={[styles.cell, {left, top, width, height}]}>
      <ErrorBoundary subject={item} renderFault={renderNothing}>
        {renderTile(item, {width, index})}
      </ErrorBoundary>
    </View>
  )
}

/** What strangers put into one tile must not take away the others. */
const renderNothing = () => null

/** A new layout makes new tiles, most of which are where they were. */
function isSame(one: CellProps<unknown>, other: CellProps<unknown>) {
  if (one.renderTile !== other.renderTile) return false
  if (one.tile === other.tile) return true
  const names = ['item', 'index', 'left', 'top', 'width', 'height'] as const
  return names.every(name => one.tile[name] === other.tile[name])
}

// Each step of a scroll then renders only the tiles that it adds. memo() loses the type parameters.
export const TileCells = memo(PlainTileCells) as typeof PlainTileCells
const Cell = memo(PlainCell, isSame) as typeof PlainCell

const styles = StyleSheet.create({
  cell: {position: 'absolute'},
})
