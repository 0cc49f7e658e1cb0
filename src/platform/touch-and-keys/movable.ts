import type {ViewProps} from 'react-native'
import {i18n} from '../localisation'

/** Lets screen readers move what fingers drag: by one place in its list. */
export function movable(onMove: (by: 1 | -1) => void): ViewProps {
  return {
    accessibilityActions: [
      {name: 'earlier', label: i18n.t('a11y.moveEarlier')},
      {name: 'later', label: i18n.t('a11y.moveLater')},
    ],
    onAccessibilityAction: ({nativeEvent: {actionName}}) => onMove(actionName === 'later' ? 1 : -1),
  }
}
