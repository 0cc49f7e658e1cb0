import {useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {useWindowDimensions} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {SafeAreaView, ScreenHeader} from '@/ui/chrome'
import {useDebounce} from '@/ui/lists'
import {Pager, type PagerHandle} from '@/ui/pager'
import {useFollowPeople} from '@/ui/people'
import {ScrollableTopTabBar} from '@/ui/top-tabs'
import {useFollowers, useFollowing} from '../lists/useUserFollows'
import {useProfile} from '../useProfile'
import {ConnectionsList} from './ConnectionsList'
import {ProfileCollectionsPage} from './ProfileCollectionsPage'
import {SEARCH_DELAY_MS} from './SearchablePage'

/** Who follows a user, whom that user follows, and which collections. */
export function ProfileConnectionsScreen({
  route: {params},
  navigation,
}: ScreenProps<'ProfileConnections'>) {
  const {t} = useTranslation()
  const {width} = useWindowDimensions()
  const viewerId = useCurrentUser()?.id
  const userId = params?.userId ?? viewerId
  const {profile, isMyProfile, refetch} = useProfile({userId})

  // One search goes through both lists of people.
  const [query, setQuery] = useState('')
  const {debouncedValue: searchTerm} = useDebounce(query, SEARCH_DELAY_MS)
  const followers = useFollowers({userId, searchTerm})
  const following = useFollowing({userId, searchTerm})
  function showChange(isFollowed: boolean) {
    if (!isMyProfile) return
    void refetch().catch(() => {})
    // Others stay in the list for now, to be followed again.
    if (isFollowed) following.revalidate()
  }
  // The user may have followed or blocked somebody on their profile, and others the user.
  useRunOnReturn(() => {
    showChange(true)
    followers.revalidate()
  }, isMyProfile)
  const people = {
    ...useFollowPeople(showChange),
    isLoading: followers.isLoadingInitial || following.isLoadingInitial,
    query,
    onQueryChange: setQuery,
  }

  const initialPage = params?.initialTab === 'following' ? 1 : 0
  const [page, setPage] = useState(initialPage)
  const pager = useRef<PagerHandle>(null)
  const pagerX = useSharedValue(initialPage * width)
  const titles = {
    followers: `${profile?.followerCount ?? 0} ${t('profile.followers')}`,
    following: `${profile?.followingCount ?? 0} ${t('profile.following')}`,
    collections: `${profile?.followedClusterCount ?? 0} ${t('common.clusters')}`,
  }

  return (
    <SafeAreaView edges={['left', 'right']}>
      <ScreenHeader onBack={() => navigation.goBack()} />
      <ScrollableTopTabBar
        spreadTabs
        tabs={Object.entries(titles).map(([key, title]) => ({key, title}))}
        pagerX={pagerX}
        layoutWidth={width}
        activeIndex={page}
        onTabPress={index => pager.current?.goToPage(index)}
      />
      <Pager ref={pager} offset={pagerX} initialPage={initialPage} onPageSelected={setPage}>
        <ConnectionsList {...people} list={followers} emptyText={t('profile.followersEmpty')} />
        <ConnectionsList {...people} list={following} emptyText={t('profile.followingEmpty')} />
        <ProfileCollectionsPage userId={userId} />
      </Pager>
    </SafeAreaView>
  )
}
