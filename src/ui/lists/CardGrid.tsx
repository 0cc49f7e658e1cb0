import type {FlashListProps} from '@shopify/flash-list'
import type {ReactNode} from 'react'
import {useWindowDimensions, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {DEFAULT_GRID_GAP, DEFAULT_NUM_COLUMNS} from '@/ui/layout'
import {AppFlashList} from './AppFlashList'

type CardGridProps<Item> = Pick<
  FlashListProps<Item>,
  'onEndReached' | 'keyboardDismissMode' | 'keyboardShouldPersistTaps'
> & {
  items: readonly Item[]
  renderItem: (item: Item, width: number) => ReactNode
  bottomInset: number
}

/** Two columns of cards of the same height. */
export function CardGrid<Item extends {id: string}>({
  items,
  renderItem,
  bottomInset,
  ...list
}: CardGridProps<Item>) {
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const cardWidth = (width - DEFAULT_GRID_GAP * (DEFAULT_NUM_COLUMNS + 1)) / DEFAULT_NUM_COLUMNS

  return (
    <AppFlashList
      {...list}
      data={items}
      keyExtractor={({id}) => id}
      numColumns={DEFAULT_NUM_COLUMNS}
      renderItem={({item}) => <View style={styles.cell}>{renderItem(item, cardWidth)}</View>}
      contentContainerStyle={{padding: DEFAULT_GRID_GAP / 2, paddingBottom: bottomInset}}
    />
  )
}

const useStyles = createStyles(() => ({
  cell: {padding: DEFAULT_GRID_GAP / 2},
}))
