import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ChevronDownIcon} from '@/ui/icons'
import {GrowingInput} from '../frame/GrowingInput'
import {ANSWER_LIMIT} from '../frame/inputFit'
import type {InputRef} from '../frame/keyboard'
import {useOnboardingStore} from '../state/onboardingStore'
import {KEYBOARD_BY_STEP} from '../state/steps'
import {DEFAULT_COUNTRY, phoneCodeOf, readPhoneInput} from './phoneNumbers'

type PhoneNumberFieldProps = {
  inputRef: InputRef
  onChange: () => void
  onCountryPress: () => void
  onSubmit: () => void
}

/** The country's code and, beside it, the number without that code. */
export function PhoneNumberField({
  inputRef,
  onChange,
  onCountryPress,
  onSubmit,
}: PhoneNumberFieldProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const phoneNumber = useOnboardingStore(form => form.phoneNumber)
  const countryCode = useOnboardingStore(form => form.phoneCountryCode)
  const [hasOpenCode, setOpenCode] = useState(false)
  const text = hasOpenCode ? `+${phoneNumber}` : phoneNumber
  const placeholder = t('onboarding.phone.placeholder')
  const phoneCode = phoneCodeOf(countryCode)

  function change(typed: string) {
    const {setPhoneNumber, setPhoneCountryCode} = useOnboardingStore.getState()
    const input = readPhoneInput(typed, countryCode ?? DEFAULT_COUNTRY)
    onChange()
    setOpenCode(input.hasOpenCode)
    if (input.countryCode !== countryCode) setPhoneCountryCode(input.countryCode)
    setPhoneNumber(input.phoneNumber)
  }

  return (
    <View style={styles.row}>
      <CustomPressable
        haptics={false}
        focusable={false}
        accessibilityLabel={phoneCode}
        onPress={onCountryPress}
        style={styles.country}
      >
        <Text maxFontSizeMultiplier={ANSWER_LIMIT} style={styles.phoneCode}>
          {phoneCode}
        </Text>
        <ChevronDownIcon size={16} color={colors.tertiary} />
      </CustomPressable>
      <GrowingInput
        inputRef={inputRef}
        value={text}
        onChangeText={change}
        onSubmitEditing={onSubmit}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        keyboardType={KEYBOARD_BY_STEP.phoneNumber}
        autoComplete="tel"
        textContentType="telephoneNumber"
        returnKeyType="next"
        minWidth={160}
        cursorRoom={8}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    width: '100%',
    paddingHorizontal: spacing.lg,
  },
  country: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, minHeight: 50},
  phoneCode: {...typography.regularInput, color: colors.tertiary},
}))
