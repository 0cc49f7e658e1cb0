import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {createStyles, useTheme} from '@/platform/theme'
import {SafeAreaView, ScreenHeader} from '@/ui/chrome'
import {getBarReservedSpace} from '@/ui/layout'
import {CustomRefreshControl} from '@/ui/refresh'
import {AnimatedScrollHost} from '@/ui/scroll-host'
import {Chips} from './Chips'
import {DailyChart} from './DailyChart'
import type {ClusterTopMetric, DailyMetric, TopMetric} from './metrics'
import {MetricTiles} from './MetricTiles'
import {RetryBox} from './RetryBox'
import {TopClusters} from './TopClusters'
import {TopElements} from './TopElements'
import {useCreatorStats, useTopClusters, useTopElements} from './useCreatorStats'

const RANGES = [7, 30] as const

/** Tells creators how their content does. */
export function CreatorStatsScreen({navigation}: ScreenProps<'CreatorStats'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const [days, setDays] = useState<(typeof RANGES)[number]>(7)
  const [dailyMetric, setDailyMetric] = useState<DailyMetric>('views')
  const [elementMetric, setElementMetric] = useState<TopMetric>('views')
  const [clusterMetric, setClusterMetric] = useState<ClusterTopMetric>('follows')
  const {stats, answer, hasFailed, retry, renew} = useCreatorStats(days)
  const topElements = useTopElements(elementMetric)
  const topClusters = useTopClusters(clusterMetric)
  // What was opened from here may have been changed or deleted.
  useRunOnReturn(() => void Promise.all([renew(), topElements.renew(), topClusters.renew()]))

  const isLoading = !answer && !hasFailed

  async function reload() {
    await Promise.all([retry(), topElements.retry(), topClusters.retry()])
  }

  const totals = stats?.totals ?? null
  return (
    <SafeAreaView edges={['left', 'right']}>
      <ScreenHeader title={t('drawer.creatorStats')} onBack={() => navigation.goBack()} />
      <CustomRefreshControl isRefreshing={false} onRefresh={reload}>
        {scrolling => (
          <AnimatedScrollHost
            {...scrolling}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{
              gap: spacing.lg,
              padding: spacing.md,
              paddingBottom: getBarReservedSpace(bottom) + spacing.xl,
            }}
          >
            <Chips
              options={RANGES}
              current={days}
              labelOf={count => t('creator.lastDays', {count})}
              onChoose={setDays}
            />
            {hasFailed && !stats ? (
              <RetryBox onRetry={retry} />
            ) : (
              <>
                <MetricTiles
                  totals={totals}
                  recent={isLoading ? null : (stats?.recent ?? null)}
                  current={dailyMetric}
                  onChoose={setDailyMetric}
                />
                <Text role="heading" style={styles.title}>
                  {`${t('creator.daily')} · ${t(`creator.metric.${dailyMetric}`)}`}
                </Text>
                <DailyChart days={stats?.daily ?? []} metric={dailyMetric} />
                <TopElements
                  {...topElements}
                  total={totals?.elements ?? null}
                  metric={elementMetric}
                  onChooseMetric={setElementMetric}
                />
                <TopClusters
                  {...topClusters}
                  total={totals?.clusters ?? null}
                  metric={clusterMetric}
                  onChooseMetric={setClusterMetric}
                />
              </>
            )}
          </AnimatedScrollHost>
        )}
      </CustomRefreshControl>
    </SafeAreaView>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  title: {...typography.headingMedium, color: colors.primary},
}))
