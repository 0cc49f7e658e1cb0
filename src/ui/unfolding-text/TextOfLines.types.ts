import type {TextProps} from 'react-native'
import type {TextLine} from './collapsedText'

export type TextOfLinesProps = Omit<TextProps, 'children' | 'onLayout' | 'onTextLayout'> & {
  children: string
  /** Told how the text breaks once it is laid out, and how wide its lines may be. */
  onLines: (lines: readonly TextLine[], maxWidth: number) => void
}
