import {Text, View} from 'react-native'
import type {ClusterBarAction} from '@/platform/tab-bar/tabBarStore'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ChevronDownIcon} from '@/ui/icons'
import {BAR_PILL_RADIUS} from './barSize'

type ClusterBarContentProps = {
  actions: readonly ClusterBarAction[]
  variant?: 'cluster' | 'organize'
}

export function ClusterBarContent({actions, variant = 'cluster'}: ClusterBarContentProps) {
  const styles = useStyles()
  const isOrganizing = variant === 'organize'

  return (
    <View style={styles.row}>
      {actions.map(({key, label, icon, onPress, disabled = false}) => {
        // Organizing dims a disabled action and, once more, what it shows.
        const dimmed = disabled && isOrganizing && styles.dimmed
        return (
          <CustomPressable
            key={key}
            accessibilityLabel={label}
            disabled={disabled}
            onPress={onPress}
            style={[styles.action, disabled && (isOrganizing ? styles.dimmed : styles.disabled)]}
          >
            <View style={dimmed}>{icon}</View>
            <Text
              numberOfLines={1}
              // The bar keeps its size, so larger letters would only be cut.
              allowFontScaling={false}
              adjustsFontSizeToFit
              minimumFontScale={0.8}
              style={[isOrganizing ? styles.quietLabel : styles.label, dimmed]}
            >
              {label}
            </Text>
          </CustomPressable>
        )
      })}
    </View>
  )
}

export function ClusterSeeSimilarBarContent({
  label,
  onPress,
}: {
  label: string
  onPress: () => void
}) {
  const styles = useStyles()
  const {primary} = useTheme().colors

  return (
    <CustomPressable accessibilityLabel={label} onPress={onPress} style={styles.seeSimilar}>
      <Text numberOfLines={1} allowFontScaling={false} style={styles.seeSimilarLabel}>
        {label}
      </Text>
      <ChevronDownIcon size={18} color={primary} />
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors, typography, spacing}) => ({
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.xs},
  action: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.xxs},
  disabled: {opacity: 0.4},
  dimmed: {opacity: 0.5},
  label: {...typography.buttonSmall, color: colors.primary},
  quietLabel: {...typography.captionPlus, color: colors.tertiary},
  seeSimilar: {
    flex: 1,
    height: '100%',
    borderRadius: BAR_PILL_RADIUS,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
  },
  seeSimilarLabel: {...typography.largePlus, color: colors.primary},
}))
