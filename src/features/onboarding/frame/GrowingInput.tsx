import {useState} from 'react'
import {TextInput, type TextInputProps, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {useInputColors} from '@/ui/inputs'
import type {InputRef} from './inputRegistry'
import {KEEPS_KEYBOARD} from './OnboardingInput'
import {TextMeasure} from './TextMeasure'

type GrowingInputProps = Omit<TextInputProps, 'style'> & {
  inputRef?: InputRef
  minWidth: number
  /** Right of the text. */
  cursorRoom: number
}

/** As wide as its text, so that it stands in the middle together with what comes before it. */
export function GrowingInput({
  inputRef,
  minWidth,
  cursorRoom,
  value = '',
  placeholder = '',
  ...inputProps
}: GrowingInputProps) {
  const inputColors = useInputColors()
  const styles = useStyles()
  const [textWidth, setTextWidth] = useState(0)

  return (
    <View style={[styles.field, {width: Math.max(minWidth, textWidth + cursorRoom)}]}>
      <TextMeasure text={value || placeholder || ' '} style={styles.text} onWidth={setTextWidth} />
      <TextInput
        {...inputColors}
        {...inputProps}
        ref={inputRef}
        value={value}
        placeholder={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        style={[styles.text, styles.input]}
        {...KEEPS_KEYBOARD}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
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
