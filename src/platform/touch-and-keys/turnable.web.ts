import type {ViewProps} from 'react-native'
import type {Turnable} from './turnable.types'

/** Makes a slider of a view, which arrow keys turn. */
export function turnable({onTurn, isUpright = false}: Turnable): ViewProps {
  const keys = isUpright ? ['ArrowUp', 'ArrowDown'] : ['ArrowLeft', 'ArrowRight']
  return {
    role: 'slider',
    tabIndex: 0,
    onKeyDown(event) {
      const place = keys.indexOf(event.nativeEvent.key)
      if (place < 0) return
      // What is around it would move as well.
      event.preventDefault()
      onTurn(place === 1 ? 1 : -1)
    },
  }
}
