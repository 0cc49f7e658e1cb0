import {Dimensions, useWindowDimensions} from 'react-native'

/** The whole screen, also where the system counts its bars out of the window. */
export function usePageHeight(): number {
  return Math.max(useWindowDimensions().height, Dimensions.get('screen').height)
}
