import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {ClusterDeleteDialog, useClusterStore} from '@/features/clusters'
import {createStyles} from '@/platform/theme'
import {useLastPresent} from '@/platform/useLastPresent'
import {useToastStore} from '@/ui/feedback'
import {GearIcon, PinIcon, TrashIcon} from '@/ui/icons'
import {SheetFrame, SheetMenu, useActAfterClose} from '@/ui/sheets'
import {CollectionLine} from '../CollectionLine'

type ProfileClusterMenuSheetProps = {
  /** The sheet shows while there is one. */
  collection: ClusterSummary | null
  onClose: () => void
  onOpenDetails: (clusterId: string) => void
  /** It was pinned, unpinned or deleted. */
  onChanged: () => void
}

/** What the owner can do with a collection that was held. */
export function ProfileClusterMenuSheet({
  collection,
  onClose,
  onOpenDetails,
  onChanged,
}: ProfileClusterMenuSheetProps) {
  const {t} = useTranslation()
  const visible = collection !== null
  const closeAndThen = useActAfterClose(visible, onClose)
  const overrides = useClusterStore(store => store.pinnedClusterOverrides)
  const [isPinning, setPinning] = useState(false)
  const [deleted, setDeleted] = useState<ClusterSummary | null>(null)
  const shown = useLastPresent(collection)
  if (!shown) return null

  const {id} = shown
  const isPinned = overrides[id] ?? shown.isPinned

  async function togglePin() {
    const {showSuccess, showError} = useToastStore.getState()
    setPinning(true)
    try {
      await repositories.cluster.setPinned(id, !isPinned)
      useClusterStore.getState().setPinnedClusterOverride(id, !isPinned)
      showSuccess({text: t(isPinned ? 'toast.clusterUnpinned' : 'toast.clusterPinned')})
      onChanged()
    } catch {
      showError({text: t('toast.updateClusterPinFailed')})
    }
    setPinning(false)
  }

  const rows = [
    {
      key: 'pin',
      label: t(isPinned ? 'cluster.unpinCluster' : 'cluster.pinCluster'),
      Icon: PinIcon,
      disabled: isPinning,
      onPress: () => closeAndThen(() => void togglePin()),
    },
    {
      key: 'details',
      label: t('cluster.clusterDetails'),
      Icon: GearIcon,
      onPress: () => closeAndThen(() => onOpenDetails(id)),
    },
    {
      key: 'delete',
      label: t('cluster.deleteCluster'),
      Icon: TrashIcon,
      destructive: true,
      onPress: () => closeAndThen(() => setDeleted(shown)),
    },
  ]
  return (
    <>
      <SheetFrame visible={visible} onClose={onClose} label={shown.name}>
        <MenuHeader collection={shown} />
        <SheetMenu groups={[rows]} />
      </SheetFrame>
      <DeleteDialog collection={deleted} onEnd={() => setDeleted(null)} onDeleted={onChanged} />
    </>
  )
}

function MenuHeader({collection}: {collection: ClusterSummary}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const count = t('cluster.elementCount', {count: collection.elementCount})
  return (
    <View style={styles.header}>
      <CollectionLine
        collection={collection}
        note={collection.isPrivate ? `${count} · ${t('common.private')}` : count}
        size={48}
      />
    </View>
  )
}

type DeleteDialogProps = {
  collection: ClusterSummary | null
  onEnd: () => void
  onDeleted: () => void
}

function DeleteDialog({collection, onEnd, onDeleted}: DeleteDialogProps) {
  const {t} = useTranslation()
  const [isDeleting, setDeleting] = useState(false)
  const shown = useLastPresent(collection)
  if (!shown) return null

  async function remove({id}: ClusterSummary) {
    const {showSuccess, showError} = useToastStore.getState()
    setDeleting(true)
    try {
      await repositories.cluster.deleteCluster(id)
      useClusterStore.getState().addDeletedClusterId(id)
      onEnd()
      onDeleted()
      showSuccess({text: t('toast.clusterDeleted')})
    } catch {
      showError({text: t('toast.deleteClusterFailed')})
    }
    setDeleting(false)
  }

  return (
    <ClusterDeleteDialog
      open={collection !== null}
      clusterName={shown.name}
      elementCount={shown.elementCount}
      loading={isDeleting}
      onOpenChange={isOpen => {
        if (!isOpen && !isDeleting) onEnd()
      }}
      onConfirm={() => void remove(shown)}
    />
  )
}

const useStyles = createStyles(({spacing}) => ({
  header: {paddingHorizontal: spacing.md, paddingBottom: spacing.md},
}))
