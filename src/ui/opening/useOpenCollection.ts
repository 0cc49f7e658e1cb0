import {useCallback} from 'react'
import type {CollectionPreview} from '@/platform/pages/routeParams'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'

type ListedCollection = Omit<CollectionPreview, 'isOwn'> & {id: string}

type Surroundings = {
  /** It belongs to the user. */
  isOwn?: boolean
  /** The collection that it lies in. */
  parent?: {id: string; name: string}
}

/** Opens a collection above the calling page, where its name goes on standing. Always the same function. */
export function useOpenCollection() {
  const openPage = useOpenPage()
  return useCallback(
    (collection: ListedCollection, {isOwn, parent}: Surroundings = {}) => {
      const {id, name, elementCount, hasSubClusters} = collection
      openPage(Routes.USER_CLUSTER_ROOT, {
        clusterId: id,
        preview: {name, elementCount, hasSubClusters, isOwn},
        parentClusterId: parent?.id,
        parentClusterName: parent?.name,
      })
    },
    [openPage],
  )
}
