import {useEffect, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {afterSheetsDismissed} from './dismissals'
import {SheetFrame} from './SheetFrame'
import {SheetMenu, type SheetMenuItem} from './SheetMenu'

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
  const chosenAction = useRef<() => void>(null)

  // The sheet inside hears of the change first, so its own dismissal is waited for too.
  useEffect(() => {
    const action = chosenAction.current
    chosenAction.current = null
    if (!visible && action) afterSheetsDismissed(action)
  }, [visible])

  const closeFirst = (item: SheetMenuItem): SheetMenuItem => ({
    ...item,
    onPress() {
      chosenAction.current = item.onPress
      onClose()
    },
  })

  return (
    <SheetFrame visible={visible} onClose={onClose} label={t('a11y.menu')}>
      <SheetMenu groups={awaitDismiss ? groups.map(group => group.map(closeFirst)) : groups} />
    </SheetFrame>
  )
}
