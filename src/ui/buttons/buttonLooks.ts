import type {Theme} from '@/platform/theme'

export type ButtonVariant =
  | 'primary'
  | 'invertedPrimary'
  | 'secondary'
  | 'glass'
  | 'sheetFilled'
  | 'transparent'
  | 'outline'
  | 'destructive'

export type ButtonSize = 'extraSmall' | 'small' | 'regular' | 'large' | 'extraLarge'

type Look = {fill: string; text: string}

const NO_FILL = 'transparent'

export function buttonLook(variant: ButtonVariant, disabled: boolean, theme: Theme): Look {
  return disabled ? disabledLook(variant, theme) : enabledLook(variant, theme)
}

function enabledLook(variant: ButtonVariant, {colors}: Theme): Look {
  switch (variant) {
    case 'primary':
      return {fill: colors.primary, text: colors.inverted}
    case 'invertedPrimary':
      return {fill: colors.inverted, text: colors.surfaceInverted}
    case 'secondary':
      return {fill: colors.elevated, text: colors.primary}
    case 'glass':
      return {fill: colors.background, text: colors.primary}
    case 'sheetFilled':
      return {fill: colors.sheetBackground, text: colors.primary}
    case 'transparent':
    case 'outline':
      return {fill: NO_FILL, text: colors.primary}
    case 'destructive':
      return {fill: colors.elevated, text: colors.alert}
  }
}

function disabledLook(variant: ButtonVariant, theme: Theme): Look {
  const {colors, colorPalette, isDark} = theme
  if (variant === 'sheetFilled') return {fill: colors.sheetBackground, text: colors.tertiary}

  const {fill} = variant === 'destructive' ? {fill: colors.alert} : enabledLook(variant, theme)
  // Where a light theme leaves the button nearly white, white text would be lost.
  const isColored = variant === 'primary' || variant === 'destructive'
  return {
    fill: fill === NO_FILL ? fill : `${fill}33`,
    text: isDark || isColored ? colorPalette.white : colors.tertiary,
  }
}
