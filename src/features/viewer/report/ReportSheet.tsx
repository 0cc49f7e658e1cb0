import {useRef} from 'react'
import {useTranslation} from 'react-i18next'
import type {ScrollViewInstance} from 'react-native'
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
  const scroll = useRef<ScrollViewInstance>(null)

  return (
    <FittedSheet visible={visible} onClose={onClose} label={t('report.title')} scrollRef={scroll}>
      <ReportSteps
        key={openedAt}
        isOpen={visible}
        elementId={elementId}
        onStep={() => scroll.current?.scrollTo({y: 0, animated: false})}
        onClose={onClose}
        onOpenContentFiltering={onOpenContentFiltering}
      />
    </FittedSheet>
  )
}
