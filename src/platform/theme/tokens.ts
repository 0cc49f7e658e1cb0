import {colorPalette} from './colorPalette'
import {darkColors, lightColors} from './colors'
import {typography} from './typography'

const measures = {
  borderRadius: {xxs: 4, xs: 8, sm: 12, md: 16, lg: 20, xl: 24, xxl: 32, full: 9999, element: 3},
  // In steps of 4 up to `xxxl`.
  spacing: {xxs: 4, xs: 8, sm: 12, md: 16, lg: 20, xl: 24, xxl: 28, xxxl: 32, xxxxl: 48},
  size: {xs: 16, sm: 20, md: 34, lg: 40, xl: 56, xxl: 88},
  shadows: {
    small: '0 1px 8px 0 rgba(0, 0, 0, 0.05)',
    default: '0 4px 22px rgba(0, 0, 0, 0.06)',
    strong: '0 4px 22px rgba(0, 0, 0, 0.12)',
  },
  choicePill: {width: 212, minHeight: 56, paddingHorizontal: 44, spinnerCenterOffset: 28},
  progressBar: {width: 80, height: 6},
  typography,
  colorPalette,
} as const

export type Theme = typeof measures & {colors: typeof lightColors; isDark: boolean}

export const lightTheme: Theme = {...measures, colors: lightColors, isDark: false}

export const darkTheme: Theme = {...measures, colors: darkColors, isDark: true}

const sheetThemes = new WeakMap<Theme, Theme>()

/** What stands out from a page would vanish on a sheet, which stands out itself. */
export function sheetTheme(theme: Theme): Theme {
  const known = sheetThemes.get(theme)
  if (known) return known
  const {sheetElevated, sheetLightElevation} = theme.colors
  const colors = {...theme.colors, elevated: sheetElevated, lightElevation: sheetLightElevation}
  const sheet = {...theme, colors}
  sheetThemes.set(theme, sheet)
  return sheet
}
