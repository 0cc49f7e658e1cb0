import {useEffectEvent, useLayoutEffect, useRef} from 'react'
import {Text, type TextInstance} from 'react-native'
import type {TextLine} from './collapsedText'
import type {TextOfLinesProps} from './TextOfLines.types'

export function TextOfLines({onLines, ...props}: TextOfLinesProps) {
  const text = useRef<TextInstance>(null)
  const tell = useEffectEvent(onLines)
  useLayoutEffect(() => {
    // In browsers a text is its element.
    const element = text.current as unknown as HTMLElement
    tell(linesOf(element), element.clientWidth)
  }, [])

  return <Text {...props} ref={text} />
}

/** Where a character stands lower than the one before, a line begins. */
function linesOf(element: HTMLElement): TextLine[] {
  const node = element.firstChild
  if (!node) return []
  const text = node.textContent ?? ''
  const range = document.createRange()
  const lines: TextLine[] = []
  let start = 0
  let middle = Infinity

  function endLine(end: number) {
    range.setStart(node!, start)
    range.setEnd(node!, end)
    lines.push({text: text.slice(start, end), width: range.getBoundingClientRect().width})
    start = end
  }

  for (let end = 0; end < text.length; end++) {
    range.setStart(node, end)
    range.setEnd(node, end + 1)
    const {top, height} = range.getBoundingClientRect()
    if (height === 0) continue
    if (top > middle) endLine(end)
    middle = top + height / 2
  }
  endLine(text.length)
  return lines
}
