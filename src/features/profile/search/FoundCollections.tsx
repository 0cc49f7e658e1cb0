import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {CollectionLine} from '../CollectionLine'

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
  const {size} = useTheme()
  return (
    <View style={styles.column}>
      {collections.length > 0 ? (
        <Text role="heading" style={styles.title}>
          {t('common.clusters')}
        </Text>
      ) : null}
      {collections.map(collection => (
        <CustomPressable
          key={collection.id}
          accessibilityLabel={collection.name}
          onPress={() => onPress(collection)}
        >
          <CollectionLine
            collection={collection}
            note={t('cluster.elementCount', {count: collection.elementCount})}
            size={size.lg}
          />
        </CustomPressable>
      ))}
      {hasElements ? (
        <Text role="heading" style={[styles.title, collections.length > 0 && styles.below]}>
          {t('common.elements')}
        </Text>
      ) : null}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  column: {
    gap: spacing.sm,
    paddingTop: spacing.xl,
    paddingBottom: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  title: {...typography.largePlus, color: colors.primary},
  below: {marginTop: spacing.md - spacing.sm},
}))
