import {useEffect, useMemo} from 'react'
import {usePagedField} from '@/data/client/lists/usePagedField'
import {
  ChannelPostsDocument,
  type ChannelSort,
  SpotlightPostsDocument,
} from '@/data/operations/posts'
import {useContentFilterStore} from '@/data/repositories/contentFiltering'
import {useWithoutBlocked} from '@/data/repositories/useWithoutBlocked'
import {type FeedPost, toFeedPosts, withoutHidden} from './feedPost'

export type FeedPostSource =
  /** The channel is that of one community, or of several. */
  {kind: 'channel'; channel: string; sort?: ChannelSort} | {kind: 'spotlight'}

const OPTIONS = {pageSize: 20}
const authorIdOf = ({author}: FeedPost) => author?.id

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
  const readPosts = useMemo(() => toFeedPosts(list.items), [list.items])
  const allPosts = useWithoutBlocked(readPosts, authorIdOf)
  const posts = useMemo(() => withoutHidden(allPosts, settings), [allPosts, settings])
  const elements = useMemo(() => posts.flatMap(post => post.elements), [posts])

  // Nobody comes to the end of a list in which all so far is hidden.
  const isSearching = posts.length === 0 && list.hasNextPage && !list.error
  const {fetching, fetchMore} = list
  useEffect(() => {
    if (isSearching && !fetching) fetchMore()
  }, [isSearching, fetching, fetchMore])

  return {
    posts,
    /** Of all posts, in their order: what the viewer pages through. */
    elements,
    loading: fetching || isSearching,
    error: list.error,
    isPullingToRefresh: list.isPullingToRefresh,
    hasNextPage: list.hasNextPage,
    loadMore: fetchMore,
    refresh: list.refresh,
    revalidate: list.revalidate,
  }
}
