import type {FlashListRef} from '@shopify/flash-list'
import {type ReactElement, type RefObject, useCallback} from 'react'
import type {ScrollHandlerProcessed, SharedValue} from 'react-native-reanimated'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import {useImpressionTracking} from '@/ui/impressions'
import {ReanimatedFlashList} from '@/ui/lists'
import {CustomRefreshControl} from '@/ui/refresh'
import type {FeedPost} from './feedPost'
import {FeedPostCard, type FeedPostCardProps} from './FeedPostCard'

export type PostListHandle = FlashListRef<FeedPost>

type PostListProps = {
  posts: readonly FeedPost[]
  /** Each has to stay the same function. */
  cardProps: Omit<FeedPostCardProps, 'post'>
  /** Names the list to the service. */
  contextKey: string
  /** The list's page is the one on show. */
  pagerActive: boolean
  isRefreshing: boolean
  onRefresh: () => unknown
  onEndReached: () => void
  /** How soon more posts are asked for, in visible lengths. */
  endReachedThreshold: number
  /** The height of a header that floats over the list. */
  topInset: number
  bottomInset: number
  scrollHandler?: ScrollHandlerProcessed
  /** Is kept at the list's offset. */
  scrollY: SharedValue<number>
  listRef: RefObject<PostListHandle | null>
  onContentSizeChange?: () => void
  header: ReactElement
  footer?: ReactElement
}

/** Cards below each other, which a pull at their top refreshes. */
export function PostList({
  posts,
  cardProps,
  contextKey,
  pagerActive,
  isRefreshing,
  onRefresh,
  onEndReached,
  endReachedThreshold,
  topInset,
  bottomInset,
  scrollHandler,
  scrollY,
  listRef,
  onContentSizeChange,
  header,
  footer,
}: PostListProps) {
  const viewabilityPairs = useImpressionTracking({
    enabled: pagerActive,
    userInteractionSource: INTERACTION_SOURCE.Explore,
    contextId: contextKey,
    elementsOf: feedPostElementsOf,
  })
  const {onOpen, onComments, onSave, onAuthorPress, onCommunityPress, onMore, hideCommunity} =
    cardProps
  const renderPost = useCallback(
    ({item}: {item: FeedPost}) => (
      <FeedPostCard
        // Cells serve several posts, and each card begins at its own picture.
        key={item.key}
        post={item}
        onOpen={onOpen}
        onComments={onComments}
        onSave={onSave}
        onAuthorPress={onAuthorPress}
        onCommunityPress={onCommunityPress}
        onMore={onMore}
        hideCommunity={hideCommunity}
      />
    ),
    [onOpen, onComments, onSave, onAuthorPress, onCommunityPress, onMore, hideCommunity],
  )

  return (
    <CustomRefreshControl
      // In an empty list, the header shows that posts are on their way.
      isRefreshing={isRefreshing && posts.length > 0}
      onRefresh={onRefresh}
      onScroll={scrollHandler}
      scrollY={scrollY}
      indicatorTopInset={topInset}
    >
      {({onScroll}) => (
        <ReanimatedFlashList
          onScroll={onScroll}
          scrollEventThrottle={16}
          ref={listRef}
          testID="post-list"
          data={posts}
          keyExtractor={({key}) => key}
          renderItem={renderPost}
          ListHeaderComponent={header}
          ListFooterComponent={footer}
          onEndReached={onEndReached}
          onEndReachedThreshold={endReachedThreshold}
          onContentSizeChange={onContentSizeChange}
          viewabilityConfigCallbackPairs={viewabilityPairs}
          contentContainerStyle={{paddingTop: topInset, paddingBottom: bottomInset}}
        />
      )}
    </CustomRefreshControl>
  )
}

/** An impression counts for the element that the post stands for. */
function feedPostElementsOf({element: {id, slateId}}: FeedPost) {
  return [{id, slateId}]
}
