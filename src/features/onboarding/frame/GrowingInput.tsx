import {useIsFocused} from '@react-navigation/native'
import {useState} from 'react'
import {TextInput, type TextInputProps, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {TextMeasure, useFittingFontSize, useInputColors} from '@/ui/inputs'
import {ANSWER_LIMIT, ANSWER_LINE_HEIGHT} from './inputFit'
import type {InputRef} from './keyboard'
import {KEEPS_KEYBOARD} from './OnboardingInput'
import {unlessSecondTap} from './secondTap'

type GrowingInputProps = Omit<TextInputProps, 'style'> & {
  inputRef?: InputRef
  minWidth: number
  /** Right of the text. */
  cursorRoom: number
}

/** As wide as its text, so that both stand in the middle with what comes before; at most as wide as there is room. */
export function GrowingInput({
  inputRef,
  minWidth,
  cursorRoom,
  value = '',
  placeholder = '',
  onSubmitEditing,
  ...inputProps
}: GrowingInputProps) {
  const inputColors = useInputColors()
  const styles = useStyles()
  // A step that comes back to life beneath the current one must leave it the keyboard.
  const isOnTop = useIsFocused()
  const [textWidth, setTextWidth] = useState(0)
  const [room, setRoom] = useState(Infinity)
  const width = Math.max(minWidth, textWidth + cursorRoom)
  const fontSize = useFittingFontSize({
    baseSize: styles.text.fontSize,
    fieldWidth: room - cursorRoom,
    textWidth,
    limit: ANSWER_LIMIT,
  })

  return (
    <View
      style={[styles.field, {width}]}
      // Narrower than it wants to be, it has all the room there is.
      onLayout={({nativeEvent: {layout}}) =>
        setRoom(layout.width < width - 1 ? layout.width : Infinity)
      }
    >
      <TextMeasure
        text={value || placeholder || ' '}
        style={styles.text}
        maxFontSizeMultiplier={ANSWER_LIMIT}
        onWidth={setTextWidth}
      />
      <TextInput
        {...inputColors}
        {...inputProps}
        ref={inputRef}
        maxFontSizeMultiplier={ANSWER_LIMIT}
        value={value}
        placeholder={placeholder}
        autoFocus={isOnTop}
        onSubmitEditing={event => unlessSecondTap(() => onSubmitEditing?.(event))}
        autoCapitalize="none"
        autoCorrect={false}
        style={[styles.text, styles.input, {fontSize}]}
        {...KEEPS_KEYBOARD}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  field: {flexShrink: 1, overflow: 'hidden'},
  text: {...typography.regularInput, lineHeight: ANSWER_LINE_HEIGHT},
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
