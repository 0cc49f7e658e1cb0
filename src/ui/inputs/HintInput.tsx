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

type HintInputProps = TextInputProps & {ref?: Ref<TextInputInstance>}

/** A text field. Where texts are large, its hint shrinks until no word of it is cut. */
export function HintInput({style, onLayout, ...input}: HintInputProps) {
  const colors = useInputColors()
  const isLarge = useLargeText()
  const [fieldWidth, setFieldWidth] = useState(0)
  const [hintWidth, setHintWidth] = useState(0)

  const {placeholder: hint = '', multiline = false, value} = input
  const text = StyleSheet.flatten(style) ?? {}
  const {fontFamily, fontWeight, fontSize: baseSize = UNSTYLED_SIZE} = text
  const isFitted = isLarge && hint !== '' && !value
  const fontSize = useFittingFontSize({baseSize, fieldWidth, textWidth: hintWidth})

  return (
    <>
      {isFitted && (
        <View style={styles.measure}>
          <TextMeasure
            text={multiline ? longestWord(hint) : hint}
            style={{fontFamily, fontWeight, fontSize: baseSize}}
            onWidth={setHintWidth}
          />
        </View>
      )}
      <TextInput
        {...colors}
        {...input}
        onLayout={event => {
          setFieldWidth(event.nativeEvent.layout.width - paddingOf(text))
          onLayout?.(event)
        }}
        style={[style, isFitted && {fontSize}]}
      />
    </>
  )
}

const UNSTYLED_SIZE = 14

function longestWord(text: string) {
  return text.split(/\s/).reduce((longest, word) => (word.length > longest.length ? word : longest))
}

function paddingOf({padding = 0, paddingHorizontal = padding, ...style}: TextStyle) {
  const {paddingLeft = paddingHorizontal, paddingRight = paddingHorizontal} = style
  return Number(paddingLeft) + Number(paddingRight)
}

const styles = StyleSheet.create({
  measure: {position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none'},
})
