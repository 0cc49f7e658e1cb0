import {useCallback} from 'react'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'

export type NamedCollection = {id: string; name?: string}

/** Opens a collection above the calling page, where its name goes on standing. Always the same function. */
export function useOpenCollection() {
  const openPage = useOpenPage()
  return useCallback(
    ({id, name}: NamedCollection, parent?: NamedCollection) =>
      openPage(Routes.USER_CLUSTER_ROOT, {
        clusterId: id,
        clusterName: name,
        parentClusterId: parent?.id,
        parentClusterName: parent?.name,
      }),
    [openPage],
  )
}
