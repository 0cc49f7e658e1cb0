import {useTranslation} from 'react-i18next'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {
  GridIcon,
  LinkIcon,
  OrganizeIcon,
  PencilIcon,
  PinIcon,
  ShareIcon,
  TrashIcon,
} from '@/ui/icons'
import {SheetMenuModal} from '@/ui/sheets'

type ClusterMenuSheetProps = {
  visible: boolean
  cluster: ClusterDetailsInfo
  onClose: () => void
  onCopyLink: () => void
  onShare: () => void
  onViewCanvas: () => void
  onOrganize: () => void
  onTogglePinned: () => void
  onEdit: () => void
  onRemoveFromParent: () => void
  onDelete: () => void
}

/** What can be done with a collection. An action begins once the menu has gone. */
export function ClusterMenuSheet({visible, cluster, onClose, ...actions}: ClusterMenuSheetProps) {
  const {t} = useTranslation()
  const {canEdit, isPinned, parentCluster} = cluster

  const forEverybody = [
    {
      key: 'copy',
      label: t('common.copyLink'),
      Icon: LinkIcon,
      onPress: actions.onCopyLink,
    },
    {
      key: 'share',
      label: t('cluster.shareCluster'),
      Icon: ShareIcon,
      opensSheet: true,
      onPress: actions.onShare,
    },
    {
      key: 'canvas',
      label: t('canvas.viewCanvas'),
      Icon: GridIcon,
      onPress: actions.onViewCanvas,
    },
  ]
  const changes = [
    {
      key: 'organize',
      label: t('cluster.organize'),
      Icon: OrganizeIcon,
      onPress: actions.onOrganize,
    },
    {
      key: 'pin',
      label: t(isPinned ? 'cluster.unpinCluster' : 'cluster.pinCluster'),
      Icon: PinIcon,
      onPress: actions.onTogglePinned,
    },
    {
      key: 'edit',
      label: t('cluster.editCollection'),
      Icon: PencilIcon,
      onPress: actions.onEdit,
    },
  ]
  const detachment = parentCluster && {
    key: 'remove-from-parent',
    label: t('cluster.removeFromParent', {parentName: parentCluster.name}),
    Icon: GridIcon,
    onPress: actions.onRemoveFromParent,
  }
  const deletion = {
    key: 'delete',
    label: t('cluster.deleteCluster'),
    Icon: TrashIcon,
    destructive: true,
    onPress: actions.onDelete,
  }

  return (
    <SheetMenuModal
      visible={visible}
      onClose={onClose}
      awaitDismiss
      groups={
        canEdit
          ? [forEverybody, detachment ? [...changes, detachment] : changes, [deletion]]
          : [forEverybody]
      }
    />
  )
}
