import {useCallback} from 'react'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'

type NamedCollection = {id: string; name?: string}

/** As lists know it. */
type ListedCollection = NamedCollection & {elementCount?: number}

type KnownOfCollection = {
  /** It belongs to the user. */
  isOwn?: boolean
  /** The collection that it lies in. */
  parent?: NamedCollection
}

/** Opens a collection above the calling page, where its name goes on standing. Always the same function. */
export function useOpenCollection() {
  const openPage = useOpenPage()
  return useCallback(
    ({id, name, elementCount}: ListedCollection, {isOwn, parent}: KnownOfCollection = {}) =>
      openPage(Routes.USER_CLUSTER_ROOT, {
        clusterId: id,
        clusterName: name,
        isEmpty: elementCount === 0,
        isOwn,
        parentClusterId: parent?.id,
        parentClusterName: parent?.name,
      }),
    [openPage],
  )
}
