import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {ScrollEvent, ScrollViewInstance} from 'react-native'

export const ROW_HEIGHT = 44
const REST_MS = 80

type WheelOptions = {
  values: readonly number[]
  value: number
  onChange: (value: number) => void
}

/** Takes the row that a wheel comes to rest at; the value changes only then. */
export function useWheel({values, value, onChange}: WheelOptions) {
  const scrollView = useRef<ScrollViewInstance>(null)
  const isMoved = useRef(false)
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const target = Math.max(values.indexOf(value), 0)
  const [middle, setMiddle] = useState(target)

  function rowAt(offset: number) {
    return Math.min(Math.max(Math.round(offset / ROW_HEIGHT), 0), values.length - 1)
  }
  function scrollToRow(row: number, animated: boolean) {
    scrollView.current?.scrollTo({y: row * ROW_HEIGHT, animated})
  }

  function showTarget() {
    if (isMoved.current) return
    scrollToRow(target, false)
    setMiddle(target)
  }
  // The row that the wheel has just settled on glides into the middle by itself.
  const followTarget = useEffectEvent(() => target !== middle && showTarget())
  useEffect(() => void followTarget(), [target, values.length])
  useEffect(() => () => clearTimeout(restTimer.current), [])

  function settle(offset: number) {
    clearTimeout(restTimer.current)
    isMoved.current = false
    const row = rowAt(offset)
    setMiddle(row)
    if (Math.abs(offset - row * ROW_HEIGHT) > 1) scrollToRow(row, true)
    const chosen = values[row]
    if (chosen !== undefined && chosen !== value) onChange(chosen)
  }

  const offsetOf = (event: ScrollEvent) => event.nativeEvent.contentOffset.y
  return {
    scrollView,
    middle,
    scrollToRow,
    listeners: {
      onLayout: showTarget,
      onScroll: (event: ScrollEvent) => setMiddle(rowAt(offsetOf(event))),
      onScrollBeginDrag() {
        clearTimeout(restTimer.current)
        isMoved.current = true
      },
      onScrollEndDrag(event: ScrollEvent) {
        const offset = offsetOf(event)
        clearTimeout(restTimer.current)
        // A fling goes on from here, and ends by itself.
        restTimer.current = setTimeout(() => settle(offset), REST_MS)
      },
      onMomentumScrollBegin: () => clearTimeout(restTimer.current),
      onMomentumScrollEnd: (event: ScrollEvent) => settle(offsetOf(event)),
    },
  }
}
