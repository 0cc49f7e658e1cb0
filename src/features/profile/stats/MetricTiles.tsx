import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {CreatorCounts} from '@/data/operations/creatorStats'
import {chosen} from '@/platform/accessibility'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {useLargeText} from '@/ui/layout'
import {CREATOR_METRICS, type DailyMetric, formatNumber, linesOf} from './metrics'

type MetricTilesProps = {
  /** Null until they have loaded. */
  totals: CreatorCounts | null
  /** Within the chosen days; null while they load. */
  recent: CreatorCounts | null
  current: DailyMetric
  onChoose: (metric: DailyMetric) => void
}

/** All counters at a glance. The chart below draws the chosen one. */
export function MetricTiles({totals, recent, current, onChoose}: MetricTilesProps) {
  const {t, i18n} = useTranslation()
  const styles = useStyles()
  const width = useLargeText() ? '50%' : '25%'
  const format = (value: number) => formatNumber(value, i18n.language)

  return (
    <View style={styles.grid}>
      {CREATOR_METRICS.map(metric => (
        <View key={metric} style={[styles.place, {width}]}>
          <CustomPressable
            {...chosen(metric === current)}
            onPress={() => onChoose(metric)}
            style={[styles.tile, metric === current && styles.chosen]}
          >
            <MetricName name={t(`creator.metric.${metric}`)} />
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
              {recent ? format(recent[metric]) : '–'}
            </Text>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
              {totals ? t('creator.total', {formatted: format(totals[metric])}) : ' '}
            </Text>
          </CustomPressable>
        </View>
      ))}
    </View>
  )
}

function MetricName({name}: {name: string}) {
  const styles = useStyles()
  const lines = linesOf(name)
  return (
    <Text numberOfLines={lines.length} adjustsFontSizeToFit style={styles.label}>
      {lines.join('\n')}
    </Text>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  grid: {flexDirection: 'row', flexWrap: 'wrap', margin: -spacing.xxs / 2},
  place: {padding: spacing.xxs / 2},
  tile: {
    flexGrow: 1,
    gap: spacing.xxs,
    padding: spacing.xs,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: borderRadius.sm,
    backgroundColor: colors.elevated,
  },
  chosen: {borderColor: colors.primary},
  label: {...typography.caption, color: colors.secondary},
  // In line with its neighbours, also below a name of two lines.
  value: {...typography.headingMedium, marginTop: 'auto', color: colors.primary},
  total: {...typography.body.xxs, color: colors.secondary},
}))
