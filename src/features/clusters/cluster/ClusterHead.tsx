import {type NavigationProp, useNavigation} from '@react-navigation/native'
import type {ClusterDetailsInfo, Subcluster} from '@/data/repositories/records/clusters'
import type {RouteParams} from '@/platform/pages/routeParams'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {useOpenCollection} from '@/ui/opening'
import {UserClusterHeader} from './header/UserClusterHeader'

type ClusterHeadProps = {
  cluster: ClusterDetailsInfo
  subClusters: readonly Subcluster[]
  /** Of the collection that this one was opened from. */
  parentId?: string
  parentName?: string
}

/** The header with its ways to other pages. */
export function ClusterHead({cluster, subClusters, parentId, parentName}: ClusterHeadProps) {
  const openPage = useOpenPage()
  const openCollection = useOpenCollection()
  const openParent = useOpenParent({id: parentId, name: parentName})

  return (
    <UserClusterHeader
      cluster={cluster}
      subClusters={subClusters}
      parentClusterName={parentName}
      onParentPress={openParent}
      onOwnerPress={() => openPage(Routes.PROFILE, {userId: cluster.ownerId})}
      onSubClusterPress={subCluster =>
        openCollection(subCluster, {isOwn: cluster.canEdit, parent: cluster})
      }
    />
  )
}

/** Goes back to the parent if that lies just below. */
function useOpenParent({id, name}: {id?: string; name?: string}) {
  const openCollection = useOpenCollection()
  const navigation = useNavigation<NavigationProp<RouteParams>>()

  return () => {
    if (id === undefined) return
    const {routes, index} = navigation.getState()
    const below = routes[index - 1]
    const isBelow =
      below?.name === Routes.USER_CLUSTER_ROOT &&
      (below.params as RouteParams['UserClusterRoot']).clusterId === id

    if (isBelow) navigation.goBack()
    else openCollection({id, name})
  }
}
