import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {
  Pressable,
  type StyleProp,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {EyeOffIcon, EyeOnIcon} from '@/features/settings'
import {createStyles, useTheme} from '@/platform/theme'
import {KEEPS_FOCUS} from '@/platform/touch-and-keys/keepsFocus'
import {TextMeasure, useFittingFontSize, useInputColors} from '@/ui/inputs'
import type {InputRef} from '../frame/keyboard'

type AuthInputProps = Omit<TextInputProps, 'style'> & {
  inputRef?: InputRef
  containerStyle?: StyleProp<ViewStyle>
}

/** A field in a box that rises a little while it is typed into. */
export function AuthInput({
  inputRef,
  containerStyle,
  onFocus,
  onBlur,
  secureTextEntry = false,
  ...inputProps
}: AuthInputProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const inputColors = useInputColors()
  const styles = useStyles()
  const [isMasked, setMasked] = useState(true)
  const shadow = useSharedValue(0)
  const shadowStyle = useAnimatedStyle(() => ({opacity: shadow.get()}))
  const [textWidth, setTextWidth] = useState(0)
  const [fieldWidth, setFieldWidth] = useState(0)
  const isMaskedText = secureTextEntry && isMasked && Boolean(inputProps.value)
  const fontSize = useFittingFontSize({
    baseSize: styles.text.fontSize,
    fieldWidth,
    textWidth: isMaskedText ? 0 : textWidth,
  })
  const Eye = isMasked ? EyeOffIcon : EyeOnIcon

  return (
    <View style={[styles.box, containerStyle]}>
      <Animated.View style={[styles.shadow, shadowStyle]} />
      <View style={styles.measure}>
        <TextMeasure
          text={inputProps.value || inputProps.placeholder || ' '}
          style={styles.text}
          onWidth={setTextWidth}
        />
      </View>
      <TextInput
        {...inputColors}
        {...inputProps}
        ref={inputRef}
        onLayout={({nativeEvent}) => setFieldWidth(nativeEvent.layout.width)}
        secureTextEntry={secureTextEntry && isMasked}
        accessibilityLabel={inputProps.accessibilityLabel ?? inputProps.placeholder}
        onFocus={event => {
          shadow.set(withTiming(1, {duration: FOCUS_MS}))
          onFocus?.(event)
        }}
        onBlur={event => {
          shadow.set(withTiming(0, {duration: FOCUS_MS}))
          onBlur?.(event)
        }}
        style={[styles.text, styles.input, {fontSize}]}
      />
      {secureTextEntry && (
        <Pressable
          role="button"
          accessibilityLabel={t(isMasked ? 'a11y.showPassword' : 'a11y.hidePassword')}
          {...KEEPS_FOCUS}
          hitSlop={10}
          onPress={() => setMasked(!isMasked)}
        >
          <Eye size={20} color={colors.primary} />
        </Pressable>
      )}
    </View>
  )
}

const FOCUS_MS = 120

const useStyles = createStyles(({borderRadius, colors, shadows, spacing, typography}) => ({
  box: {
    width: '100%',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    borderRadius: borderRadius.md,
    borderWidth: 1,
    borderColor: colors.surfaceBorder,
  },
  shadow: {
    position: 'absolute',
    inset: 0,
    borderRadius: borderRadius.md,
    backgroundColor: colors.pillElevated,
    boxShadow: shadows.default,
    pointerEvents: 'none',
  },
  measure: {position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none'},
  text: typography.large,
  input: {
    // Browsers would draw the text beneath the shadow's layer.
    zIndex: 1,
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    paddingHorizontal: 0,
    color: colors.primary,
  },
}))
