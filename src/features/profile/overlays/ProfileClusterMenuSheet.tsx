import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useClusterStore} from '@/data/repositories/clusterStore'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {ClusterDeleteDialog, useClusterActions, useClusterDetails} from '@/features/clusters'
import {createStyles} from '@/platform/theme'
import {useLastPresent} from '@/platform/useLastPresent'
import {GearIcon, PinIcon, TrashIcon} from '@/ui/icons'
import {FittedSheet, SheetMenu, useActAfterClose} from '@/ui/sheets'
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
export function ProfileClusterMenuSheet({collection, ...menu}: ProfileClusterMenuSheetProps) {
  const shown = useLastPresent(collection)
  return shown && <ClusterMenu {...menu} visible={collection !== null} collection={shown} />
}

type ClusterMenuProps = Omit<ProfileClusterMenuSheetProps, 'collection'> & {
  visible: boolean
  collection: ClusterSummary
}

function ClusterMenu({visible, collection, onClose, onOpenDetails, onChanged}: ClusterMenuProps) {
  const {t} = useTranslation()
  const closeAndThen = useActAfterClose(visible, onClose)
  const [isAsking, setAsking] = useState(false)
  const {id, name, elementCount} = collection
  // By the time that they are asked for, they are there.
  useClusterDetails(visible ? id : '')
  const pinnedHere = useClusterStore(store => store.pinnedClusterOverrides[id])
  const isPinned = pinnedHere ?? collection.isPinned
  const {isPinning, isDeleting, togglePinned, deleteCluster} = useClusterActions(
    {id, isPinned},
    {
      onChanged,
      onDeleted() {
        setAsking(false)
        onChanged()
      },
    },
  )

  const rows = [
    {
      key: 'pin',
      label: t(isPinned ? 'cluster.unpinCluster' : 'cluster.pinCluster'),
      Icon: PinIcon,
      disabled: isPinning,
      onPress: togglePinned,
    },
    {
      key: 'details',
      label: t('cluster.clusterDetails'),
      Icon: GearIcon,
      onPress: () => onOpenDetails(id),
    },
    {
      key: 'delete',
      label: t('cluster.deleteCluster'),
      Icon: TrashIcon,
      destructive: true,
      onPress: () => setAsking(true),
    },
  ]
  return (
    <>
      <FittedSheet visible={visible} onClose={onClose} label={name}>
        <MenuHeader collection={collection} />
        <SheetMenu groups={[rows]} closeAndThen={closeAndThen} />
      </FittedSheet>
      <ClusterDeleteDialog
        open={isAsking}
        clusterName={name}
        elementCount={elementCount}
        loading={isDeleting}
        onOpenChange={isOpen => {
          if (!isDeleting) setAsking(isOpen)
        }}
        onConfirm={deleteCluster}
      />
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

const useStyles = createStyles(({spacing}) => ({
  header: {paddingHorizontal: spacing.md, paddingBottom: spacing.md},
}))
