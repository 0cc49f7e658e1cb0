import {type Ref, useState} from 'react'
import {
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native'
import {useLargeText} from '@/ui/layout'
import {TextMeasure} from './TextMeasure'
import {useFittingFontSize} from './useFittingFontSize'
import {useInputColors} from './useInputColors'

type FittingInputProps = TextInputProps & {ref?: Ref<TextInputInstance>}

/** A text field. Where texts are large, a hint or a line shrinks until it fits or is hard to read. */
export function FittingInput({style, onLayout, ...input}: FittingInputProps) {
  const colors = useInputColors()
  const isLarge = useLargeText()
  const [fieldWidth, setFieldWidth] = useState(0)
  const [textWidth, setTextWidth] = useState(0)

  const {placeholder: hint = '', multiline = false, secureTextEntry = false, value} = input
  const looks = StyleSheet.flatten(style) ?? {}
  const {fontFamily, fontWeight, fontSize: baseSize = UNSTYLED_SIZE} = looks
  const line = multiline || secureTextEntry ? '' : value
  const measured = (value ? line : multiline ? longestWord(hint) : hint) ?? ''
  const isFitted = isLarge && measured !== ''
  const fontSize = useFittingFontSize({baseSize, fieldWidth, textWidth})

  return (
    <>
      {isFitted && (
        <View style={styles.measure}>
          <TextMeasure
            text={measured}
            style={{fontFamily, fontWeight, fontSize: baseSize}}
            onWidth={setTextWidth}
          />
        </View>
      )}
      <TextInput
        {...colors}
        {...input}
        onLayout={event => {
          setFieldWidth(event.nativeEvent.layout.width - paddingOf(looks))
          onLayout?.(event)
        }}
        style={[style, isFitted && {fontSize}]}
      />
    </>
  )
}

const UNSTYLED_SIZE = 14

/** Chinese and Japanese lines may break after any letter. */
const WORD_END = /\s|(?<=[\u2e80-\u9fff])/

function longestWord(text: string) {
  return text
    .split(WORD_END)
    .reduce((longest, word) => (word.length > longest.length ? word : longest))
}

function paddingOf({padding = 0, paddingHorizontal = padding, ...style}: TextStyle) {
  const {paddingLeft = paddingHorizontal, paddingRight = paddingHorizontal} = style
  return Number(paddingLeft) + Number(paddingRight)
}

const styles = StyleSheet.create({
  measure: {position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none'},
})
