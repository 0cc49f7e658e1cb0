import {useTranslation} from 'react-i18next'
import {useWindowDimensions, View} from 'react-native'
import {useDerivedValue, withTiming} from 'react-native-reanimated'
import type {ChannelSort} from '@/data/operations/posts'
import {createStyles} from '@/platform/theme'
import {ScrollableTopTabBar} from '@/ui/top-tabs'
import {CommunityRules} from './CommunityRules'

const SORTS: readonly ChannelSort[] = ['RECOMMENDED', 'LATEST']

type CommunityBelowHeroProps = {
  rules: string | null
  sort: ChannelSort
  onSort: (sort: ChannelSort) => void
}

/** The rules, and the choice of how posts are sorted. */
export function CommunityBelowHero({rules, sort, onSort}: CommunityBelowHeroProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const activeIndex = SORTS.indexOf(sort)
  const pagerX = useDerivedValue(
    () => withTiming(activeIndex * width, {duration: 200}),
    [activeIndex, width],
  )

  return (
    <View style={styles.block}>
      <CommunityRules rules={rules} />
      <ScrollableTopTabBar
        tabs={SORTS.map(key => ({
          key,
          title: t(key === 'RECOMMENDED' ? 'community.sortRecommended' : 'community.sortLatest'),
        }))}
        tabSize="small"
        centered
        pagerX={pagerX}
        layoutWidth={width}
        activeIndex={activeIndex}
        onTabPress={index => onSort(SORTS[index] ?? sort)}
      />
    </View>
  )
}

const useStyles = createStyles(({spacing}) => ({
  block: {gap: spacing.sm, paddingVertical: spacing.sm},
}))
