import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {PinIcon} from '@/ui/icons'
import {AppImage, gridThumbnailSource} from '@/ui/images'

type CollectionCardProps = {
  width: number
  collection: Pick<ClusterSummary, 'id' | 'name' | 'elementCount' | 'cover' | 'isPinned'>
  onPress: () => void
  onLongPress?: () => void
}

export function CollectionCard({width, collection, onPress, onLongPress}: CollectionCardProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {name, elementCount, cover, isPinned} = collection

  return (
    <CustomPressable
      role="button"
      accessibilityLabel={name}
      haptics={false}
      onPress={onPress}
      onLongPress={onLongPress}
      style={{width}}
    >
      <View style={[styles.cover, {height: width}]}>
        {cover ? (
          <AppImage
            source={gridThumbnailSource(cover)}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
        ) : null}
      </View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
        {name}
      </Text>
      <View style={styles.footer}>
        {isPinned ? <PinIcon size={16} color={colors.tertiary} /> : null}
        <Text numberOfLines={1} style={styles.count}>
          {t('cluster.elementCount', {count: elementCount})}
        </Text>
      </View>
    </CustomPressable>
  )
}

/** Of what stands below the cover. */
export const COLLECTION_CARD_TEXT_HEIGHT = 48

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  cover: {
    overflow: 'hidden',
    borderRadius: borderRadius.element,
    backgroundColor: colors.elevated,
  },
  name: {...typography.regularPlus, marginTop: spacing.xs, color: colors.primary},
  footer: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs},
  count: {...typography.caption, color: colors.tertiary},
}))
