import {useTranslation} from 'react-i18next'
import {dismissKeyboard} from '@/platform/device'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {useToastStore} from '@/ui/feedback'
import {useGlobalCreateFlowStore} from '@/ui/opening'
import type {PublishDraft} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {deleteDraft} from '../saved-drafts/savedDrafts'
import {takeUnfinishedPostBack} from '../saved-drafts/unfinishedPost'
import {sendPost} from './sendPost'

/** Publishes the post in progress. Whatever fails leaves it as it is. */
export function usePublish(closeFlow: () => void) {
  const {t} = useTranslation()
  const {isBusy, run} = useOneAtATime()

  async function publish() {
    const {draft} = usePublishStore.getState()
    const {showSuccess, showInfo, showError} = useToastStore.getState()
    const lack = lackOf(draft)
    if (lack) return showError({text: t(lack)})

    // On phones, it would go on writing into what is on its way.
    dismissKeyboard()
    try {
      const outcome = await sendPost(draft, t)
      if (outcome.refusal !== null) showError({text: outcome.refusal})
      else {
        const {skippedCount: count} = outcome
        if (count > 0) showInfo({text: t('toast.filesSkippedGeneric', {count})})
        else showSuccess({text: t(successOf(draft))})
        takeUnfinishedPostBack()
        if (draft.draftId) deleteDraft(draft.draftId)
        useGlobalCreateFlowStore.getState().markCreated()
        closeFlow()
      }
    } catch {
      showError({text: t('publish.compose.publishFailed')})
    }
  }

  return {isPublishing: isBusy, publish: () => run(publish)}
}

/** The text that tells where the post is. */
function successOf({kind, target}: PublishDraft) {
  if (kind !== 'media') return 'publish.compose.published'
  const isForCluster = target.type === 'cluster'
  return isForCluster ? 'publish.compose.uploadingToCluster' : 'publish.compose.uploading'
}

/** The text that tells what is missing. */
function lackOf({kind, media, visibility, audience}: PublishDraft) {
  if (kind === 'media' && media.length === 0) return 'publish.compose.needMedia'
  return visibility === 'CUSTOM' && audience.length === 0 ? 'publish.compose.needAudience' : null
}
