import {StyleSheet, type ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'
import {createStore} from '@/platform/createStore'
import {colorPalette} from '@/platform/theme/colorPalette'

/** As dark, and about as fast, as what the native sheets lay over the page. */
const DIM = 0.5
const FADE_MS = 200

const useBackdrop = createStore(() => ({keeper: null as symbol | null}))

export const isKeptDim = () => useBackdrop.getState().keeper !== null

/** Keeps the page dim until the returned function is called, unless something else takes over. */
export function keepDim(): () => void {
  const keeper = Symbol()
  useBackdrop.setState({keeper})
  return () => {
    if (useBackdrop.getState().keeper === keeper) letBrighten()
  }
}

/** For what comes with a backdrop of its own. */
export const letBrighten = () => useBackdrop.setState({keeper: null})

/** Each sheet takes its dark backdrop along: without this one, the page flashes up before the next. */
export function SheetBackdrop() {
  const isDim = useBackdrop(backdrop => backdrop.keeper !== null)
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
