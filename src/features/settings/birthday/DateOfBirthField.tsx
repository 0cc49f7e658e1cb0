import {useState} from 'react'
import {formatDobDisplayValue, parseDobInputDate} from '@/data/repositories/dateOfBirth'
import type {TextKey} from '@/i18n/texts'
import {SettingsInput} from '../form/SettingsInput'
import {DatePickerDialog} from './DatePickerDialog'

export const EARLIEST_BIRTHDAY = new Date(1920, 0, 1)
const USUAL_BIRTHDAY = new Date(1990, 0, 1)

type DateOfBirthFieldProps = {
  label: string
  /** As it is shown, or empty. */
  value: string
  onChange: (value: string) => void
  /** Starts with the picker open. */
  openOnMount?: boolean
  errorKey?: TextKey
}

export function DateOfBirthField({
  label,
  value,
  onChange,
  openOnMount = false,
  errorKey,
}: DateOfBirthFieldProps) {
  const [isChoosing, setIsChoosing] = useState(openOnMount)
  const [today] = useState(() => new Date())
  return (
    <>
      <SettingsInput
        label={label}
        value={value}
        rightContent={null}
        onPress={() => setIsChoosing(true)}
        errorKey={errorKey}
      />
      <DatePickerDialog
        open={isChoosing}
        title={label}
        value={parseDobInputDate(value) ?? USUAL_BIRTHDAY}
        minimumDate={EARLIEST_BIRTHDAY}
        maximumDate={today}
        onCancel={() => setIsChoosing(false)}
        onConfirm={date => {
          setIsChoosing(false)
          onChange(formatDobDisplayValue(date))
        }}
      />
    </>
  )
}
