import {ScrollView, Text} from 'react-native'
import {chosen} from '@/platform/accessibility'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'

type ChipsProps<Option> = {
  options: readonly Option[]
  current: Option
  labelOf: (option: Option) => string
  onChoose: (option: Option) => void
}

/** One of a few, side by side from edge to edge of the screen. */
export function Chips<Option extends string | number>({
  options,
  current,
  labelOf,
  onChoose,
}: ChipsProps<Option>) {
  const styles = useStyles()
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bleeding}
      contentContainerStyle={styles.row}
    >
      {options.map(option => {
        const isChosen = option === current
        return (
          <CustomPressable
            key={option}
            accessibilityLabel={labelOf(option)}
            {...chosen(isChosen)}
            onPress={() => onChoose(option)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <Text style={[styles.label, isChosen && styles.chosenLabel]}>{labelOf(option)}</Text>
          </CustomPressable>
        )
      })}
    </ScrollView>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  bleeding: {marginHorizontal: -spacing.md},
  row: {flexDirection: 'row', gap: spacing.xs, paddingHorizontal: spacing.md},
  chip: {
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: borderRadius.full,
    backgroundColor: colors.elevated,
  },
  chosen: {backgroundColor: colors.primary},
  label: {...typography.regularPlus, color: colors.primary},
  chosenLabel: {color: colors.inverted},
}))
