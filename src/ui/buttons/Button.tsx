import type {ReactNode, Ref} from 'react'
import {
  type PressableInstance,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import Animated, {type AnimatedStyle} from 'react-native-reanimated'
import {createStyles, useTheme} from '@/platform/theme'
import {buttonLook, type ButtonSize, type ButtonVariant} from './buttonLooks'
import {CustomPressable} from './CustomPressable'
import {LogoSpinner} from './LogoSpinner'

const COLOR_TRANSITION_MS = 200
const SPINNER_SIZE = 20

type ButtonProps = {
  text?: string
  leftIcon?: ReactNode
  /** As wide as high, for an icon alone. */
  icon?: boolean
  variant?: ButtonVariant
  size?: ButtonSize
  disabled?: boolean
  /** Shows a spinner and takes no presses, without looking disabled. */
  loading?: boolean
  /** As wide as its content, centred in its parent. */
  fitContent?: boolean
  fullWidth?: boolean
  haptics?: boolean
  /** Replaces the look's colour, also while disabled. */
  backgroundColor?: string
  textColor?: string
  style?: StyleProp<AnimatedStyle<ViewStyle>>
  textStyle?: StyleProp<AnimatedStyle<TextStyle>>
  onPress?: () => void
  onPressIn?: () => void
  onPressOut?: () => void
  focusable?: boolean
  accessibilityLabel?: string
  testID?: string
  ref?: Ref<PressableInstance>
}

export function Button({
  text,
  leftIcon,
  icon = false,
  variant = 'primary',
  size = 'large',
  disabled = false,
  loading = false,
  fitContent = false,
  fullWidth = false,
  backgroundColor,
  textColor,
  style,
  textStyle,
  onPress,
  onPressIn,
  onPressOut,
  accessibilityLabel = text,
  ...pressableProps
}: ButtonProps) {
  const theme = useTheme()
  const styles = useStyles()
  const look = buttonLook(variant, disabled, theme)
  const color = textColor ?? look.text

  return (
    <CustomPressable
      {...pressableProps}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      busy={loading}
      onPress={() => onPress?.()}
      onPressIn={() => onPressIn?.()}
      onPressOut={() => onPressOut?.()}
      style={[
        styles.button,
        styles[size],
        icon && [styles.iconOnly, {width: heights[size], height: heights[size]}],
        variant === 'glass' && styles.glass,
        variant === 'outline' && styles.outline,
        fitContent && styles.fitContent,
        fullWidth && styles.fullWidth,
        {backgroundColor: backgroundColor ?? look.fill},
        style,
      ]}
    >
      {loading ? (
        <LogoSpinner size={SPINNER_SIZE} tintColor={color} />
      ) : (
        <>
          {leftIcon ? <View style={styles.leftIcon}>{leftIcon}</View> : null}
          {text ? (
            <Animated.Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.text, {color}, textStyle]}
            >
              {text}
            </Animated.Text>
          ) : null}
        </>
      )}
    </CustomPressable>
  )
}

const heights = {extraSmall: 28, small: 34, regular: 40, large: 48, extraLarge: 56}

const useStyles = createStyles(({borderRadius, colors, shadows, spacing, typography}) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    paddingVertical: spacing.xxs,
    borderRadius: borderRadius.full,
    overflow: 'hidden',
    transitionProperty: 'backgroundColor',
    transitionDuration: COLOR_TRANSITION_MS,
  },
  extraSmall: {minHeight: heights.extraSmall, paddingHorizontal: spacing.xs},
  small: {minHeight: heights.small, paddingHorizontal: spacing.sm},
  regular: {minHeight: heights.regular, paddingHorizontal: spacing.md},
  large: {minHeight: heights.large, paddingHorizontal: spacing.lg},
  extraLarge: {minHeight: heights.extraLarge, paddingHorizontal: spacing.xl},
  iconOnly: {paddingVertical: 0, paddingHorizontal: 0},
  glass: {boxShadow: shadows.default},
  outline: {borderWidth: 1, borderColor: colors.surfaceBorder},
  fitContent: {alignSelf: 'center', maxWidth: '100%'},
  fullWidth: {width: '100%'},
  leftIcon: {width: 20, height: 20, alignItems: 'center', justifyContent: 'center'},
  text: {
    ...typography.buttonMedium,
    flexShrink: 1,
    transitionProperty: 'color',
    transitionDuration: COLOR_TRANSITION_MS,
  },
}))
