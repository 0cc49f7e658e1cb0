import {useTranslation} from 'react-i18next'
import {appAlert, useToastStore} from '@/ui/feedback'
import {usePublishStore} from '../draft/publishStore'
import {saveDraft} from './savedDrafts'

/** Keeps the post in progress among the drafts, at once or if the user wants it. */
export function useKeepDraft() {
  const {t} = useTranslation()

  /** Tells whether it is safe. */
  function keepDraft(): boolean {
    const {draft, update} = usePublishStore.getState()
    const {showSuccess, showError} = useToastStore.getState()
    const draftId = saveDraft(draft)
    if (draftId === null) {
      showError({text: t('toast.couldNotSave')})
      return false
    }
    update({draftId})
    showSuccess({text: t('publish.compose.draftSaved')})
    return true
  }

  function askBefore(leave: () => void) {
    appAlert(t('publish.compose.exitTitle'), undefined, [
      // Were it styled "cancel", a tap beside the question would give this answer.
      {text: t('publish.compose.exitDiscard'), style: 'destructive', onPress: leave},
      {text: t('publish.compose.saveDraft'), onPress: () => keepDraft() && leave()},
    ])
  }

  return {keepDraft, askBefore}
}
