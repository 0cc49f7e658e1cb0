import {StyleSheet, type ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'
import {createStore} from '@/platform/createStore'
import {colorPalette} from '@/platform/theme/colorPalette'

/** As dark, and about as fast, as what the native sheets lay over the page. */
const DIM = 0.5
const FADE_MS = 200

const useBackdrop = createStore(() => ({wishCount: 0}))

export const isKeptDim = () => useBackdrop.getState().wishCount > 0

/** Keeps the page dim until the returned function is called, or longer if somebody else wants it. */
export function keepDim(): () => void {
  const count = (difference: number) =>
    useBackdrop.setState(({wishCount}) => ({wishCount: wishCount + difference}))
  count(1)
  let isWished = true
  return () => {
    if (isWished) count(-1)
    isWished = false
  }
}

/** Each sheet takes its dark backdrop along: without this one, the page flashes up before the next. */
export function SheetBackdrop() {
  const isDim = useBackdrop(backdrop => backdrop.wishCount > 0)
  return (
    <Animated.View testID="sheet-backdrop" style={[styles.backdrop, {opacity: isDim ? DIM : 0}]} />
  )
}

const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    inset: 0,
    backgroundColor: colorPalette.black,
    pointerEvents: 'none',
    // Goes on while the next sheet keeps the app busy.
    transitionProperty: 'opacity',
    transitionDuration: FADE_MS,
  } as ViewStyle,
})
