import type {ViewProps} from 'react-native'

/** Of views that watch touches without ever taking them. */
export type TouchListeners = Pick<ViewProps, 'onTouchStart' | 'onTouchEnd' | 'onTouchCancel'>

export function withMouse<Listeners extends TouchListeners>(listeners: Listeners): Listeners {
  return listeners
}
