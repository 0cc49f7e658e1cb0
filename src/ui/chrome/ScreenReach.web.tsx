import {type ReactNode, useLayoutEffect, useRef} from 'react'
import {type FocusEvent, StyleSheet, View} from 'react-native'
import {outOfReach} from '@/platform/accessibility'
import {useIsInFront} from '@/platform/pages/useIsInFront'

/** Browsers keep a covered screen: nothing on it can be reached until it returns, with its focus. */
export function ScreenReach({children}: {children: ReactNode}): ReactNode {
  const isInFront = useIsInFront()
  const lastButton = useRef<HTMLElement>(null)

  function noteFocus({target, currentTarget}: FocusEvent) {
    const element = target as unknown as HTMLElement
    // Sheets of the screen lie elsewhere on the page, and will have gone.
    if (!(currentTarget as unknown as HTMLElement).contains(element)) return
    lastButton.current = element.matches('[role="button"]') ? element : null
  }

  useLayoutEffect(() => {
    if (isInFront) lastButton.current?.focus({preventScroll: true})
  }, [isInFront])

  return (
    <View {...outOfReach(!isInFront)} style={styles.filling} onFocus={noteFocus}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({filling: {flex: 1}})
