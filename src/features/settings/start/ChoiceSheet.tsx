import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {CheckIcon} from '@/ui/icons'
import {AppSheet, SheetGrabber} from '@/ui/sheets'

type ChoiceSheetProps<Value extends string> = {
  visible: boolean
  title: string
  options: readonly {value: Value; label: string}[]
  value: Value
  onSelect: (value: Value) => void
  onClose: () => void
}

/** Asks for one of a few values. */
export function ChoiceSheet<Value extends string>({
  visible,
  title,
  options,
  value: chosen,
  onSelect,
  onClose,
}: ChoiceSheetProps<Value>) {
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <AppSheet visible={visible} onClose={onClose} label={title}>
      <SheetGrabber style={styles.grabber} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View role="radiogroup" style={styles.options}>
        {options.map(({value, label}) => (
          <CustomPressable
            key={value}
            role="radio"
            accessibilityLabel={label}
            aria-checked={value === chosen}
            onPress={() => onSelect(value)}
            style={styles.option}
          >
            <Text style={[styles.label, value === chosen && styles.chosen]}>{label}</Text>
            {value === chosen ? <CheckIcon size={24} color={colors.primary} /> : null}
          </CustomPressable>
        ))}
      </View>
    </AppSheet>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  grabber: {marginTop: 0, marginBottom: 0},
  title: {
    ...typography.largePlus,
    marginTop: spacing.md,
    marginBottom: spacing.xs,
    marginHorizontal: spacing.lg,
    color: colors.primary,
  },
  options: {paddingBottom: spacing.md},
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
  },
  label: {...typography.large, flexShrink: 1, color: colors.tertiary},
  chosen: {color: colors.primary},
}))
