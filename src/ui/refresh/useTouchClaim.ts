import type {RefObject} from 'react'
import type {ViewInstance} from 'react-native'

/** On phones an active gesture takes its touch from the list by itself. */
export function useTouchClaim(_view: RefObject<ViewInstance | null>, _isClaimed: () => boolean) {}
