import {useEffectEvent, useLayoutEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {repositories} from '@/data/repositories/repositories'
import {dismissKeyboard} from '@/platform/device'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {useToastStore} from '@/ui/feedback'
import {CaptionStep} from './CaptionStep'
import {ConfirmStep} from './ConfirmStep'
import {ReasonList, type ReportReason} from './ReasonList'
import {SuccessStep} from './SuccessStep'

type ReportStepsProps = {
  /** What comes later is told to nobody. */
  isOpen: boolean
  elementId: string
  /** Told of each step that comes. */
  onStep: () => void
  onClose: () => void
  onOpenContentFiltering: () => void
}

export function ReportSteps({
  isOpen,
  elementId,
  onStep,
  onClose,
  onOpenContentFiltering,
}: ReportStepsProps) {
  const {t} = useTranslation()
  const [step, setStep] = useState<'reasons' | 'caption' | 'confirm' | 'success'>('reasons')
  const [reason, setReason] = useState<ReportReason>('caption')
  const [comment, setComment] = useState('')
  const [isSending, setSending] = useState(false)
  const isAboutCaption = reason === 'caption'
  const tellStep = useEffectEvent(onStep)
  useLayoutEffect(() => tellStep(), [step])
  const isStillOpen = useSteadyCallback(() => isOpen)

  async function send() {
    setSending(true)
    try {
      const words = isAboutCaption ? comment.trim() : undefined
      await repositories.element.report(elementId, reason, words)
      setStep('success')
    } catch {
      if (isStillOpen()) useToastStore.getState().showError({text: t('errors.pleaseTryAgain')})
    } finally {
      setSending(false)
    }
  }

  /** The sheet would keep clear of a keyboard whose field has gone. */
  function leaveCaption(next: typeof step) {
    dismissKeyboard()
    setStep(next)
  }

  switch (step) {
    case 'reasons':
      return (
        <ReasonList
          onChoose={chosen => {
            setReason(chosen)
            setStep(chosen === 'caption' ? 'caption' : 'confirm')
          }}
        />
      )
    case 'caption':
      return (
        <CaptionStep
          text={comment}
          onChangeText={setComment}
          onBack={() => leaveCaption('reasons')}
          onDone={() => leaveCaption('confirm')}
        />
      )
    case 'confirm':
      return (
        <ConfirmStep
          reason={reason}
          isSending={isSending}
          onBack={() => setStep(isAboutCaption ? 'caption' : 'reasons')}
          onSend={() => void send()}
          onOpenContentFiltering={() => {
            onClose()
            onOpenContentFiltering()
          }}
        />
      )
    case 'success':
      return <SuccessStep onDone={onClose} />
  }
}
