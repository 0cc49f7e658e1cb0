import {type ReactNode, useState} from 'react'
import {TextInput, type TextInputProps, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import type {InputRef} from '../frame/inputRegistry'
import {KEEPS_KEYBOARD} from '../frame/OnboardingInput'
import {TextMeasure} from '../frame/TextMeasure'

type UsernameInputProps = Pick<
  TextInputProps,
  | 'placeholder'
  | 'value'
  | 'onChangeText'
  | 'onSubmitEditing'
  | 'autoFocus'
  | 'returnKeyType'
  | 'accessibilityLabel'
> & {inputRef?: InputRef; prefix?: ReactNode}

/** As wide as its text, so that prefix and name stand in the middle together. */
export function UsernameInput({
  inputRef,
  prefix,
  placeholder = '',
  value = '',
  returnKeyType = 'next',
  ...inputProps
}: UsernameInputProps) {
  const {colors} = useTheme()
  const styles = useStyles()
  const [textWidth, setTextWidth] = useState(0)

  return (
    <View style={styles.row}>
      {prefix}
      <View style={[styles.field, {width: Math.max(MIN_WIDTH, textWidth + CURSOR_ROOM)}]}>
        <TextMeasure text={value || ' '} style={styles.text} onWidth={setTextWidth} />
        <TextInput
          {...inputProps}
          ref={inputRef}
          value={value}
          placeholder={placeholder}
          placeholderTextColor={colors.tertiary}
          returnKeyType={returnKeyType}
          autoCapitalize="none"
          autoCorrect={false}
          cursorColor={colors.primary}
          selectionColor={colors.surfaceBorder}
          style={[styles.text, styles.input]}
          {...KEEPS_KEYBOARD}
        />
      </View>
    </View>
  )
}

const MIN_WIDTH = 140
const CURSOR_ROOM = 40

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    paddingHorizontal: spacing.lg,
  },
  field: {flexShrink: 1, overflow: 'hidden'},
  text: typography.regularInput,
  input: {
    width: '100%',
    minHeight: 50,
    paddingVertical: 0,
    paddingHorizontal: 0,
    textAlign: 'left',
    textAlignVertical: 'center',
    color: colors.primary,
  },
}))
