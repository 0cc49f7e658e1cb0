import {useIsFocused} from '@react-navigation/native'
import {type ReactNode, useLayoutEffect, useRef} from 'react'
import {StyleSheet, View, type ViewInstance} from 'react-native'
import {outOfReach} from '@/platform/accessibility'

/** Browsers keep a covered screen: nothing on it can be reached until it returns, with its focus. */
export function ScreenReach({children}: {children: ReactNode}): ReactNode {
  const isFocused = useIsFocused()
  const screen = useRef<ViewInstance>(null)
  const lastFocus = useRef<HTMLElement>(null)

  useLayoutEffect(() => {
    if (!isFocused) return
    lastFocus.current?.focus({preventScroll: true})
    const view = screen.current as unknown as HTMLElement
    return () => {
      lastFocus.current = view.querySelector<HTMLElement>('[role="button"]:focus')
    }
  }, [isFocused])

  return (
    <View ref={screen} {...outOfReach(!isFocused)} style={styles.filling}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({filling: {flex: 1}})
