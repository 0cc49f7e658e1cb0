import {useLookFurther} from '@/data/client/lists/useLookFurther'
import type {SearchClusterResult} from '@/data/repositories/records/search'
import {CollectionCard} from '@/features/profile'
import {FeedErrorState, MasonrySkeleton} from '@/ui/feed'
import {gridThumbnailSource, uriOfImageSource} from '@/ui/images'
import {CardGrid, useImagePrefetch} from '@/ui/lists'
import {EmptyResults} from './EmptyResults'
import {useExploreSearchClusters} from './useExploreSearch'

type ClustersTabProps = {
  searchTerm: string
  bottomInset: number
  onClusterPress: (cluster: SearchClusterResult) => void
}

export function ClustersTab({searchTerm, bottomInset, onClusterPress}: ClustersTabProps) {
  const search = useExploreSearchClusters(searchTerm)
  const {clusters} = search
  const isLookingFurther = useLookFurther(search, clusters.length === 0)
  useImagePrefetch(clusters, {getUri: coverAddress})

  if (clusters.length === 0) {
    if (search.fetching || isLookingFurther) return <MasonrySkeleton />
    if (search.error) return <FeedErrorState onRetry={search.refresh} />
    return <EmptyResults titleKey="explore.searchClustersEmptyTitle" />
  }
  return (
    <CardGrid
      items={clusters}
      renderItem={(cluster, width) => (
        <CollectionCard
          width={width}
          collection={{...cluster, cover: cluster.cover ?? null, isPinned: false}}
          onPress={() => onClusterPress(cluster)}
        />
      )}
      bottomInset={bottomInset}
      onEndReached={search.fetchMore}
      keyboardDismissMode="on-drag"
    />
  )
}

function coverAddress({cover}: SearchClusterResult) {
  return cover ? uriOfImageSource(gridThumbnailSource(cover)) : null
}
