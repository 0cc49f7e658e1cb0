import {useTranslation} from 'react-i18next'
import {Text, useWindowDimensions, View} from 'react-native'
import type {Subcluster} from '@/data/repositories/records/clusters'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {CoverPicture} from '@/ui/elements'
import {FADE_IN_NEW} from '@/ui/images'
import {useLargeText} from '@/ui/layout'

type SubClusterCardProps = {cluster: Subcluster; onPress: () => void}

export function SubClusterCard({
  cluster: {name, cover, elementCount},
  onPress,
}: SubClusterCardProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const isLarge = useLargeText()

  return (
    <CustomPressable
      accessibilityLabel={name}
      onPress={onPress}
      style={[styles.card, {width: width * (isLarge ? 0.7 : 0.5)}]}
    >
      <View style={styles.cover}>
        <CoverPicture cover={cover} transition={FADE_IN_NEW} />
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

const useStyles = createStyles(({borderRadius, colors, shadows, size, spacing, typography}) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.xs,
    borderWidth: 1,
    borderColor: `${colors.primary}0D`,
    borderRadius: borderRadius.md,
    backgroundColor: colors.background,
    boxShadow: shadows.default,
  },
  cover: {
    width: size.lg,
    height: size.lg,
    borderRadius: borderRadius.xs,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  texts: {flex: 1, gap: 2},
  name: {...typography.regularPlus, color: colors.primary},
  count: {...typography.caption, color: colors.tertiary},
}))
