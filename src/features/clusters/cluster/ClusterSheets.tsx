import {useNavigation} from '@react-navigation/native'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {CreateFlow} from '@/features/publish'
import {PROFILE_URL_BASE} from '@/platform/outside/webLinks'
import {leavePage, navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {copyLink} from '@/ui/feedback'
import {useOpenCollection} from '@/ui/opening'
import {CreateClusterSheet} from '../create/CreateClusterSheet'
import {ShareClusterSheet} from '../share/ShareClusterSheet'
import {ClusterDeleteDialog} from './menu/ClusterDeleteDialog'
import {ClusterMenuSheet} from './menu/ClusterMenuSheet'
import {useClusterActions} from './useClusterActions'

export type ClusterSheet = 'menu' | 'share' | 'create' | 'create-collection' | 'delete'

type ClusterSheetsProps = {
  cluster: ClusterDetailsInfo
  /** As the grid shows them. */
  elements: readonly ElementTileItem[]
  shown: ClusterSheet | null
  onShow: (sheet: ClusterSheet | null) => void
  onOrganize: () => void
  /** The collection stands alone now. */
  onDetached: () => void
  onElementsCreated: () => void
  revalidate: () => void
}

/** All that comes up from below on a collection's page, one thing at a time. */
export function ClusterSheets({
  cluster,
  elements,
  shown,
  onShow,
  onOrganize,
  onDetached,
  onElementsCreated,
  revalidate,
}: ClusterSheetsProps) {
  const openPage = useOpenPage()
  const openCollection = useOpenCollection()
  const {id, name, ownerUsername} = cluster
  const link = `${PROFILE_URL_BASE}${ownerUsername}/${id}`
  const navigation = useNavigation()
  const {isDeleting, deleteCluster, togglePinned, removeFromParent} = useClusterActions(cluster, {
    onChanged: revalidate,
    // While it leaves, the page goes on showing what there was.
    onDeleted: () => leavePage(navigation),
  })
  const close = () => onShow(null)

  return (
    <>
      <ClusterMenuSheet
        visible={shown === 'menu'}
        cluster={cluster}
        onClose={close}
        onCopyLink={() => copyLink(link).catch(() => {})}
        onShare={() => onShow('share')}
        onViewCanvas={() =>
          openPage(Routes.INFINITE_CANVAS, {
            source: 'cluster',
            clusterId: id,
            clusterName: name,
            requestAt: Date.now(),
          })
        }
        onOrganize={onOrganize}
        onTogglePinned={togglePinned}
        onEdit={() => navigate(Routes.EDIT_CLUSTER, {clusterId: id})}
        onRemoveFromParent={async () => {
          if (await removeFromParent()) onDetached()
        }}
        onDelete={() => onShow('delete')}
      />
      <ClusterDeleteDialog
        clusterName={name}
        elementCount={cluster.elementCount}
        open={shown === 'delete'}
        loading={isDeleting}
        onOpenChange={open => {
          if (!isDeleting) onShow(open ? 'delete' : null)
        }}
        onConfirm={deleteCluster}
      />
      <ShareClusterSheet
        visible={shown === 'share'}
        onClose={close}
        link={link}
        elements={elements}
        clusterName={name}
        ownerUsername={ownerUsername}
        ownerAvatar={cluster.ownerAvatar}
      />
      <CreateFlow
        visible={shown === 'create'}
        target={{type: 'cluster', clusterId: id}}
        onClose={close}
        onCreated={onElementsCreated}
        onCreateCollection={() => onShow('create-collection')}
      />
      <CreateClusterSheet
        visible={shown === 'create-collection'}
        parentCluster={{id, isPrivate: cluster.isPrivate}}
        onClose={close}
        onCreated={(newId, newName) =>
          openCollection({id: newId, name: newName, elementCount: 0}, {isOwn: true})
        }
      />
    </>
  )
}
