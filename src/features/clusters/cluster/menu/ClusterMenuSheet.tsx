import {useTranslation} from 'react-i18next'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {useTheme} from '@/platform/theme'
import {
  GridIcon,
  LinkIcon,
  OrganizeIcon,
  PencilIcon,
  PinIcon,
  ShareIcon,
  TrashIcon,
} from '@/ui/icons'
import {SHEET_MENU_ICON_SIZE, SheetMenuModal} from '@/ui/sheets'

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
  const {colors} = useTheme()
  const {canEdit, isPinned, parentCluster} = cluster
  const icon = {size: SHEET_MENU_ICON_SIZE, color: colors.primary}

  const forEverybody = [
    {
      key: 'copy',
      label: t('common.copyLink'),
      icon: <LinkIcon {...icon} />,
      onPress: actions.onCopyLink,
    },
    {
      key: 'share',
      label: t('cluster.shareCluster'),
      icon: <ShareIcon {...icon} />,
      onPress: actions.onShare,
    },
    {
      key: 'canvas',
      label: t('canvas.viewCanvas'),
      icon: <GridIcon {...icon} />,
      onPress: actions.onViewCanvas,
    },
  ]
  const changes = [
    {
      key: 'organize',
      label: t('cluster.organize'),
      icon: <OrganizeIcon {...icon} />,
      onPress: actions.onOrganize,
    },
    {
      key: 'pin',
      label: t(isPinned ? 'cluster.unpinCluster' : 'cluster.pinCluster'),
      icon: <PinIcon {...icon} />,
      onPress: actions.onTogglePinned,
    },
    {
      key: 'edit',
      label: t('cluster.editCollection'),
      icon: <PencilIcon {...icon} />,
      onPress: actions.onEdit,
    },
  ]
  const detachment = parentCluster && {
    key: 'remove-from-parent',
    label: t('cluster.removeFromParent', {parentName: parentCluster.name}),
    icon: <GridIcon {...icon} />,
    onPress: actions.onRemoveFromParent,
  }
  const deletion = {
    key: 'delete',
    label: t('cluster.deleteCluster'),
    icon: <TrashIcon {...icon} color={colors.alert} />,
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
