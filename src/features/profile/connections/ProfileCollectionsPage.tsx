import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {getBarReservedSpace} from '@/ui/layout'
import {useDebounce} from '@/ui/lists'
import {useOpenCollection} from '@/ui/opening'
import {CustomRefreshControl} from '@/ui/refresh'
import {ProfileCollectionGrid} from '../grids/ProfileCollectionGrid'
import {useFollowedClusters} from '../lists/useFollowedClusters'
import {SEARCH_DELAY_MS, SearchablePage} from './SearchablePage'

/** A page of the collections that a user follows, with a search of their own. */
export function ProfileCollectionsPage({userId}: {userId: string | undefined}) {
  const {t} = useTranslation()
  const {bottom} = useSafeAreaInsets()
  const openCollection = useOpenCollection()
  const [query, setQuery] = useState('')
  const {debouncedValue: searchTerm} = useDebounce(query, SEARCH_DELAY_MS)
  const list = useFollowedClusters({followerId: userId, searchTerm})
  const {collections} = list

  return (
    <SearchablePage
      query={query}
      onQueryChange={setQuery}
      placeholder={t('profile.clusterSearchPlaceholder')}
      list={list}
      isLoading={list.isLoadingInitial}
      isEmpty={collections.length === 0}
      emptyText={t('profile.clusterSearchEmpty')}
    >
      <CustomRefreshControl isRefreshing={list.isPullingToRefresh} onRefresh={list.refresh}>
        {({onScroll}) => (
          <ProfileCollectionGrid
            scrollHandler={onScroll}
            contentContainerStyle={{paddingBottom: getBarReservedSpace(bottom)}}
            collections={collections}
            onEndReached={list.fetchMore}
            onCollectionPress={openCollection}
          />
        )}
      </CustomRefreshControl>
    </SearchablePage>
  )
}
