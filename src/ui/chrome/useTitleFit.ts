import type {TextProps} from 'react-native'
import {useLargeText} from '@/ui/layout'

/** Short enough to be read after having shrunk to fit. */
const SHORT_TITLE = 20

/** For titles in bars, which do not grow with the text. */
export function useTitleFit(title = '', isCramped = false): TextProps {
  const isLarge = useLargeText()
  if (isLarge && (isCramped || title.length > SHORT_TITLE)) {
    return {numberOfLines: 2, maxFontSizeMultiplier: 1.1}
  }
  return {numberOfLines: 1, adjustsFontSizeToFit: isCramped || title.length <= SHORT_TITLE}
}
