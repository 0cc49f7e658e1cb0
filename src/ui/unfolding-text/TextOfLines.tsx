import {useRef} from 'react'
import {Text} from 'react-native'
import type {TextLine} from './collapsedText'
import type {TextOfLinesProps} from './TextOfLines.types'

type Layout = {lines: readonly TextLine[]; maxWidth: number}

export function TextOfLines({onLines, ...text}: TextOfLinesProps) {
  const known = useRef<Partial<Layout>>({})

  /** Either may come first. */
  function learn(news: Partial<Layout>) {
    const {lines, maxWidth} = Object.assign(known.current, news)
    if (lines && maxWidth !== undefined) onLines(lines, maxWidth)
  }

  return (
    <Text
      {...text}
      onLayout={({nativeEvent}) => learn({maxWidth: nativeEvent.layout.width})}
      onTextLayout={({nativeEvent}) => learn({lines: nativeEvent.lines})}
    />
  )
}
