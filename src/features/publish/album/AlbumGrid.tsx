import {useCallback} from 'react'
import {useTranslation} from 'react-i18next'
import {useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {PhotoItem} from '@/platform/photos/photoLibrary'
import {createStyles} from '@/platform/theme'
import {EmptyText} from '@/ui/chrome'
import {DEFAULT_GRID_GAP} from '@/ui/layout'
import {AppFlashList} from '@/ui/lists'
import {AlbumTile} from './AlbumTile'
import {type Picks, refusalOf} from './picking'

const COLUMNS = 4
/** Covers the last rows while something is picked. */
const PICKS_HEIGHT = 160

type AlbumGridProps = {
  /** Null while nothing is known yet. */
  items: readonly PhotoItem[] | null
  picks: Picks
  /** Always the same function, or every tile would be drawn anew. */
  onToggle: (item: PhotoItem) => void
  onEndReached: () => void
}

export function AlbumGrid({items, picks, onToggle, onEndReached}: AlbumGridProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  const size = (width - (COLUMNS - 1) * DEFAULT_GRID_GAP) / COLUMNS

  const renderItem = useCallback(
    ({item, index}: {item: PhotoItem; index: number}) => {
      const place = picks.picked.findIndex(({id}) => id === item.id) + 1
      // The list's columns are a quarter of the window each, gaps included.
      const marginLeft = ((index % COLUMNS) * DEFAULT_GRID_GAP) / COLUMNS
      return (
        <View style={{marginLeft, marginBottom: DEFAULT_GRID_GAP}}>
          <AlbumTile
            item={item}
            size={size}
            place={place}
            isRefused={place === 0 && refusalOf(item, picks) !== null}
            onToggle={onToggle}
          />
        </View>
      )
    },
    [picks, size, onToggle],
  )

  if (!items) return null
  if (items.length === 0) return <EmptyText text={t('publish.album.empty')} style={styles.empty} />
  return (
    <AppFlashList
      data={items}
      numColumns={COLUMNS}
      keyExtractor={({id}) => id}
      renderItem={renderItem}
      onEndReached={onEndReached}
      onEndReachedThreshold={1.5}
      contentContainerStyle={{paddingBottom: bottom + (picks.picked.length > 0 ? PICKS_HEIGHT : 0)}}
    />
  )
}

const useStyles = createStyles(({spacing}) => ({
  empty: {marginTop: spacing.xxxxl},
}))
