import {useTranslation} from 'react-i18next'
import {StyleSheet, Text} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {createStyles} from '@/platform/theme'
import {useTileLabel} from '@/ui/elements'
import {AppImage, gridThumbnailSource} from '@/ui/images'
import {useOpenInViewer} from '@/ui/opening'
import {formatNumber, TOP_METRICS, type TopMetric} from './metrics'
import {Ranking, type RankingState} from './Ranking'
import {RankRow} from './RankRow'
import type {useTopElements} from './useCreatorStats'

type TopElementsProps = RankingState<TopMetric> & {
  items: ReturnType<typeof useTopElements>['items']
  /** Of all own elements; null until it is known. */
  total: number | null
}

export function TopElements({items, total, ...ranking}: TopElementsProps) {
  const {metric} = ranking
  const {t, i18n} = useTranslation()
  const styles = useStyles()
  const openInViewer = useOpenInViewer({elements: items?.map(({element}) => element) ?? []})
  const labelOf = (name: TopMetric) => t(`creator.metric.${name}`)
  const format = (value: number) => formatNumber(value, i18n.language)

  return (
    <Ranking
      {...ranking}
      title={t('creator.topElements')}
      count={total === null ? null : t('creator.elementCount', {count: total})}
      metrics={TOP_METRICS}
      labelOf={labelOf}
      emptyText={t('creator.empty')}
      rows={
        items?.map(({element, ...counts}, index) => (
          <RankRow
            key={element.id}
            rank={index + 1}
            thumbnail={<Thumbnail element={element} />}
            title={
              <>
                {format(counts[metric])} <Text style={styles.unit}>{labelOf(metric)}</Text>
              </>
            }
            note={TOP_METRICS.filter(other => other !== metric)
              .map(other => `${labelOf(other)}\u00A0${format(counts[other])}`)
              .join(' · ')}
            onPress={() => openInViewer(element)}
          />
        )) ?? null
      }
    />
  )
}

function Thumbnail({element}: {element: ElementTileItem}) {
  const {text, image} = element
  const styles = useStyles()
  const label = useTileLabel(element)
  if (text) {
    return (
      <Text numberOfLines={3} allowFontScaling={false} style={styles.text}>
        {text.body}
      </Text>
    )
  }
  return (
    <AppImage
      accessibilityLabel={label}
      source={gridThumbnailSource(image)}
      contentFit="cover"
      cachePolicy="memory-disk"
      style={StyleSheet.absoluteFill}
    />
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  unit: {...typography.caption, color: colors.secondary},
  text: {
    ...typography.regular,
    padding: spacing.xxs,
    fontSize: 9,
    lineHeight: 11,
    color: colors.secondary,
  },
}))
