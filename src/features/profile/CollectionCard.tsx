import {useTranslation} from 'react-i18next'
import {StyleSheet} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {useTheme} from '@/platform/theme'
import {PinIcon} from '@/ui/icons'
import {AppImage, gridThumbnailSource} from '@/ui/images'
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
      {cover ? (
        <AppImage
          source={gridThumbnailSource(cover)}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </CardFrame>
  )
}
