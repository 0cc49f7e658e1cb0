import {useTranslation} from 'react-i18next'
import {FlatList, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {chosen} from '@/platform/accessibility'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {AppImage} from '@/ui/images'
import type {AlbumEntry} from './useAlbums'

type AlbumPanelProps = {
  albums: readonly AlbumEntry[]
  /** Of all photos and videos together. */
  firstCover: AlbumEntry['cover']
  current: AlbumEntry | null
  onSelect: (album: AlbumEntry | null) => void
}

export function AlbumPanel({albums, firstCover, current, onSelect}: AlbumPanelProps) {
  const {t} = useTranslation()
  const {bottom} = useSafeAreaInsets()

  return (
    <FlatList
      data={albums}
      keyExtractor={({id}) => id}
      ListHeaderComponent={
        <AlbumRow
          title={t('publish.album.recents')}
          cover={firstCover}
          isCurrent={current === null}
          onPress={() => onSelect(null)}
        />
      }
      renderItem={({item}) => (
        <AlbumRow {...item} isCurrent={item.id === current?.id} onPress={() => onSelect(item)} />
      )}
      contentContainerStyle={{paddingBottom: bottom}}
    />
  )
}

type AlbumRowProps = Pick<AlbumEntry, 'title' | 'cover'> & {
  count?: number
  isCurrent: boolean
  onPress: () => void
}

function AlbumRow({title, cover, count, isCurrent, onPress}: AlbumRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <CustomPressable {...chosen(isCurrent)} targetScale={0.98} onPress={onPress} style={styles.row}>
      <AppImage source={cover} contentFit="cover" style={styles.cover} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {count !== undefined && (
          <Text style={styles.count}>{t('publish.album.count', {count})}</Text>
        )}
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  cover: {
    width: 56,
    height: 56,
    borderRadius: borderRadius.xs,
    backgroundColor: colors.elevated,
  },
  texts: {flex: 1, gap: spacing.xxs},
  title: {...typography.regularPlus, color: colors.primary},
  count: {...typography.caption, color: colors.tertiary},
}))
