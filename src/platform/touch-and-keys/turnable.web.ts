import type {ViewProps} from 'react-native'
import {movable} from './movable'

/** Makes a slider of a view, which arrow keys turn on to the next or back. */
export function turnable(onTurn: (by: 1 | -1) => void): ViewProps {
  return {role: 'slider', tabIndex: 0, ...movable(onTurn)}
}
