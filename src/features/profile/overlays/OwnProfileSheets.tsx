import {CreateClusterSheet} from '@/features/clusters'
import {CreateFlow} from '@/features/publish'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {ProfileClusterMenuSheet} from './ProfileClusterMenuSheet'
import type {ProfileOverlay} from './profileOverlay'

type OwnProfileSheetsProps = {
  open: ProfileOverlay | null
  onOpen: (overlay: ProfileOverlay | null) => void
  isFirstCollection: boolean
  onCollectionChanged: () => void
}

/** Where the owner makes new things, and changes collections. */
export function OwnProfileSheets({
  open,
  onOpen,
  isFirstCollection,
  onCollectionChanged,
}: OwnProfileSheetsProps) {
  const close = () => onOpen(null)
  return (
    <>
      <CreateFlow
        visible={open === 'create'}
        target={{type: 'profile'}}
        isFirstCollection={isFirstCollection}
        onClose={close}
        onCreateCollection={() => onOpen('newCollection')}
      />
      <CreateClusterSheet
        visible={open === 'newCollection'}
        onClose={close}
        onCreated={(clusterId, searchTerm) =>
          navigate(Routes.SELECT_CLUSTER_ELEMENTS, {clusterId, searchTerm})
        }
      />
      <ProfileClusterMenuSheet
        collection={typeof open === 'object' ? (open?.menuOf ?? null) : null}
        onClose={close}
        onOpenDetails={clusterId => navigate(Routes.EDIT_CLUSTER, {clusterId})}
        onChanged={onCollectionChanged}
      />
    </>
  )
}
