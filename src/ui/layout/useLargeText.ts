import {useWindowDimensions} from 'react-native'

/** So large that words which stand side by side had better stand below each other. */
export function useLargeText(): boolean {
  return useWindowDimensions().fontScale >= 1.3
}
