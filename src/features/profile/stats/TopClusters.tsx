import {useTranslation} from 'react-i18next'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import {CoverPicture} from '@/ui/elements'
import {useOpenCollection} from '@/ui/opening'
import {CLUSTER_TOP_METRICS, type ClusterTopMetric, formatNumber} from './metrics'
import {Ranking, type RankingState} from './Ranking'
import {RankRow} from './RankRow'
import type {useTopClusters} from './useCreatorStats'

type TopClustersProps = RankingState<ClusterTopMetric> & {
  items: ReturnType<typeof useTopClusters>['items']
  /** Of all own collections; null until it is known. */
  total: number | null
}

export function TopClusters({items, total, ...ranking}: TopClustersProps) {
  const {t, i18n} = useTranslation()
  const openCollection = useOpenCollection()
  const labelOf = (name: ClusterTopMetric) => t(`creator.clusterMetric.${name}`)

  return (
    <Ranking
      {...ranking}
      title={t('creator.topClusters')}
      count={total === null ? null : t('creator.clusterCount', {count: total})}
      metrics={CLUSTER_TOP_METRICS}
      labelOf={labelOf}
      emptyText={t('creator.clusterEmpty')}
      rows={
        items?.map(({cluster: {id, name, coverImageUrl}, ...counts}, index) => (
          <RankRow
            key={id}
            rank={index + 1}
            thumbnail={<CoverPicture cover={imageFromUrl(coverImageUrl)} />}
            title={name}
            note={CLUSTER_TOP_METRICS.map(
              other => `${labelOf(other)}\u00A0${formatNumber(counts[other], i18n.language)}`,
            ).join(' · ')}
            onPress={() => openCollection({id, name}, {isOwn: true})}
          />
        )) ?? null
      }
    />
  )
}
