import {memo, useCallback} from 'react'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {Masonry} from '@/ui/lists'
import {COLLECTION_CARD_TEXT_HEIGHT, CollectionCard} from '../CollectionCard'
import type {ListBelowHeader} from '../header/useProfileHeader'

type ProfileCollectionGridProps = ListBelowHeader & {
  /** The pinned ones first. */
  collections: readonly ClusterSummary[]
  onCollectionPress: (collection: ClusterSummary) => void
}

export const ProfileCollectionGrid = memo(function ProfileCollectionGrid({
  collections,
  onCollectionPress,
  scrollHandler,
  ...list
}: ProfileCollectionGridProps) {
  const renderTile = useCallback(
    (collection: ClusterSummary, {width}: {width: number}) => (
      <CollectionCard
        width={width}
        collection={collection}
        onPress={() => onCollectionPress(collection)}
      />
    ),
    [onCollectionPress],
  )

  return (
    <Masonry
      {...list}
      testID="profile-collections"
      items={collections}
      heightOf={cardHeight}
      renderTile={renderTile}
      scrollHandlers={[scrollHandler]}
      scrollEventThrottle={16}
    />
  )
})

const cardHeight = (_collection: ClusterSummary, width: number) =>
  width + COLLECTION_CARD_TEXT_HEIGHT
