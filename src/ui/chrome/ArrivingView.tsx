import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {DOUBLE_TAP_MS} from '@/platform/touch-and-keys/doubleTap'

/**
 * For what stands where a tap has just led here from. A second tap is still meant for the page before:
 * for a moment, touches reach neither what is inside nor what lies below.
 */
export function ArrivingView({style, ...viewProps}: ViewProps) {
  const [hasArrived, setArrived] = useState(false)

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setArrived(true), DOUBLE_TAP_MS)
      return () => {
        clearTimeout(timer)
        setArrived(false)
      }
    }, []),
  )
  // Phones would leave out a view that does nothing any more, and what is inside would lose the screen
  // reader as it moves out.
  return <View {...viewProps} collapsable={false} style={[style, !hasArrived && styles.notYet]} />
}

const styles = StyleSheet.create({
  notYet: {pointerEvents: 'box-only'},
})
