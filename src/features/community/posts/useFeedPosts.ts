import {useMemo} from 'react'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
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
const NONE: readonly {id: string}[] = []
const authorIdOf = ({author}: FeedPost) => author?.id

/** Posts of the communities `except` stay away, also from pages that were read before. */
export function useFeedPosts(source: FeedPostSource, except = NONE) {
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
  const posts = useMemo(
    () =>
      withoutHidden(allPosts, settings).filter(
        ({community}) => !except.some(({id}) => id === community?.id),
      ),
    [allPosts, settings, except],
  )
  const elements = useMemo(() => posts.flatMap(post => post.elements), [posts])

  const isLookingFurther = useLookFurther(list, posts.length === 0)

  return {
    posts,
    /** Of all posts, in their order: what the viewer pages through. */
    elements,
    loading: list.fetching || isLookingFurther,
    error: list.error,
    isPullingToRefresh: list.isPullingToRefresh,
    hasNextPage: list.hasNextPage,
    loadMore: list.fetchMore,
    refresh: list.refresh,
    revalidate: list.revalidate,
    showNews: list.showNews,
  }
}
