import {type ReactNode, type Ref, useState} from 'react'
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {createStyles} from '@/platform/theme'
import {TextMeasure, useFittingFontSize, useInputColors} from '@/ui/inputs'
import {ANSWER_LIMIT, centredPlaceholderPadding} from './inputFit'

type BorderLessInputProps = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInputInstance>
  containerStyle?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
  /** Before the text. */
  prefix?: ReactNode
  centerPlaceholderWhenEmpty?: boolean
  /** Offers to show a secure entry. */
  toggleLabels?: {show: string; hide: string}
  /** Long texts shrink until they fit or are hard to read. */
  adjustsFontSizeToFit?: boolean
}

/** A large text field without a frame. */
export function BorderLessInput({
  ref,
  containerStyle,
  inputStyle,
  prefix,
  centerPlaceholderWhenEmpty = false,
  secureTextEntry = false,
  toggleLabels,
  adjustsFontSizeToFit = false,
  value = '',
  placeholder = '',
  ...inputProps
}: BorderLessInputProps) {
  const inputColors = useInputColors()
  const styles = useStyles()
  const [fieldWidth, setFieldWidth] = useState(0)
  const [textWidth, setTextWidth] = useState(0)
  const [placeholderWidth, setPlaceholderWidth] = useState(0)
  const [isRevealed, setRevealed] = useState(false)

  const font = {...styles.font, ...StyleSheet.flatten(inputStyle)}
  const baseSize = font.fontSize
  const fittingSize = useFittingFontSize({baseSize, fieldWidth, textWidth, limit: ANSWER_LIMIT})
  const fontSize = adjustsFontSizeToFit ? fittingSize : baseSize
  const padding =
    centerPlaceholderWhenEmpty && placeholder && !value
      ? centredPlaceholderPadding(fieldWidth, placeholderWidth)
      : undefined

  return (
    <View style={[styles.container, containerStyle]}>
      {prefix ? <Text style={styles.prefix}>{prefix}</Text> : null}
      <View
        style={styles.field}
        onLayout={({nativeEvent}) => setFieldWidth(nativeEvent.layout.width)}
      >
        {adjustsFontSizeToFit && (
          <TextMeasure
            text={value || placeholder}
            style={font}
            maxFontSizeMultiplier={ANSWER_LIMIT}
            onWidth={setTextWidth}
          />
        )}
        {centerPlaceholderWhenEmpty && (
          <TextMeasure
            text={placeholder || ' '}
            style={font}
            maxFontSizeMultiplier={ANSWER_LIMIT}
            onWidth={setPlaceholderWidth}
          />
        )}
        <TextInput
          {...inputColors}
          {...inputProps}
          ref={ref}
          maxFontSizeMultiplier={ANSWER_LIMIT}
          value={value}
          placeholder={placeholder}
          secureTextEntry={secureTextEntry && !isRevealed}
          style={[
            font,
            styles.input,
            {fontSize, textAlign: padding !== undefined || prefix ? 'left' : 'center'},
            padding !== undefined && {paddingHorizontal: padding},
          ]}
        />
      </View>
      {secureTextEntry && toggleLabels ? (
        <Pressable
          role="button"
          accessibilityLabel={isRevealed ? toggleLabels.hide : toggleLabels.show}
          onPress={() => setRevealed(!isRevealed)}
          style={styles.toggle}
        >
          <Text style={styles.toggleLabel}>
            {isRevealed ? toggleLabels.hide : toggleLabels.show}
          </Text>
        </Pressable>
      ) : null}
    </View>
  )
}

const MIN_HEIGHT = 50

const useStyles = createStyles(({colors, typography}) => ({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: MIN_HEIGHT,
  },
  prefix: {...typography.bodyBook.xxl, color: colors.primary},
  // Cuts off the layers in which texts are measured.
  field: {flex: 1, minWidth: 0, overflow: 'hidden'},
  font: {...typography.bodyBook.xxl, letterSpacing: -0.5},
  input: {
    width: '100%',
    minHeight: MIN_HEIGHT,
    paddingVertical: 0,
    paddingHorizontal: 0,
    textAlignVertical: 'center',
    color: colors.primary,
  },
  toggle: {position: 'absolute', right: 16, top: 0, bottom: 0, justifyContent: 'center'},
  toggleLabel: {...typography.caption, color: colors.tertiary},
}))
