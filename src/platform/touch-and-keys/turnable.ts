import type {ViewProps} from 'react-native'
import type {Turnable} from './turnable.types'

/** Makes a slider of a view, which screen readers turn. */
export function turnable({onTurn}: Turnable): ViewProps {
  return {
    accessible: true,
    role: 'slider',
    accessibilityActions: [{name: 'increment'}, {name: 'decrement'}],
    onAccessibilityAction: ({nativeEvent: {actionName}}) =>
      onTurn(actionName === 'increment' ? 1 : -1),
  }
}
