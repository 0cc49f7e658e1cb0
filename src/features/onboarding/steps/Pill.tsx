import type {ReactNode} from 'react'
import {ActivityIndicator, StyleSheet, Text, View} from 'react-native'
import {chosen} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'

type PillProps = {
  icon?: ReactNode
  label: string
  onPress: () => void
  variant?: 'chip' | 'selection'
  selected?: boolean
  disabled?: boolean
  loading?: boolean
  testID?: string
}

/** A choice among others. Only the variant "selection" shows that it is taken. */
export function Pill({
  icon,
  label,
  onPress,
  variant = 'chip',
  selected = false,
  disabled = false,
  loading = false,
  testID,
}: PillProps) {
  const {colors} = useTheme()
  const styles = useStyles()
  const isTaken = variant === 'selection' && selected
  const isDisabled = disabled || loading

  return (
    <CustomPressable
      testID={testID}
      {...chosen(selected)}
      busy={loading}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.pill, styles[variant], isTaken && styles.taken]}
    >
      {icon}
      {loading && (
        <View style={styles.spinner}>
          <ActivityIndicator size="small" color={colors.inverted} />
        </View>
      )}
      <Text style={[styles[`${variant}Label`], isTaken && styles.takenLabel]}>{label}</Text>
    </CustomPressable>
  )
}

const useStyles = createStyles(
  ({borderRadius, choicePill, colors, shadows, spacing, typography}) => ({
    pill: {flexDirection: 'row', alignItems: 'center'},
    chip: {
      gap: spacing.xs,
      paddingVertical: spacing.sm - 1,
      paddingHorizontal: spacing.sm,
      borderRadius: borderRadius.sm,
      borderWidth: 1,
      borderColor: colors.surfaceBorder,
    },
    chipLabel: {...typography.regularPlus, color: colors.primary},
    selection: {
      justifyContent: 'center',
      width: choicePill.width,
      maxWidth: '100%',
      minHeight: choicePill.minHeight,
      paddingHorizontal: choicePill.paddingHorizontal,
      borderRadius: borderRadius.full,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.surfaceBorder,
      backgroundColor: colors.pillElevated,
      boxShadow: shadows.small,
    },
    selectionLabel: {
      ...typography.buttonLarge,
      flexShrink: 1,
      // Into the padding, which is there for the spinner: "Prefer not to say" stays on one line.
      marginHorizontal: -spacing.lg,
      textAlign: 'center',
      color: colors.primary,
    },
    taken: {backgroundColor: colors.primary, borderColor: 'transparent'},
    takenLabel: {color: colors.inverted},
    spinner: {
      position: 'absolute',
      left: 0,
      top: 0,
      bottom: 0,
      width: 2 * choicePill.spinnerCenterOffset,
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
)
