import type {ReactNode} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import {HEADER_CONTROL_HIT_SLOP, HEADER_CONTROL_SIZE} from '@/ui/layout'

type HeaderControlProps = {label?: string; onPress: () => void; children: ReactNode}

export function HeaderControl({label, onPress, children}: HeaderControlProps) {
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      hitSlop={HEADER_CONTROL_HIT_SLOP}
      onPress={onPress}
      style={styles.control}
    >
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  control: {
    width: HEADER_CONTROL_SIZE,
    height: HEADER_CONTROL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
