import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {DailyCounts} from '@/data/operations/creatorStats'
import {createStyles} from '@/platform/theme'
import {useLargeText} from '@/ui/layout'
import {barHeight, CHART_HEIGHT, type DailyMetric, formatNumber, shortDate} from './metrics'

type DailyChartProps = {days: readonly DailyCounts[]; metric: DailyMetric}

/** A bar for each day. */
export function DailyChart({days, metric}: DailyChartProps) {
  const {t, i18n} = useTranslation()
  const styles = useStyles()
  const isLarge = useLargeText()
  const highest = Math.max(0, ...days.map(day => day[metric]))
  const first = days[0]
  const last = days.at(-1)

  const peak = (
    <Text style={styles.caption}>
      {t('creator.peak', {formatted: formatNumber(highest, i18n.language)})}
    </Text>
  )

  return (
    <View style={styles.panel}>
      <View style={styles.bars}>
        {days.map(day => (
          <View
            key={day.date}
            accessible
            role="img"
            accessibilityLabel={`${day.date} ${day[metric]}`}
            style={[
              styles.bar,
              {height: barHeight(day[metric], highest)},
              day[metric] === 0 && styles.nothing,
            ]}
          />
        ))}
      </View>
      {first && last ? (
        <View style={styles.captions}>
          <Text style={styles.caption}>{shortDate(first.date)}</Text>
          {isLarge ? null : peak}
          <Text style={styles.caption}>{shortDate(last.date)}</Text>
        </View>
      ) : null}
      {first && isLarge ? peak : null}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  panel: {
    gap: spacing.xs,
    padding: spacing.md,
    borderRadius: borderRadius.md,
    backgroundColor: colors.elevated,
  },
  bars: {height: CHART_HEIGHT, flexDirection: 'row', alignItems: 'flex-end', gap: 2},
  bar: {flex: 1, borderRadius: 2, backgroundColor: colors.primary},
  nothing: {backgroundColor: colors.surfaceBorder},
  captions: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xs},
  caption: {...typography.caption, flexShrink: 1, color: colors.secondary},
}))
