import {useNavigation} from '@react-navigation/native'
import {useTranslation} from 'react-i18next'
import {repositories} from '@/data/repositories/repositories'
import type {TextKey} from '@/i18n/texts'
import {leavePage} from '@/platform/pages/navigation'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {appAlert, useToastStore} from '@/ui/feedback'
import {markElementSaved} from '../details/elementDetails'

type Removal = {
  title: TextKey
  question: TextKey
  action: TextKey
  done: TextKey
  failed: TextKey
  remove: (elementId: string) => Promise<void>
}

function removalFrom(source: ElementViewerSource): Removal {
  switch (source.kind) {
    case 'all-elements':
      return {
        title: 'cluster.deleteElementTitle',
        question: 'cluster.deleteElementDescription',
        action: 'cluster.delete',
        done: 'toast.elementDeleted',
        failed: 'toast.deleteElementFailed',
        remove: id => repositories.element.deleteElement(id),
      }
    case 'profile':
      return {
        title: 'common.remove',
        question: 'profile.removeElementsDescription',
        action: 'common.remove',
        done: 'toast.elementsRemovedFromProfile',
        failed: 'toast.removeProfileElementsFailed',
        remove: id => repositories.profile.removeElementsFromProfile([id]),
      }
    case 'collection':
      return {
        title: 'common.remove',
        question: 'cluster.removeElementsDescription',
        action: 'common.remove',
        done: 'toast.elementsRemoved',
        failed: 'toast.removeElementsFailed',
        remove: id => repositories.cluster.removeElements(source.collectionId, [id]),
      }
  }
}

/** Takes an element out of the list that the viewer was opened from, or deletes it for good. */
export function useElementRemoval() {
  const {t} = useTranslation()
  const navigation = useNavigation()

  return (elementId: string, source: ElementViewerSource) => {
    const {title, question, action, done, failed, remove} = removalFrom(source)

    async function removeNow() {
      const {showSuccess, showError} = useToastStore.getState()
      try {
        await remove(elementId)
      } catch {
        return showError({text: t(failed)})
      }
      markElementSaved(elementId, false)
      showSuccess({text: t(done)})
      if (source.kind === 'all-elements') leavePage(navigation)
    }

    appAlert(t(title), t(question, {count: 1}), [
      {text: t('common.cancel'), style: 'cancel'},
      {text: t(action), style: 'destructive', onPress: () => void removeNow()},
    ])
  }
}
