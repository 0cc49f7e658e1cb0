import {useEffect, useState} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {DOUBLE_TAP_MS} from '@/platform/touch-and-keys/doubleTap'
import {sinceLastPress} from '@/ui/top-layer'

/**
 * For what comes where a finger has just tapped: a second tap is still meant for what stood there
 * before. For a moment, touches reach neither what is inside nor what lies below.
 */
export function ArrivingView({style, ...viewProps}: ViewProps) {
  const [hasArrived, setArrived] = useState(false)
  useRunOnReturn(() => setArrived(false))
  useEffect(() => {
    if (hasArrived) return
    // Whatever comes late has been waited for.
    const rest = Math.max(0, DOUBLE_TAP_MS - sinceLastPress())
    const timer = setTimeout(() => setArrived(true), rest)
    return () => clearTimeout(timer)
  }, [hasArrived])

  return <View {...viewProps} style={[style, !hasArrived && styles.notYet]} />
}

const styles = StyleSheet.create({
  notYet: {pointerEvents: 'box-only'},
})
