import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {useToastStore} from '@/ui/feedback'

/** Read anew each time that the user comes to the page, as from choosing another cover. */
export function useClusterOnFocus(clusterId: string): ClusterDetailsInfo | null {
  const {t} = useTranslation()
  const [cluster, setCluster] = useState<ClusterDetailsInfo | null>(null)

  useFocusEffect(
    useCallback(() => {
      let isWanted = true
      repositories.cluster.getCluster(clusterId).then(
        answer => isWanted && setCluster(answer),
        () => isWanted && useToastStore.getState().showError({text: t('errors.pleaseTryAgain')}),
      )
      return () => {
        isWanted = false
      }
    }, [clusterId, t]),
  )
  return cluster
}
