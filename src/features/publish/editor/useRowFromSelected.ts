import {useRef} from 'react'
import type {LayoutChangeEvent, ScrollViewInstance} from 'react-native'

/** For a row that starts where something is selected, which may be the last of many. */
export function useRowFromSelected() {
  const row = useRef<ScrollViewInstance>(null)

  function beginAt({nativeEvent: {layout}}: LayoutChangeEvent) {
    row.current?.scrollTo({x: layout.x - layout.width, animated: false})
  }
  return {row, beginAt}
}
