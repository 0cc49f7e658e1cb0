import type {ViewProps} from 'react-native'

/** Makes a slider of a view, which screen readers turn on to the next or back. */
export function turnable(onTurn: (by: 1 | -1) => void): ViewProps {
  return {
    accessible: true,
    role: 'slider',
    accessibilityActions: [{name: 'increment'}, {name: 'decrement'}],
    onAccessibilityAction: ({nativeEvent: {actionName}}) =>
      onTurn(actionName === 'increment' ? 1 : -1),
  }
}
