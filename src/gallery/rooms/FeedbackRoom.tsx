import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Button} from '@/ui/buttons'
import {
  appAlert,
  copyLink,
  Dialog,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
  useToastStore,
} from '@/ui/feedback'
import {SearchInputBar} from '@/ui/inputs'
import {Shelf} from '../Shelf'

const variants = ['success', 'error', 'info', 'loading'] as const

export function FeedbackRoom() {
  const {t} = useTranslation()
  const toasts = useToastStore.getState()
  const [isDialogOpen, setDialogOpen] = useState(false)
  const cancel = {text: t('common.cancel'), style: 'cancel'} as const
  const remove = {text: t('common.delete'), style: 'destructive'} as const

  return (
    <>
      <Shelf label="toasts">
        {variants.map(variant => (
          <Button
            key={variant}
            size="small"
            variant="secondary"
            text={variant}
            onPress={() => toasts.showToast({variant, text: t('toast.linkCopied')})}
          />
        ))}
        <Button
          size="small"
          variant="secondary"
          text="to press"
          onPress={() =>
            toasts.showInfo({
              text: 'Press for another',
              duration: 3000,
              onPress: () => toasts.showSuccess({text: t('toast.linkCopied')}),
            })
          }
        />
        <Button size="small" variant="secondary" text="hide" onPress={toasts.hideToast} />
        <Button
          size="small"
          variant="secondary"
          text="copy"
          onPress={() => void copyLink('https://tavik.example')}
        />
      </Shelf>
      <Shelf label="alerts">
        <Button
          size="small"
          variant="secondary"
          text="one answer"
          onPress={() => appAlert(t('common.error'))}
        />
        <Button
          size="small"
          variant="secondary"
          text="two answers"
          onPress={() => appAlert(t('common.error'), t('errors.pleaseTryAgain'), [remove, cancel])}
        />
        <Button
          size="small"
          variant="secondary"
          text="three answers"
          onPress={() =>
            appAlert(t('common.error'), t('errors.pleaseTryAgain'), [
              cancel,
              {text: t('common.retry'), onPress: () => appAlert('Next alert')},
              remove,
            ])
          }
        />
        <Button
          size="small"
          variant="secondary"
          text="dialog"
          onPress={() => setDialogOpen(true)}
        />
      </Shelf>
      <Dialog open={isDialogOpen} onOpenChange={setDialogOpen}>
        <DialogHeader>
          <DialogTitle>{t('common.error')}</DialogTitle>
          <DialogDescription>{t('errors.pleaseTryAgain')}</DialogDescription>
        </DialogHeader>
        <SearchInputBar />
        <DialogFooter>
          <Button size="regular" text={t('common.ok')} onPress={() => setDialogOpen(false)} />
        </DialogFooter>
      </Dialog>
    </>
  )
}
