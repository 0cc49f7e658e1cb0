import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {SheetFrame} from '@/ui/sheets'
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
  const [wasVisible, setWasVisible] = useState(false)
  const [opening, setOpening] = useState(0)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) setOpening(opening + 1)
  }

  return (
    <SheetFrame visible={visible} onClose={onClose} label={t('report.title')}>
      {/* Every opening begins anew, and answers that an earlier one asked for are lost with it. */}
      <ReportSteps
        key={opening}
        elementId={elementId}
        onClose={onClose}
        onOpenContentFiltering={onOpenContentFiltering}
      />
    </SheetFrame>
  )
}
