import {type ComponentProps, type RefObject, useRef, useState} from 'react'
import {ScrollView, type ScrollViewInstance, useWindowDimensions} from 'react-native'
import {useKeyboardState} from 'react-native-keyboard-controller'
import {SheetFrame} from './SheetFrame'
import {SheetScrollArea} from './SheetScrollArea'

type FittedSheetProps = Omit<ComponentProps<typeof SheetFrame>, 'detents' | 'scrollableRef'> & {
  /** For content that changes, and begins at its top again. */
  scrollRef?: RefObject<ScrollViewInstance | null>
}

/** As high as its content, which scrolls where it turns out too high for the phone. */
export function FittedSheet({scrollRef, children, ...sheet}: FittedSheetProps) {
  const {height} = useWindowDimensions()
  const [contentHeight, setContentHeight] = useState(0)
  const tallest = height * TALLEST
  // It would lie over the end of the content.
  const keyboardHeight = useKeyboardState(keyboard => keyboard.height)
  const isTooTall = contentHeight > tallest - keyboardHeight
  const ownRef = useRef<ScrollViewInstance>(null)
  const list = scrollRef ?? ownRef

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
