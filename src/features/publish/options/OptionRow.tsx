import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ChevronRightIcon} from '@/ui/icons'
import {useLargeText} from '@/ui/layout'

type OptionRowProps = {label: string; value: string; onPress: () => void}

export function OptionRow({label, value, onPress}: OptionRowProps) {
  const {colors} = useTheme()
  const styles = useStyles()
  const isStacked = useLargeText()

  return (
    <CustomPressable
      accessibilityLabel={`${label}, ${value}`}
      targetScale={0.98}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.texts, isStacked && styles.stacked]}>
        <Text style={styles.label}>{label}</Text>
        <Text numberOfLines={isStacked ? 2 : 1} style={[styles.value, !isStacked && styles.atEnd]}>
          {value}
        </Text>
      </View>
      <ChevronRightIcon size={16} color={colors.tertiary} />
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingVertical: spacing.xs,
  },
  texts: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.md},
  stacked: {flexDirection: 'column', alignItems: 'flex-start', gap: spacing.xxs},
  label: {...typography.regularPlus, color: colors.primary},
  value: {...typography.regular, lineHeight: 18, flexShrink: 1, color: colors.tertiary},
  atEnd: {flexGrow: 1, textAlign: 'right'},
}))
