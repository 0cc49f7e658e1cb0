import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {AppImage, gridThumbnailSource} from '@/ui/images'

type FoundCollectionsProps = {
  collections: readonly ClusterSummary[]
  onPress: (collection: ClusterSummary) => void
  /** They follow below. */
  hasElements: boolean
}

/** Above the elements that were found: collections, and the titles of both. */
export function FoundCollections({collections, onPress, hasElements}: FoundCollectionsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.column}>
      {collections.length > 0 ? (
        <Text role="heading" style={styles.title}>
          {t('common.clusters')}
        </Text>
      ) : null}
      {collections.map(collection => (
        <CollectionRow
          key={collection.id}
          collection={collection}
          onPress={() => onPress(collection)}
        />
      ))}
      {hasElements ? (
        <Text role="heading" style={[styles.title, collections.length > 0 && styles.below]}>
          {t('common.elements')}
        </Text>
      ) : null}
    </View>
  )
}

type CollectionRowProps = {collection: ClusterSummary; onPress: () => void}

function CollectionRow({collection: {name, cover, elementCount}, onPress}: CollectionRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <CustomPressable role="button" accessibilityLabel={name} onPress={onPress} style={styles.row}>
      <View style={styles.cover}>
        {cover === null ? null : (
          <AppImage
            source={gridThumbnailSource(cover)}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.count}>
          {t('cluster.elementCount', {count: elementCount})}
        </Text>
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, size, spacing, typography}) => ({
  column: {
    gap: spacing.sm,
    paddingTop: spacing.xl,
    paddingBottom: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  title: {...typography.largePlus, color: colors.primary},
  below: {marginTop: spacing.md - spacing.sm},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.sm},
  cover: {
    width: size.lg,
    height: size.lg,
    borderRadius: borderRadius.sm,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  texts: {flex: 1, minWidth: 0},
  name: {...typography.regularPlus, color: colors.primary},
  count: {...typography.caption, color: colors.tertiary},
}))
