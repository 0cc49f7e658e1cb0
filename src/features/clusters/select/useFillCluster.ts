import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {repositories} from '@/data/repositories/repositories'
import {useToastStore} from '@/ui/feedback'

/** Puts elements into a collection, if there are any, and then goes on. */
export function useFillCluster(clusterId: string, goOn: () => void) {
  const {t} = useTranslation()
  const [isFilling, setFilling] = useState(false)

  async function fill(elementIds: string[]) {
    if (elementIds.length > 0) {
      setFilling(true)
      try {
        await repositories.cluster.connectElements(clusterId, elementIds)
      } catch {
        return useToastStore.getState().showError({text: t('errors.pleaseTryAgain')})
      } finally {
        setFilling(false)
      }
    }
    goOn()
  }
  return {isFilling, fill}
}
