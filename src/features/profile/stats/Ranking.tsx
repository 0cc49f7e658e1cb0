import type {ReactNode} from 'react'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Chips} from './Chips'
import {RetryBox} from './RetryBox'

type RankingProps<Metric extends string> = {
  title: string
  /** Of all that could be ranked. */
  count: string | null
  metrics: readonly Metric[]
  metric: Metric
  labelOf: (metric: Metric) => string
  onChoose: (metric: Metric) => void
  /** Null until they have loaded. */
  rows: readonly ReactNode[] | null
  emptyText: string
  error: boolean
  onRetry: () => void
}

/** The most successful of a kind, by a counter that the user chooses. */
export function Ranking<Metric extends string>({
  title,
  count,
  metrics,
  metric,
  labelOf,
  onChoose,
  rows,
  emptyText,
  error,
  onRetry,
}: RankingProps<Metric>) {
  const styles = useStyles()
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {title}
        {count ? <Text style={styles.count}> {count}</Text> : null}
      </Text>
      <Chips options={metrics} chosen={metric} labelOf={labelOf} onChoose={onChoose} />
      {rows === null && error ? <RetryBox onRetry={onRetry} /> : null}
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
