import {useIsFocused} from '@react-navigation/native'
import type {ReactNode} from 'react'
import type {TextInputProps} from 'react-native'
import {createStyles} from '@/platform/theme'
import {BorderLessInput} from './BorderLessInput'
import {ANSWER_LINE_HEIGHT} from './inputFit'
import type {InputRef} from './keyboard'
import {unlessSecondTap} from './secondTap'

type OnboardingInputProps = Pick<
  TextInputProps,
  | 'placeholder'
  | 'value'
  | 'onChangeText'
  | 'onSubmitEditing'
  | 'secureTextEntry'
  | 'autoFocus'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'returnKeyType'
  | 'keyboardType'
  | 'textContentType'
> & {inputRef?: InputRef; prefix?: ReactNode; adjustsFontSizeToFit?: boolean}

/** The one field of a step. */
export function OnboardingInput({
  inputRef,
  prefix,
  autoFocus = true,
  autoCapitalize = 'none',
  returnKeyType = 'next',
  onSubmitEditing,
  ...inputProps
}: OnboardingInputProps) {
  const styles = useStyles()
  // A step that comes back to life beneath the current one must leave it the keyboard.
  const isOnTop = useIsFocused()

  return (
    <BorderLessInput
      {...inputProps}
      ref={inputRef}
      prefix={prefix}
      autoFocus={autoFocus && isOnTop}
      autoCapitalize={autoCapitalize}
      autoCorrect={false}
      returnKeyType={returnKeyType}
      onSubmitEditing={event => unlessSecondTap(() => onSubmitEditing?.(event))}
      accessibilityLabel={inputProps.placeholder}
      centerPlaceholderWhenEmpty={!prefix}
      containerStyle={styles.container}
      inputStyle={styles.input}
      {...KEEPS_KEYBOARD}
    />
  )
}

/** Submits without losing the focus; browsers know only the older of the two settings. */
export const KEEPS_KEYBOARD = {submitBehavior: 'submit', blurOnSubmit: false} as const

const useStyles = createStyles(({spacing, typography}) => ({
  container: {width: '100%', paddingHorizontal: spacing.lg},
  input: {...typography.regularInput, lineHeight: ANSWER_LINE_HEIGHT},
}))
