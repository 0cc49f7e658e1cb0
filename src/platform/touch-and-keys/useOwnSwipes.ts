import type {RefObject} from 'react'
import type {ViewInstance} from 'react-native'

/** Phones take no swipe for one of their own. */
export function useOwnSwipes(_view: RefObject<ViewInstance | null>, _ways: 'all' | 'sideways') {}
