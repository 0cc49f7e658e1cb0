import {useMemo} from 'react'
import {usePagedField} from '@/data/client/lists/usePagedField'
import {
  ChannelPostsDocument,
  type ChannelSort,
  SpotlightPostsDocument,
} from '@/data/operations/posts'
import {useContentFilterStore} from '@/data/repositories/contentFiltering'
import {toFeedPosts, withoutHidden} from './feedPost'

export type FeedPostSource =
  /** The channel is that of one community, or of several. */
  {kind: 'channel'; channel: string; sort?: ChannelSort} | {kind: 'spotlight'}

const OPTIONS = {pageSize: 20}

export function useFeedPosts(source: FeedPostSource) {
  const {channel, sort = 'RECOMMENDED'} =
    source.kind === 'channel' ? source : {channel: '', sort: undefined}
  const channelPosts = usePagedField(
    ChannelPostsDocument,
    'channelElements',
    {variables: {channel, sort}, pause: !channel},
    OPTIONS,
  )
  const spotlightPosts = usePagedField(
    SpotlightPostsDocument,
    'spotlightElements',
    {variables: {}, pause: source.kind !== 'spotlight'},
    OPTIONS,
  )
  const list = source.kind === 'channel' ? channelPosts : spotlightPosts

  const settings = useContentFilterStore(filter => filter.settings)
  const allPosts = useMemo(() => toFeedPosts(list.items), [list.items])
  const posts = useMemo(() => withoutHidden(allPosts, settings), [allPosts, settings])
  const elements = useMemo(() => posts.flatMap(post => post.elements), [posts])

  return {
    posts,
    /** Of all posts, in their order: what the viewer pages through. */
    elements,
    loading: list.fetching,
    error: list.error,
    isLoadingInitial: list.isLoadingInitial,
    isPullingToRefresh: list.isPullingToRefresh,
    hasNextPage: list.hasNextPage,
    loadMore: list.fetchMore,
    refresh: list.refresh,
    revalidate: list.revalidate,
  }
}
