import {useTranslation} from 'react-i18next'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {useTheme} from '@/platform/theme'
import {CoverPicture} from '@/ui/elements'
import {PinIcon} from '@/ui/icons'
import {CardFrame} from './grids/CardFrame'

type CollectionCardProps = {
  width: number
  collection: Pick<ClusterSummary, 'id' | 'name' | 'elementCount' | 'cover' | 'isPinned'>
  onPress: () => void
  onLongPress?: () => void
}

export function CollectionCard({width, collection, onPress, onLongPress}: CollectionCardProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const {name, elementCount, cover, isPinned} = collection

  return (
    <CardFrame
      width={width}
      name={name}
      note={t('cluster.elementCount', {count: elementCount})}
      mark={isPinned ? <PinIcon size={16} color={colors.tertiary} /> : null}
      onPress={onPress}
      onLongPress={onLongPress}
    >
      <CoverPicture cover={cover} />
    </CardFrame>
  )
}
