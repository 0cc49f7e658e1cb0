import {useTranslation} from 'react-i18next'
import {Pressable, ScrollView, View} from 'react-native'
import {chosen} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import {PlusIcon} from '@/ui/icons'
import {AppImage} from '@/ui/images'
import {MAX_IMAGES} from '../draft/publishDraft'
import type {PublishMedia} from '../publishMedia'
import {useRowFromSelected} from './useRowFromSelected'

type MediaRowProps = {
  media: readonly PublishMedia[]
  current: number
  onSelect: (index: number) => void
  onAdd: () => void
}

/** The photos of the post as they were picked, to go from one to another. */
export function MediaRow({media, current, onSelect, onAdd}: MediaRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {row, beginAt} = useRowFromSelected()

  return (
    <View>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {media.map(({id, uri}, index) => (
          <Pressable
            key={id}
            role="button"
            accessibilityLabel={`${t('chat.photo')} ${index + 1}`}
            {...chosen(index === current)}
            onLayout={event => index === current && beginAt(event)}
            onPress={() => onSelect(index)}
            style={[styles.tile, index === current && styles.currentTile]}
          >
            <AppImage source={uri} contentFit="cover" style={styles.picture} />
          </Pressable>
        ))}
        {media.length < MAX_IMAGES && (
          <Pressable
            role="button"
            accessibilityLabel={t('cluster.add')}
            onPress={onAdd}
            style={[styles.tile, styles.addTile]}
          >
            <PlusIcon size={20} color={colors.primary} />
          </Pressable>
        )}
      </ScrollView>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing}) => ({
  row: {flexGrow: 1, justifyContent: 'center', gap: spacing.xs, paddingHorizontal: spacing.sm},
  tile: {
    width: 44,
    height: 44,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: borderRadius.xs,
  },
  picture: {flex: 1, backgroundColor: colors.elevated},
  currentTile: {borderColor: colors.primary},
  addTile: {alignItems: 'center', justifyContent: 'center', backgroundColor: colors.elevated},
}))
