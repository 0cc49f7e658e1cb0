import {type ReactNode, useEffect, useRef} from 'react'
import {type HostInstance, StyleSheet, View} from 'react-native'
import {useIsInFront} from '@/platform/pages/useIsInFront'
import {readFirst} from '@/ui/top-layer'

/** Phones take away a screen that another covers. Their screen readers go on where they left it. */
export function ScreenReach({children}: {children: ReactNode}): ReactNode {
  const isInFront = useIsInFront()
  const lastButton = useRef<HostInstance>(null)

  useEffect(() => {
    if (isInFront) return readFirst(lastButton.current)
  }, [isInFront])

  return (
    <View
      // Only screen readers and keys click on phones.
      onClickCapture={({target}) => {
        lastButton.current = target as unknown as HostInstance
      }}
      style={styles.filling}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({filling: {flex: 1}})
