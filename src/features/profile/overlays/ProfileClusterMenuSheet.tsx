import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {ClusterDeleteDialog, useClusterStore} from '@/features/clusters'
import {createStyles, useTheme} from '@/platform/theme'
import {useLastPresent} from '@/platform/useLastPresent'
import {useToastStore} from '@/ui/feedback'
import {GearIcon, PinIcon, TrashIcon} from '@/ui/icons'
import {AppImage, gridThumbnailSource} from '@/ui/images'
import {SHEET_MENU_ICON_SIZE, SheetFrame, SheetMenu, useActAfterClose} from '@/ui/sheets'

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
  const {colors} = useTheme()
  const visible = collection !== null
  const closeAndThen = useActAfterClose(visible, onClose)
  const overrides = useClusterStore(store => store.pinnedClusterOverrides)
  const [isPinning, setPinning] = useState(false)
  const [deleted, setDeleted] = useState<ClusterSummary | null>(null)
  const shown = useLastPresent(collection)
  if (!shown) return null

  const {id} = shown
  const isPinned = overrides[id] ?? shown.isPinned
  const icon = {size: SHEET_MENU_ICON_SIZE, color: colors.primary}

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
      icon: <PinIcon {...icon} />,
      disabled: isPinning,
      onPress: () => closeAndThen(() => void togglePin()),
    },
    {
      key: 'details',
      label: t('cluster.clusterDetails'),
      icon: <GearIcon {...icon} />,
      onPress: () => closeAndThen(() => onOpenDetails(id)),
    },
    {
      key: 'delete',
      label: t('cluster.deleteCluster'),
      icon: <TrashIcon {...icon} color={colors.alert} />,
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
  const {name, cover, elementCount, isPrivate} = collection
  const count = t('cluster.elementCount', {count: elementCount})
  return (
    <View style={styles.header}>
      <View style={styles.cover}>
        {cover === null ? null : (
          <AppImage
            source={gridThumbnailSource(cover)}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.note}>
          {isPrivate ? `${count} · ${t('common.private')}` : count}
        </Text>
      </View>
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

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingBottom: spacing.md,
  },
  cover: {
    width: 48,
    height: 48,
    borderRadius: borderRadius.xs,
    overflow: 'hidden',
    backgroundColor: colors.sheetElevated,
  },
  texts: {flex: 1, minWidth: 0, gap: spacing.xxs},
  name: {...typography.regularPlus, color: colors.primary},
  note: {...typography.caption, color: colors.tertiary},
}))
