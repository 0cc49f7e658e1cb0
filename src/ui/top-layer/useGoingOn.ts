import {useState} from 'react'
import type {HostInstance} from 'react-native'
import {readFirst} from './readFirst'

/** For a list whose buttons take items away, and go with them: keys and screen readers go on at the next. */
export function useGoingOn() {
  const [buttons] = useState(() => new Map<string, HostInstance>())
  return {
    /** The `ref` of the button in the item with this key. */
    refOf: (key: string) => (button: HostInstance | null) => {
      if (button) buttons.set(key, button)
      return () => void buttons.delete(key)
    },
    /** Lists that draw only what is near know the order of their keys better. */
    goOnAfter(key: string, keys: readonly string[] = [...buttons.keys()]) {
      const place = keys.indexOf(key)
      const next = keys[place + 1] ?? keys[place - 1]
      if (next !== undefined) readFirst(buttons.get(next) ?? null)
    },
  }
}
