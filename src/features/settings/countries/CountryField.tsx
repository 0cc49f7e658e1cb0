import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {getLocalizedCountryLabel} from '@/i18n/countryNames'
import {useTheme} from '@/platform/theme'
import {ChevronDownIcon} from '@/ui/icons'
import {SettingsInput} from '../form/SettingsInput'
import {CountryCodeSheet} from './CountryCodeSheet'

type CountryFieldProps = {
  label: string
  placeholder: string
  /** A country's code, or an empty text. */
  value: string
  onChange: (code: string) => void
}

export function CountryField({label, placeholder, value, onChange}: CountryFieldProps) {
  const {i18n} = useTranslation()
  const {colors} = useTheme()
  const [isChoosing, setChoosing] = useState(false)

  return (
    <>
      <SettingsInput
        label={label}
        placeholder={placeholder}
        value={getLocalizedCountryLabel(value, i18n.language)}
        rightIcon={<ChevronDownIcon size={18} color={colors.tertiary} />}
        onPress={() => setChoosing(true)}
      />
      <CountryCodeSheet
        visible={isChoosing}
        selectedCountryCode={value}
        onSelectCountryCode={onChange}
        onDismiss={() => setChoosing(false)}
      />
    </>
  )
}
