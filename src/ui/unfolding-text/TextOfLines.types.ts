import type {TextProps} from 'react-native'

export type TextOfLinesProps = Omit<TextProps, 'children' | 'onTextLayout'> & {
  children: string
  /** Told how the text breaks once it is laid out. */
  onLines: (lines: string[]) => void
}
