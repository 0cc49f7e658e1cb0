import type {HostInstance} from 'react-native'
import {readFrom} from '@/platform/device'

/** By then the screen reader has said what changed, and chosen a place by itself. */
const ANNOUNCED_MS = 300

/**
 * The `ref` of the title of what opens: phones' screen readers begin there, not behind it. And of
 * what takes the place of a pressed button.
 */
export function readFirst(view: HostInstance | null) {
  if (!view) return
  const timer = setTimeout(() => readFrom(view), ANNOUNCED_MS)
  return () => clearTimeout(timer)
}
