import {StackActions, useNavigation} from '@react-navigation/native'
import {useTranslation} from 'react-i18next'
import {Routes} from '@/platform/routes'
import {appAlert, useToastStore} from '@/ui/feedback'
import {hasContent} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {saveDraft} from '../drafts/savedDrafts'

/** The ways out of a post. None loses it unless the user says so. */
export function useLeavePost() {
  const {t} = useTranslation()
  const navigation = useNavigation()

  function closeFlow() {
    navigation.dispatch(StackActions.popTo(Routes.MAIN_TABS))
  }

  /** Tells whether the post is safe among the drafts. */
  function keepDraft(): boolean {
    const {draft, update} = usePublishStore.getState()
    const {showSuccess, showError} = useToastStore.getState()
    const draftId = saveDraft(draft)
    if (draftId === null) showError({text: t('toast.couldNotSave')})
    else {
      update({draftId})
      showSuccess({text: t('publish.compose.draftSaved')})
    }
    return draftId !== null
  }

  function saveAndClose() {
    if (keepDraft()) closeFlow()
  }

  function goBack() {
    const {draft} = usePublishStore.getState()
    const pageBelow = navigation.getState()?.routes.at(-2)?.name ?? ''
    if (draft.kind === 'media' && ['PublishEdit', 'PublishAlbum'].includes(pageBelow)) {
      navigation.goBack()
    } else if (hasContent(draft)) {
      appAlert(t('publish.compose.exitTitle'), undefined, [
        // Were it styled "cancel", a tap beside the question would give this answer.
        {text: t('publish.compose.exitDiscard'), style: 'destructive', onPress: closeFlow},
        {text: t('publish.compose.saveDraft'), onPress: saveAndClose},
      ])
    } else closeFlow()
  }

  return {closeFlow, goBack, saveAndClose, keepDraft}
}
