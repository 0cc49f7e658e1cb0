import {StyleSheet, TextInput} from 'react-native'
import {holder, releaseKeyboard, useHeldKeyboard} from './keyboard'

/**
 * Has the keyboard while one step gives way to another. It lies outside their screens: whatever
 * leaves with a screen, or lies in a covered one, cannot keep the keyboard on phones.
 */
export function KeyboardHolder() {
  const type = useHeldKeyboard(held => held.type)
  if (type === null) return null
  return (
    <TextInput
      ref={holder}
      autoFocus
      aria-hidden
      importantForAccessibility="no"
      keyboardType={type}
      onBlur={releaseKeyboard}
      style={styles.unseen}
    />
  )
}

const styles = StyleSheet.create({
  // Phones focus nothing without a size.
  unseen: {position: 'absolute', top: 0, left: 0, width: 1, height: 1, padding: 0, opacity: 0},
})
