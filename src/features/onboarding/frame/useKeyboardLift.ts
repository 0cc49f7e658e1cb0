import {useReanimatedKeyboardAnimation} from 'react-native-keyboard-controller'
import {useDerivedValue} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** How far the keyboard reaches above the system's bottom bar, at every moment of its way. */
export function useKeyboardLift() {
  const {bottom} = useSafeAreaInsets()
  // The height is negative while the keyboard is there.
  const {height, progress} = useReanimatedKeyboardAnimation()
  return useDerivedValue(() => Math.max(0, -height.get() - bottom * progress.get()))
}
