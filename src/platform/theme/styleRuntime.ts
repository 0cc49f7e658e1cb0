import {createContext, useContext, useSyncExternalStore} from 'react'
import {type ImageStyle, StyleSheet, type TextStyle, type ViewStyle} from 'react-native'
import {getSystemAppearance, onSystemAppearanceChange} from '../device'
import {darkTheme, lightTheme, sheetTheme, type Theme} from './tokens'

export type ThemeName = 'light' | 'dark'

type StyleRules = Record<string, ViewStyle | TextStyle | ImageStyle>

const themes: Record<ThemeName, Theme> = {light: lightTheme, dark: darkTheme}

let themeName = getSystemTheme()
let followsSystem = true
const listeners = new Set<() => void>()

export function getThemeName(): ThemeName {
  return themeName
}

/** In adaptive mode this lasts only until the system changes its appearance. */
export function setTheme(name: ThemeName) {
  if (name === themeName) return
  themeName = name
  notify()
}

export function isAdaptive(): boolean {
  return followsSystem
}

/** In adaptive mode, which is on at first, the theme follows the system's appearance. */
export function setAdaptive(on: boolean) {
  followsSystem = on
  if (on) setTheme(getSystemTheme())
}

/** Has every themed style computed anew, although no token changed. */
export function recomputeStyles() {
  themes[themeName] = {...themes[themeName]}
  notify()
}

/** True for all that lies on a sheet. */
export const SheetSurface = createContext(false)

export function useTheme(): Theme {
  const theme = useSyncExternalStore(subscribe, getTheme, getTheme)
  return useContext(SheetSurface) ? sheetTheme(theme) : theme
}

/** Returns a hook; however many components use it, the sheet is computed once per theme. */
export function createStyles<const Rules extends StyleRules>(
  rulesOf: (theme: Theme) => Rules,
): () => Rules {
  const sheets = new WeakMap<Theme, Rules>()

  return function useStyles() {
    const theme = useTheme()
    const known = sheets.get(theme)
    if (known) return known
    const sheet = StyleSheet.create(rulesOf(theme))
    sheets.set(theme, sheet)
    return sheet
  }
}

onSystemAppearanceChange(() => {
  if (followsSystem) setTheme(getSystemTheme())
})

function getSystemTheme(): ThemeName {
  return getSystemAppearance() ?? 'light'
}

function getTheme(): Theme {
  return themes[themeName]
}

function notify() {
  for (const listener of listeners) listener()
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}
