import {useWindowDimensions} from 'react-native'

/** In browsers the screen is the monitor, and says nothing about the page. */
export function usePageHeight(): number {
  return useWindowDimensions().height
}
