import {Text, View} from 'react-native'
import {chosen} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {CheckIcon, PlusIcon} from '@/ui/icons'

type InterestTagProps = {
  label: string
  isSelected: boolean
  disabled: boolean
  onPress: () => void
}

export function InterestTag({label, isSelected, disabled, onPress}: InterestTagProps) {
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <CustomPressable
      accessibilityLabel={label}
      {...chosen(isSelected)}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tag, isSelected && styles.selected]}
    >
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
      <View style={styles.badge}>
        {isSelected ? (
          <CheckIcon size={16} color={colors.inverted} />
        ) : (
          <PlusIcon size={16} color={colors.primary} />
        )}
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, shadows, spacing, typography}) => ({
  tag: {
    minHeight: 44,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingLeft: spacing.md,
    paddingRight: spacing.xs,
    borderRadius: borderRadius.full,
    borderWidth: 1,
    borderColor: colors.surfaceBorder,
    backgroundColor: colors.pillElevated,
    boxShadow: shadows.small,
  },
  selected: {backgroundColor: colors.primary},
  label: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
  selectedLabel: {color: colors.inverted},
  badge: {width: 24, height: 24, alignItems: 'center', justifyContent: 'center'},
}))
