export {colorPalette} from './colorPalette'
export {createStyles, getThemeName, SheetSurface, useTheme} from './styleRuntime'
export {darkTheme, lightTheme, type Theme} from './tokens'
