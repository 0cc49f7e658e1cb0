import type {ReactNode, Ref} from 'react'
import type {PressableInstance, StyleProp, ViewStyle} from 'react-native'
import type {AnimatedStyle} from 'react-native-reanimated'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from './CustomPressable'
import {LogoSpinner} from './LogoSpinner'

export type IconButtonVariant =
  | 'transparent'
  | 'primary'
  | 'secondary'
  | 'inverted'
  | 'glass'
  | 'outline'

type IconButtonProps = {
  Icon?: ReactNode
  variant?: IconButtonVariant
  size?: keyof typeof sizes
  loading?: boolean
  disabled?: boolean
  onPress?: () => void
  focusable?: boolean
  accessibilityLabel?: string
  testID?: string
  style?: StyleProp<AnimatedStyle<ViewStyle>>
  ref?: Ref<PressableInstance>
}

const sizes = {
  extraSmall: {diameter: 24, spinner: 12},
  small: {diameter: 28, spinner: 14},
  regular: {diameter: 40, spinner: 16},
  large: {diameter: 48, spinner: 18},
}

/** A round button with an icon alone; name what it does in `accessibilityLabel`. */
export function IconButton({
  Icon,
  variant = 'transparent',
  size = 'regular',
  loading = false,
  disabled = false,
  onPress,
  style,
  ...pressableProps
}: IconButtonProps) {
  const {colors} = useTheme()
  const styles = useStyles()
  const {diameter, spinner} = sizes[size]

  return (
    <CustomPressable
      {...pressableProps}
      disabled={disabled}
      busy={loading}
      onPress={() => onPress?.()}
      style={[styles.circle, {width: diameter, height: diameter}, styles[variant], style]}
    >
      {loading ? (
        <LogoSpinner
          size={spinner}
          tintColor={variant === 'primary' ? colors.inverted : colors.primary}
        />
      ) : (
        Icon
      )}
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  circle: {alignItems: 'center', justifyContent: 'center', borderRadius: borderRadius.full},
  transparent: {},
  primary: {backgroundColor: colors.primary},
  secondary: {backgroundColor: colors.elevated},
  inverted: {backgroundColor: colors.inverted},
  glass: {overflow: 'hidden'},
  outline: {borderWidth: 1, borderColor: colors.surfaceBorder},
}))
