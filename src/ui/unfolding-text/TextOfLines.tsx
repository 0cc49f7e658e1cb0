import {Text} from 'react-native'
import type {TextOfLinesProps} from './TextOfLines.types'

export function TextOfLines({onLines, ...text}: TextOfLinesProps) {
  return (
    <Text
      {...text}
      onTextLayout={({nativeEvent}) => onLines(nativeEvent.lines.map(line => line.text))}
    />
  )
}
