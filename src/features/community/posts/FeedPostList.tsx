import {type ComponentProps, type ReactNode, type RefObject} from 'react'
import {useTranslation} from 'react-i18next'
import {Text} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useRenewal} from '@/features/uploads'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {useTabListReselect} from '@/platform/tab-bar/useTabListReselect'
import {createStyles} from '@/platform/theme'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {LogoSpinner} from '@/ui/buttons'
import {FeedErrorState} from '@/ui/feed'
import {getBarReservedSpace} from '@/ui/layout'
import {PostList, type PostListHandle} from './PostList'
import {useFeedPostActions} from './useFeedPostActions'
import {type FeedPostSource, useFeedPosts} from './useFeedPosts'

type FeedPostListProps = Pick<
  ComponentProps<typeof PostList>,
  'contextKey' | 'pagerActive' | 'scrollHandler' | 'onContentSizeChange'
> & {
  source: FeedPostSource
  /** Communities whose posts no longer belong here. */
  except?: readonly {id: string}[]
  /** The height of a header that floats over the list. */
  topInset?: number
  listRef?: RefObject<PostListHandle | null>
  header?: ReactNode
  emptyText?: string
  /** On a community's own page. */
  hideCommunity?: boolean
  /** Another one tells that the user has chosen other posts, which come before those read so far. */
  contentKey?: string
  /** Also when the user has removed posts from their community. */
  onRefresh?: () => void
}

/** The posts of a community or of several. */
export function FeedPostList({
  source,
  except,
  topInset = 0,
  listRef: givenRef,
  header,
  emptyText,
  hideCommunity = false,
  contentKey,
  onRefresh,
  ...list
}: FeedPostListProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const {posts, elements, loadMore, ...feed} = useFeedPosts(source, except)
  const refresh = useSteadyCallback(() => {
    feed.refresh()
    onRefresh?.()
  })
  const {actions, overlays} = useFeedPostActions({
    elements,
    loadMore,
    hasMore: feed.hasNextPage,
    contextKey: list.contextKey,
    onRemoved() {
      // The posts leave all pages by themselves. Whoever looks through hundreds keeps their place.
      feed.revalidate()
      onRefresh?.()
    },
  })
  const isEmpty = posts.length === 0
  useRenewal(feed.showNews, contentKey)
  // Others may have published something meanwhile, which would push down posts that are being read.
  useRunOnReturn(feed.revalidate, isEmpty)
  const reselect = useTabListReselect({
    pagerActive: list.pagerActive,
    refresh,
    listRef: givenRef,
  })

  if (isEmpty && feed.error && !feed.loading) {
    return <FeedErrorState topInset={topInset} onRetry={refresh} />
  }
  return (
    <>
      <PostList
        {...list}
        {...reselect}
        posts={posts}
        cardProps={{...actions, hideCommunity}}
        isRefreshing={feed.isPullingToRefresh}
        onRefresh={refresh}
        onEndReached={loadMore}
        endReachedThreshold={1.5}
        topInset={topInset}
        bottomInset={20 + getBarReservedSpace(bottom)}
        header={
          <>
            {header}
            {isEmpty && feed.loading ? <LogoSpinner size={32} style={styles.spinner} /> : null}
            {isEmpty && !feed.loading ? (
              <Text style={styles.empty}>{emptyText ?? t('home.channelEmpty')}</Text>
            ) : null}
          </>
        }
      />
      {overlays}
    </>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  spinner: {marginTop: 80, alignSelf: 'center'},
  empty: {
    ...typography.body.sm,
    marginTop: 80,
    paddingHorizontal: spacing.xl,
    textAlign: 'center',
    color: colors.tertiary,
  },
}))
