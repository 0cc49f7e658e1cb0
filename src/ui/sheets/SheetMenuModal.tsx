import {useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {ScrollView, type ScrollViewInstance, useWindowDimensions} from 'react-native'
import {SheetFrame} from './SheetFrame'
import {SheetMenu, type SheetMenuItem} from './SheetMenu'
import {SheetScrollArea} from './SheetScrollArea'
import {useActAfterClose} from './useActAfterClose'

type SheetMenuModalProps = {
  visible: boolean
  onClose: () => void
  groups: readonly (readonly SheetMenuItem[])[]
  /** Closes the menu first and acts once it has gone, say, to raise an alert or another sheet. */
  awaitDismiss?: boolean
}

export function SheetMenuModal({
  visible,
  onClose,
  groups,
  awaitDismiss = false,
}: SheetMenuModalProps) {
  const {t} = useTranslation()
  const closeAndThen = useActAfterClose(visible, onClose)
  const closeFirst = (item: SheetMenuItem): SheetMenuItem => ({
    ...item,
    onPress: () => closeAndThen(item.onPress),
  })

  const {height} = useWindowDimensions()
  const [menuHeight, setMenuHeight] = useState(0)
  const tallest = height * TALLEST
  const isTooTall = menuHeight > tallest
  const list = useRef<ScrollViewInstance>(null)

  return (
    <SheetFrame
      visible={visible}
      onClose={onClose}
      label={t('a11y.menu')}
      scrollableRef={isTooTall ? list : undefined}
    >
      <SheetScrollArea scrolls={isTooTall} style={{maxHeight: tallest}}>
        <ScrollView
          ref={list}
          scrollEnabled={isTooTall}
          onContentSizeChange={(_, contentHeight) => setMenuHeight(contentHeight)}
        >
          <SheetMenu groups={awaitDismiss ? groups.map(group => group.map(closeFirst)) : groups} />
        </ScrollView>
      </SheetScrollArea>
    </SheetFrame>
  )
}

/** Of the window. With large text, long menus have to scroll. */
const TALLEST = 0.8
