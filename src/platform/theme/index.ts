export {colorPalette} from './colorPalette'
export {createStyles, getThemeName, useTheme} from './styleRuntime'
export {darkTheme, lightTheme, type Theme} from './tokens'
