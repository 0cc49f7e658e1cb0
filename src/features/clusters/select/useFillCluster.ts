import {useTranslation} from 'react-i18next'
import {repositories} from '@/data/repositories/repositories'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {useToastStore} from '@/ui/feedback'

/** Puts elements into a collection, if there are any, and then goes on. */
export function useFillCluster(clusterId: string, goOn: () => void) {
  const {t} = useTranslation()
  const {isBusy, run} = useOneAtATime()

  async function fill(elementIds: string[]) {
    try {
      await repositories.cluster.connectElements(clusterId, elementIds)
    } catch {
      return useToastStore.getState().showError({text: t('errors.pleaseTryAgain')})
    }
    goOn()
  }
  return {
    isFilling: isBusy,
    fill: (elementIds: string[]) => (elementIds.length > 0 ? run(() => fill(elementIds)) : goOn()),
  }
}
