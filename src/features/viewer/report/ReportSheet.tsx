import {useTranslation} from 'react-i18next'
import {FittedSheet, useOpeningState} from '@/ui/sheets'
import {ReportSteps} from './ReportSteps'

type ReportSheetProps = {
  visible: boolean
  elementId: string
  onClose: () => void
  onOpenContentFiltering: () => void
}

/** Lets the user tell what is wrong with an element. */
export function ReportSheet({
  visible,
  elementId,
  onClose,
  onOpenContentFiltering,
}: ReportSheetProps) {
  const {t} = useTranslation()
  const [openedAt] = useOpeningState(visible, Date.now)

  return (
    <FittedSheet visible={visible} onClose={onClose} label={t('report.title')}>
      <ReportSteps
        key={openedAt}
        isOpen={visible}
        elementId={elementId}
        onClose={onClose}
        onOpenContentFiltering={onOpenContentFiltering}
      />
    </FittedSheet>
  )
}
