import {useWindowDimensions} from 'react-native'

const SMALLEST_DRAWN = 16

type Fit = {
  baseSize: number
  /** Widths are 0 until they have been measured. */
  fieldWidth: number
  textWidth: number
  limit?: number
}

/** The size at which a text fits its field, unless that would be hard to read. */
export function useFittingFontSize({baseSize, fieldWidth, textWidth, limit = Infinity}: Fit) {
  const {fontScale} = useWindowDimensions()
  if (fieldWidth <= 0 || textWidth <= fieldWidth) return baseSize
  const smallest = SMALLEST_DRAWN / Math.min(fontScale, limit)
  return Math.max((baseSize * fieldWidth) / textWidth, smallest)
}
