import {memo, useCallback, useMemo} from 'react'
import {useTranslation} from 'react-i18next'
import {useWindowDimensions, View} from 'react-native'
import {useClusterStore} from '@/data/repositories/clusterStore'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {FeedErrorState, FeedMessage, MasonrySkeleton} from '@/ui/feed'
import {gridThumbnailSource, uriOfImageSource} from '@/ui/images'
import {Masonry, useImagePrefetch} from '@/ui/lists'
import {CollectionCard} from '../CollectionCard'
import {cardHeight} from './CardFrame'
import {CreateCollectionCard} from './CreateCollectionCard'
import type {GridPlace} from './GridPlace'
import {ProfileCollectionEmptyState} from './ProfileCollectionEmptyState'

export type CollectionGridProps = {
  /** The pinned ones first. */
  collections: readonly ClusterSummary[]
  /** Before that, an empty grid may still fill. */
  loaded?: boolean
  /** Given when nothing could be loaded. */
  onRetry?: () => void
  onEndReached: () => void
  onCollectionPress: (collection: ClusterSummary) => void
  onCollectionLongPress?: (collection: ClusterSummary) => void
  /** On the own profile. */
  onCreatePress?: () => void
}

const CREATE_CARD = {id: 'create', isCreateCard: true} as const
type Row = ClusterSummary | typeof CREATE_CARD

export const ProfileCollectionGrid = memo(function ProfileCollectionGrid({
  collections,
  loaded = false,
  onRetry,
  onEndReached,
  onCollectionPress,
  onCollectionLongPress,
  onCreatePress,
  emptyHeight,
  scrollHandler,
  ...list
}: CollectionGridProps & GridPlace) {
  const {fontScale} = useWindowDimensions()
  // By itself it would stand where the first collection will be.
  const hasCreateCard = Boolean(onCreatePress) && collections.length > 0
  const rows = useMemo<readonly Row[]>(
    () => (hasCreateCard ? [...collections, CREATE_CARD] : collections),
    [collections, hasCreateCard],
  )
  useImagePrefetch(collections, {getUri: coverUri})

  const heightOf = useCallback(
    (_row: Row, width: number) => cardHeight(width, fontScale),
    [fontScale],
  )
  const renderTile = useCallback(
    (row: Row, {width}: {width: number}) => {
      if ('isCreateCard' in row)
        return <CreateCollectionCard width={width} onPress={() => onCreatePress?.()} />
      return (
        <CollectionCard
          width={width}
          collection={row}
          onPress={() => {
            noteSelected(row)
            onCollectionPress(row)
          }}
          onLongPress={
            onCollectionLongPress &&
            (() => {
              noteSelected(row)
              onCollectionLongPress(row)
            })
          }
        />
      )
    },
    [onCollectionPress, onCollectionLongPress, onCreatePress],
  )

  return (
    <Masonry
      {...list}
      testID="profile-collections"
      items={rows}
      heightOf={heightOf}
      renderTile={renderTile}
      emptyView={
        <View style={{minHeight: emptyHeight}}>
          <EmptyCollections loaded={loaded} onRetry={onRetry} onCreatePress={onCreatePress} />
        </View>
      }
      scrollHandlers={[scrollHandler]}
      scrollEventThrottle={16}
      onEndReached={onEndReached}
    />
  )
})

function EmptyCollections({
  loaded,
  onRetry,
  onCreatePress,
}: Pick<CollectionGridProps, 'loaded' | 'onRetry' | 'onCreatePress'>) {
  const {t} = useTranslation()
  if (onRetry) return <FeedErrorState onRetry={onRetry} />
  if (!loaded) return <MasonrySkeleton />
  if (onCreatePress) return <ProfileCollectionEmptyState onPress={onCreatePress} />
  return (
    <FeedMessage
      title={t('profile.emptyClustersTitle')}
      subtitle={t('profile.emptyClustersHint')}
    />
  )
}

/** The collection's own page does not hear from the service whether it is pinned. */
function noteSelected({id, isPinned}: ClusterSummary) {
  useClusterStore.getState().setSelectedCluster({id, isPinnedToUserProfile: isPinned})
}

function coverUri({cover}: ClusterSummary) {
  return cover === null ? null : uriOfImageSource(gridThumbnailSource(cover))
}
