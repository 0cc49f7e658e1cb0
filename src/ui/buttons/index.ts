export {Button, type ButtonProps} from './Button'
export type {ButtonSize, ButtonVariant} from './buttonLooks'
export {
  CustomPressable,
  type CustomPressableProps,
  DEFAULT_TARGET_SCALE,
  PRESS_DURATION_MS,
} from './CustomPressable'
export {IconButton, type IconButtonProps, type IconButtonVariant} from './IconButton'
export {Logo} from './Logo'
export {
  LOGO_SPINNER_DEFAULT_DURATION_MS,
  LOGO_SPINNER_DEFAULT_SIZE,
  LogoSpinner,
} from './LogoSpinner'
