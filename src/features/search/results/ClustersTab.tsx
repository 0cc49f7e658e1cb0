import {useWindowDimensions, View} from 'react-native'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
import type {SearchClusterResult} from '@/data/repositories/records/search'
import {CollectionCard} from '@/features/profile'
import {createStyles} from '@/platform/theme'
import {FeedErrorState, MasonrySkeleton} from '@/ui/feed'
import {gridThumbnailSource, uriOfImageSource} from '@/ui/images'
import {DEFAULT_GRID_GAP, DEFAULT_NUM_COLUMNS} from '@/ui/layout'
import {AppFlashList, useImagePrefetch} from '@/ui/lists'
import {EmptyResults} from './EmptyResults'
import {useExploreSearchClusters} from './useExploreSearch'

type ClustersTabProps = {
  searchTerm: string
  bottomInset: number
  onClusterPress: (clusterId: string) => void
}

export function ClustersTab({searchTerm, bottomInset, onClusterPress}: ClustersTabProps) {
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const search = useExploreSearchClusters(searchTerm)
  const {clusters} = search
  const isLookingFurther = useLookFurther(search, clusters.length === 0)
  useImagePrefetch(clusters, {getUri: coverAddress})
  const cardWidth = (width - DEFAULT_GRID_GAP * (DEFAULT_NUM_COLUMNS + 1)) / DEFAULT_NUM_COLUMNS

  if (clusters.length === 0) {
    if (search.fetching || isLookingFurther) return <MasonrySkeleton topInset={0} />
    if (search.error) return <FeedErrorState topInset={0} onRetry={search.refresh} />
    return <EmptyResults titleKey="explore.searchClustersEmptyTitle" />
  }
  return (
    <AppFlashList
      data={clusters}
      keyExtractor={({id}) => id}
      numColumns={DEFAULT_NUM_COLUMNS}
      renderItem={({item: {id, name, elementCount, cover = null}}) => (
        <View style={styles.cell}>
          <CollectionCard
            width={cardWidth}
            collection={{id, name, elementCount, cover, isPinned: false}}
            onPress={() => onClusterPress(id)}
          />
        </View>
      )}
      onEndReached={search.fetchMore}
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{padding: DEFAULT_GRID_GAP / 2, paddingBottom: bottomInset}}
    />
  )
}

function coverAddress({cover}: SearchClusterResult) {
  return cover ? uriOfImageSource(gridThumbnailSource(cover)) : null
}

const useStyles = createStyles(() => ({
  cell: {padding: DEFAULT_GRID_GAP / 2},
}))
