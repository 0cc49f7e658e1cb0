import type {ViewProps} from 'react-native'

const STEPS: Partial<Record<string, 1 | -1>> = {
  ArrowLeft: -1,
  ArrowUp: -1,
  ArrowRight: 1,
  ArrowDown: 1,
}

/** Lets arrow keys move what fingers drag: by one place in its list. */
export function movable(onMove: (by: 1 | -1) => void): ViewProps {
  return {
    onKeyDown(event) {
      const by = STEPS[event.nativeEvent.key]
      if (!by) return
      // What is around it would scroll.
      event.preventDefault()
      onMove(by)
    },
  }
}
