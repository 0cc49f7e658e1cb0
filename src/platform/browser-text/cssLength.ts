import cssValue from 'react-native-web/dist/exports/StyleSheet/compiler/normalizeValueWithProperty'
import {textSize} from './textSize'

const growing = new Set(['fontSize', 'lineHeight', 'letterSpacing'])

/** What a style's number means to the browser. */
export default function cssLength(value: unknown, property?: string): unknown {
  return typeof value === 'number' && growing.has(property ?? '')
    ? `calc(${value}px * var(--text-size, ${textSize}))`
    : cssValue(value, property)
}
