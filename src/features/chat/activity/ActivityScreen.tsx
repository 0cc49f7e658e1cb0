import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {useWindowDimensions, View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import {useFollowWishes} from '@/data/repositories/useFollowWishes'
import type {ScreenProps} from '@/platform/pages/navigation'
import {createStyles} from '@/platform/theme'
import {LoadErrorState, ScreenHeader} from '@/ui/chrome'
import {useToastStore} from '@/ui/feedback'
import {Pager, type PagerHandle} from '@/ui/pager'
import {ScrollableTopTabBar} from '@/ui/top-tabs'
import type {ActivityEntry} from './activityEntry'
import {ActivityList} from './ActivityList'
import {ActivitySkeleton} from './ActivitySkeleton'
import {markActivityRead} from './activityUnread'
import {useActivityPage} from './useActivityPage'
import {useFollowSuggestions} from './useFollowSuggestions'
import {useOpenActivity} from './useOpenActivity'

/** What other people did with the user and with what they have saved. */
export function ActivityScreen({route: {params}, navigation}: ScreenProps<'Activity'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const pager = useRef<PagerHandle>(null)
  const pagerX = useSharedValue(0)
  const [firstPage] = useState(params?.initialTab === 'follows' ? 1 : 0)
  const [activeIndex, setActiveIndex] = useState(firstPage)
  const all = useActivityPage('all')
  const follows = useActivityPage('follows')
  const {suggestions, refreshSuggestions} = useFollowSuggestions()
  const {withWish, toggle} = useFollowWishes()
  const openActivity = useOpenActivity()
  useFocusEffect(useCallback(() => void markActivityRead(), []))

  const showFailure = () => useToastStore.getState().showError({text: t('errors.pleaseTryAgain')})
  async function toggleFollow({userId, isFollowed}: ActivityEntry) {
    if ((await toggle({id: userId, isFollowed})) === 'refused') showFailure()
  }
  async function awaitAll(...refreshes: Promise<boolean>[]) {
    const outcomes = await Promise.all(refreshes)
    if (outcomes.includes(false)) showFailure()
  }

  /** What fails to come mostly fails together. */
  function retry() {
    for (const page of [all, follows]) if (page.status === 'failed') page.retry()
    void refreshSuggestions()
  }

  const rows = {
    onPressItem: openActivity,
    onToggleFollow: (entry: ActivityEntry) => void toggleFollow(entry),
    isFollowed: ({userId, isFollowed}: ActivityEntry) =>
      withWish({id: userId, isFollowed}).isFollowed,
  }
  return (
    <View style={styles.screen}>
      <ScreenHeader title={t('activity.title')} onBack={() => navigation.goBack()} />
      <ScrollableTopTabBar
        spreadTabs
        tabs={[
          {key: 'all', title: t('activity.all')},
          {key: 'follows', title: t('activity.follows')},
        ]}
        pagerX={pagerX}
        layoutWidth={width}
        activeIndex={activeIndex}
        onTabPress={index => pager.current?.goToPage(index)}
      />
      <Pager ref={pager} offset={pagerX} initialPage={firstPage} onPageSelected={setActiveIndex}>
        <ActivityPage status={all.status} onRetry={retry}>
          <ActivityList
            {...rows}
            isGrouped
            items={all.items}
            suggestions={suggestions}
            areSuggestionsFirst={params?.initialTab === 'suggestions'}
            onRefresh={() => awaitAll(all.refresh(), refreshSuggestions())}
            onEndReached={all.loadMore}
          />
        </ActivityPage>
        <ActivityPage status={follows.status} onRetry={retry}>
          <ActivityList
            {...rows}
            items={follows.items}
            onRefresh={() => awaitAll(follows.refresh())}
            onEndReached={follows.loadMore}
          />
        </ActivityPage>
      </Pager>
    </View>
  )
}

type ActivityPageProps = Pick<ReturnType<typeof useActivityPage>, 'status'> & {
  onRetry: () => void
  children: React.ReactNode
}

function ActivityPage({status, onRetry, children}: ActivityPageProps) {
  if (status === 'loading') return <ActivitySkeleton />
  return status === 'failed' ? <LoadErrorState onRetry={onRetry} /> : children
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
}))
