import {useTranslation} from 'react-i18next'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {Dialog, DialogDescription, DialogFooter, DialogHeader, DialogTitle} from '@/ui/feedback'

type ClusterDeleteDialogProps = {
  clusterName: string
  elementCount: number
  open: boolean
  loading: boolean
  onOpenChange: (open: boolean) => void
  onConfirm: () => void
}

export function ClusterDeleteDialog({
  clusterName,
  elementCount,
  open,
  loading,
  onOpenChange,
  onConfirm,
}: ClusterDeleteDialogProps) {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <Dialog open={open} onOpenChange={onOpenChange}>
      <DialogHeader style={styles.header}>
        <DialogTitle style={styles.title}>{clusterName}</DialogTitle>
        <DialogDescription style={styles.description}>
          {t('cluster.deleteClusterDescription', {count: elementCount})}
        </DialogDescription>
      </DialogHeader>
      <DialogFooter>
        <Button
          text={t('common.cancel')}
          variant="secondary"
          disabled={loading}
          onPress={() => onOpenChange(false)}
          style={styles.button}
        />
        <Button
          text={t('cluster.delete')}
          variant="destructive"
          loading={loading}
          onPress={onConfirm}
          style={styles.button}
        />
      </DialogFooter>
    </Dialog>
  )
}

const useStyles = createStyles(({spacing, typography}) => ({
  header: {alignItems: 'center'},
  title: {...typography.largePlus, textAlign: 'center'},
  description: {...typography.regular, textAlign: 'center'},
  button: {flex: 1, paddingHorizontal: spacing.xs},
}))
