import {useTranslation} from 'react-i18next'
import {StyleSheet} from 'react-native'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import {Routes} from '@/platform/routes'
import {useOpenPage} from '@/platform/useOpenPage'
import {AppImage, gridThumbnailSource} from '@/ui/images'
import {CLUSTER_TOP_METRICS, type ClusterTopMetric, formatNumber} from './metrics'
import {Ranking} from './Ranking'
import {RankRow} from './RankRow'
import type {useTopClusters} from './useCreatorStats'

type TopClustersProps = ReturnType<typeof useTopClusters> & {
  /** Of all own collections; null until it is known. */
  total: number | null
  metric: ClusterTopMetric
  onChooseMetric: (metric: ClusterTopMetric) => void
}

export function TopClusters({
  items,
  error,
  reload,
  total,
  metric,
  onChooseMetric,
}: TopClustersProps) {
  const {t, i18n} = useTranslation()
  const openPage = useOpenPage()
  const labelOf = (name: ClusterTopMetric) => t(`creator.clusterMetric.${name}`)

  return (
    <Ranking
      title={t('creator.topClusters')}
      count={total === null ? null : t('creator.clusterCount', {count: total})}
      metrics={CLUSTER_TOP_METRICS}
      metric={metric}
      labelOf={labelOf}
      onChoose={onChooseMetric}
      emptyText={t('creator.clusterEmpty')}
      error={error}
      onRetry={reload}
      rows={
        items?.map(({cluster: {id, name, coverImageUrl}, ...counts}, index) => {
          const cover = imageFromUrl(coverImageUrl)
          return (
            <RankRow
              key={id}
              rank={index + 1}
              thumbnail={
                cover === null ? null : (
                  <AppImage
                    source={gridThumbnailSource(cover)}
                    contentFit="cover"
                    cachePolicy="memory-disk"
                    style={StyleSheet.absoluteFill}
                  />
                )
              }
              title={name}
              note={CLUSTER_TOP_METRICS.map(
                other => `${labelOf(other)} ${formatNumber(counts[other], i18n.language)}`,
              ).join(' · ')}
              onPress={() => openPage(Routes.USER_CLUSTER_ROOT, {clusterId: id})}
            />
          )
        }) ?? null
      }
    />
  )
}
