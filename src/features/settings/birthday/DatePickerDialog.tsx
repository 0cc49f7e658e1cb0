import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {padTwoDigits} from '@/data/repositories/dateOfBirth'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {Dialog, DialogFooter, DialogTitle} from '@/ui/feedback'
import {calendarDay, dateWheels} from './dateWheels'
import {ROW_HEIGHT} from './useWheel'
import {WheelColumn} from './WheelColumn'

type DatePickerProps = {
  title: string
  /** Where the wheels start. */
  value: Date
  /** Both can be chosen. */
  minimumDate: Date
  maximumDate: Date
  onCancel: () => void
  onConfirm: (date: Date) => void
}

export function DatePickerDialog({open, ...picker}: DatePickerProps & {open: boolean}) {
  return (
    <Dialog open={open} onOpenChange={picker.onCancel}>
      <DatePicker {...picker} />
    </Dialog>
  )
}

function DatePicker({
  title,
  value,
  minimumDate,
  maximumDate,
  onCancel,
  onConfirm,
}: DatePickerProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const [held, setHeld] = useState(() => calendarDay(value))
  const {years, months, days, year, month, day} = dateWheels(held, minimumDate, maximumDate)

  return (
    <>
      <DialogTitle style={styles.title}>{title}</DialogTitle>
      <View style={styles.wheels}>
        <View style={styles.band} />
        <WheelColumn
          label={`${title}, ${t('a11y.month')}`}
          values={months}
          value={month}
          format={padTwoDigits}
          onChange={chosen => setHeld({...held, month: chosen})}
        />
        <WheelColumn
          label={`${title}, ${t('a11y.day')}`}
          values={days}
          value={day}
          format={padTwoDigits}
          onChange={chosen => setHeld({...held, day: chosen})}
        />
        <WheelColumn
          wide
          label={`${title}, ${t('a11y.year')}`}
          values={years}
          value={year}
          format={String}
          onChange={chosen => setHeld({...held, year: chosen})}
        />
      </View>
      <DialogFooter>
        <Button
          text={t('common.cancel')}
          variant="secondary"
          style={styles.button}
          onPress={onCancel}
        />
        <Button
          text={t('common.ok')}
          style={styles.button}
          onPress={() => onConfirm(new Date(year, month - 1, day))}
        />
      </DialogFooter>
    </>
  )
}

const useStyles = createStyles(({borderRadius, colors, typography}) => ({
  title: {...typography.largePlus, textAlign: 'center'},
  wheels: {flexDirection: 'row', height: 5 * ROW_HEIGHT},
  band: {
    position: 'absolute',
    top: 2 * ROW_HEIGHT,
    left: 0,
    right: 0,
    height: ROW_HEIGHT,
    borderRadius: borderRadius.sm,
    backgroundColor: colors.elevated,
    pointerEvents: 'none',
  },
  button: {flex: 1},
}))
