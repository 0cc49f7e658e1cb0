import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native'

type TextMeasureProps = {
  text: string
  style: StyleProp<TextStyle>
  maxFontSizeMultiplier?: number
  onWidth: (width: number) => void
}

/** Tells how wide a text is on one line. Nobody sees it. */
export function TextMeasure({text, style, maxFontSizeMultiplier, onWidth}: TextMeasureProps) {
  return (
    <View aria-hidden style={styles.layer}>
      <Text
        numberOfLines={1}
        style={style}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        onLayout={({nativeEvent}) => onWidth(nativeEvent.layout.width)}
      >
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  // Wide enough for any text, and cut off so that nothing can be scrolled there.
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 4096,
    flexDirection: 'row',
    opacity: 0,
    pointerEvents: 'none',
  },
})
