import {memo, useMemo} from 'react'
import {Pressable, Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {turnable} from '@/platform/touch-and-keys/turnable'
import {ScrollHost} from '@/ui/scroll-host'
import {ROW_HEIGHT, useWheel} from './useWheel'

type WheelColumnProps = {
  label: string
  values: readonly number[]
  value: number
  onChange: (value: number) => void
  format: (value: number) => string
  wide?: boolean
}

/** One wheel of the date picker: five rows high, with the chosen one in the middle. */
export function WheelColumn({label, values, value, onChange, format, wide}: WheelColumnProps) {
  const styles = useStyles()
  const {scrollView, middle, scrollToRow, listeners} = useWheel({values, value, onChange})

  // Phones round an interval to whole pixels, and miss the last rows by far.
  const stops = useMemo(() => values.map((_, row) => row * ROW_HEIGHT), [values])

  function turn(by: 1 | -1) {
    const next = values[values.indexOf(value) + by]
    if (next !== undefined) onChange(next)
  }

  return (
    <View
      {...turnable(turn)}
      accessibilityLabel={label}
      aria-valuemin={values[0]}
      aria-valuemax={values.at(-1)}
      aria-valuenow={value}
      aria-valuetext={format(value)}
      style={wide ? styles.wide : styles.column}
    >
      <ScrollHost
        ref={scrollView}
        tabIndex={-1}
        {...listeners}
        scrollEventThrottle={16}
        snapToOffsets={stops}
        decelerationRate="fast"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
      >
        {values.map((row, index) => (
          <WheelRow
            key={row}
            text={format(row)}
            index={index}
            distance={Math.min(Math.abs(index - middle), 2)}
            onPress={scrollToRow}
          />
        ))}
      </ScrollHost>
    </View>
  )
}

type WheelRowProps = {
  text: string
  index: number
  /** From the middle, in rows; whatever is further away than 1 looks alike. */
  distance: number
  onPress: (row: number, animated: boolean) => void
}

const WheelRow = memo(
  function WheelRow({text, index, distance, onPress}: WheelRowProps) {
    const styles = useStyles()
    return (
      // Neither keys nor screen readers stop here: the wheel is one thing for them.
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => onPress(index, true)}
        style={styles.row}
      >
        <Text
          maxFontSizeMultiplier={1.6}
          style={distance === 0 ? styles.middle : distance === 1 ? styles.near : styles.far}
        >
          {text}
        </Text>
      </Pressable>
    )
  },
  // Each press scrolls to a row alike, whichever drawing of the wheel it comes from.
  (before, now) =>
    before.text === now.text && before.index === now.index && before.distance === now.distance,
)

const useStyles = createStyles(({colors, typography}) => ({
  column: {flex: 1},
  wide: {flex: 1.4},
  rows: {paddingVertical: 2 * ROW_HEIGHT},
  row: {height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center'},
  middle: {...typography.largePlus, color: colors.primary},
  near: {...typography.large, color: colors.tertiary, opacity: 0.7},
  far: {...typography.large, color: colors.tertiary, opacity: 0.35},
}))
