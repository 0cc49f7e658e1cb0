import type {ReactNode} from 'react'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Chips} from './Chips'
import {RetryBox} from './RetryBox'

/** What the user ranks by, and how the ranking's request went. */
export type RankingState<Metric> = {
  metric: Metric
  onChooseMetric: (metric: Metric) => void
  hasFailed: boolean
  retry: () => void
}

type RankingProps<Metric extends string> = RankingState<Metric> & {
  title: string
  /** Of all that could be ranked. */
  count: string | null
  metrics: readonly Metric[]
  labelOf: (metric: Metric) => string
  /** Null until they have loaded. */
  rows: readonly ReactNode[] | null
  emptyText: string
}

/** The most successful of a kind, by a counter that the user chooses. */
export function Ranking<Metric extends string>({
  title,
  count,
  metrics,
  metric,
  labelOf,
  onChooseMetric,
  rows,
  emptyText,
  hasFailed,
  retry,
}: RankingProps<Metric>) {
  const styles = useStyles()
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
        {count ? <Text style={styles.count}> {count}</Text> : null}
      </Text>
      <Chips options={metrics} current={metric} labelOf={labelOf} onChoose={onChooseMetric} />
      {rows === null && hasFailed ? <RetryBox onRetry={retry} /> : null}
      {rows?.length === 0 ? <Text style={styles.empty}>{emptyText}</Text> : rows}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  section: {gap: spacing.sm},
  title: {...typography.headingMedium, color: colors.primary},
  count: {...typography.regular, color: colors.tertiary},
  empty: {...typography.regular, paddingVertical: spacing.xl, color: colors.tertiary},
}))
