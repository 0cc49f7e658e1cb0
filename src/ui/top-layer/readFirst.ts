import type {HostInstance} from 'react-native'
import {readFrom} from '@/platform/device'

/** By then the screen reader has said that something opened, and chosen a place by itself. */
const ANNOUNCED_MS = 300

/** The `ref` of the title of what opens: phones' screen readers begin there, not behind it. */
export function readFirst(title: HostInstance | null) {
  if (!title) return
  const timer = setTimeout(() => readFrom(title), ANNOUNCED_MS)
  return () => clearTimeout(timer)
}
