import {useEffectEvent, useLayoutEffect, useRef} from 'react'
import {Text, type TextInstance} from 'react-native'
import type {TextOfLinesProps} from './TextOfLines.types'

export function TextOfLines({onLines, ...props}: TextOfLinesProps) {
  const text = useRef<TextInstance>(null)
  const tell = useEffectEvent(onLines)
  // In browsers a text is its element.
  useLayoutEffect(() => tell(linesOf(text.current as unknown as HTMLElement)), [])

  return <Text {...props} ref={text} />
}

/** Where a character stands lower than the one before, a line begins. */
function linesOf(element: HTMLElement): string[] {
  const node = element.firstChild
  if (!node) return []
  const text = node.textContent ?? ''
  const range = document.createRange()
  const lines: string[] = []
  let start = 0
  let middle = Infinity

  for (let end = 0; end < text.length; end++) {
    range.setStart(node, end)
    range.setEnd(node, end + 1)
    const {top, height} = range.getBoundingClientRect()
    if (height === 0) continue
    if (top > middle) {
      lines.push(text.slice(start, end))
      start = end
    }
    middle = top + height / 2
  }
  return [...lines, text.slice(start)]
}
