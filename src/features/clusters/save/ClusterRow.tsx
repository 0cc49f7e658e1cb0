import {useTranslation} from 'react-i18next'
import {StyleSheet} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {AppImage, gridThumbnailSource} from '@/ui/images'
import {Row} from './Row'

type ClusterRowProps = {cluster: ClusterSummary; indent?: number; onPress: () => void}

export function ClusterRow({cluster, ...row}: ClusterRowProps) {
  const {t} = useTranslation()
  const {name, elementCount, cover} = cluster

  return (
    <Row
      {...row}
      title={name}
      subtitle={t('cluster.elementCount', {count: elementCount})}
      thumbnail={
        cover ? (
          <AppImage
            source={gridThumbnailSource(cover)}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
        ) : null
      }
    />
  )
}
