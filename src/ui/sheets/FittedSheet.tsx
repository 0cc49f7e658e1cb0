import {type ComponentProps, useRef, useState} from 'react'
import {ScrollView, type ScrollViewInstance, useWindowDimensions} from 'react-native'
import {SheetFrame} from './SheetFrame'
import {SheetScrollArea} from './SheetScrollArea'

type FittedSheetProps = Omit<ComponentProps<typeof SheetFrame>, 'detents' | 'scrollableRef'>

/** As high as its content, which scrolls where it turns out too high for the phone. */
export function FittedSheet({children, ...sheet}: FittedSheetProps) {
  const {height} = useWindowDimensions()
  const [contentHeight, setContentHeight] = useState(0)
  const tallest = height * TALLEST
  const isTooTall = contentHeight > tallest
  const list = useRef<ScrollViewInstance>(null)

  return (
    <SheetFrame {...sheet} scrollableRef={isTooTall ? list : undefined}>
      <SheetScrollArea scrolls={isTooTall} style={{maxHeight: tallest}}>
        <ScrollView
          ref={list}
          scrollEnabled={isTooTall}
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={(_, newHeight) => setContentHeight(newHeight)}
        >
          {children}
        </ScrollView>
      </SheetScrollArea>
    </SheetFrame>
  )
}

/** Of the window. */
const TALLEST = 0.8
