import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {FittingInput, MultilineInput} from '@/ui/inputs'
import {lengthOf} from './communityForm'

type CommunityFieldProps = {
  label: string
  placeholder: string
  value: string
  onChange: (value: string) => void
  /** In characters. What is longer can be typed, but not saved. */
  max: number
  /** Of a text with several lines. */
  lines?: 'few' | 'many'
}

export function CommunityField({
  label,
  placeholder,
  value,
  onChange,
  max,
  lines,
}: CommunityFieldProps) {
  const styles = useStyles()
  const length = lengthOf(value)
  const input = {value, placeholder, accessibilityLabel: label, onChangeText: onChange}

  return (
    <View style={styles.field}>
      <View style={styles.head}>
        <Text style={styles.label}>{label}</Text>
        <Text style={[styles.count, length > max && styles.over]}>
          {length}/{max}
        </Text>
      </View>
      {lines ? (
        <MultilineInput {...input} style={[styles.input, styles.lines, styles[lines]]} />
      ) : (
        <FittingInput {...input} style={styles.input} />
      )}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  field: {gap: spacing.xs},
  head: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm},
  label: {...typography.regular, flexShrink: 1, color: colors.primary},
  count: {...typography.regular, color: colors.tertiary},
  over: {color: colors.alert},
  input: {
    ...typography.large,
    minHeight: 56,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
    borderRadius: borderRadius.md,
    textAlignVertical: 'center',
    color: colors.primary,
    backgroundColor: colors.elevated,
  },
  lines: {textAlignVertical: 'top'},
  few: {minHeight: 96},
  many: {minHeight: 160},
}))
