import {useTranslation} from 'react-i18next'
import {FittedSheet} from './FittedSheet'
import {SheetMenu, type SheetMenuItem} from './SheetMenu'
import {useActAfterClose} from './useActAfterClose'

type SheetMenuModalProps = {
  visible: boolean
  onClose: () => void
  /** What is chosen here, for screen readers. */
  label?: string
  groups: readonly (readonly SheetMenuItem[])[]
  /** Closes the menu first and acts once it has gone, say, to raise an alert or another sheet. */
  awaitDismiss?: boolean
}

export function SheetMenuModal({
  visible,
  onClose,
  label,
  groups,
  awaitDismiss = false,
}: SheetMenuModalProps) {
  const {t} = useTranslation()
  const closeAndThen = useActAfterClose(visible, onClose)
  return (
    <FittedSheet visible={visible} onClose={onClose} label={label ?? t('a11y.menu')}>
      <SheetMenu groups={groups} closeAndThen={awaitDismiss ? closeAndThen : undefined} />
    </FittedSheet>
  )
}
