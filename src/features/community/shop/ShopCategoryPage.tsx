import {type ComponentProps, useCallback} from 'react'
import {useWindowDimensions, View} from 'react-native'
import type {HeroSeller} from '@/data/repositories/records/shop'
import {idOf, useWithoutBlocked} from '@/data/repositories/useWithoutBlocked'
import {useTabListReselect} from '@/platform/tab-bar/useTabListReselect'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {FeedErrorState} from '@/ui/feed'
import {type HeaderChrome, headerListId, useCollapsibleHeaderList} from '@/ui/header'
import {PostList, type PostListHandle} from '../posts/PostList'
import {useFeedPostActions} from '../posts/useFeedPostActions'
import {type FeedPostSource, useFeedPosts} from '../posts/useFeedPosts'
import type {FeaturedSellerCarousel} from './carousel/FeaturedSellerCarousel'
import {HERO_HEIGHT} from './carousel/heroLayout'
import type {ReflectionSlot} from './reflection/reflectionSlot'
import {ShopCategorySkeleton} from './ShopCategorySkeleton'
import {ShopHero} from './ShopHero'
import {useShopContent} from './useShopContent'

const SPOTLIGHT: FeedPostSource = {kind: 'spotlight'}
const BOTTOM_INSET = 120
const NO_SELLERS: readonly HeroSeller[] = []

type ShopCategoryPageProps = {
  /** Also names the list to the service. */
  pageKey: string
  onSellerPress: ComponentProps<typeof FeaturedSellerCarousel>['onSellerPress']
  /** The page is the one that its pager shows. */
  pagerActive: boolean
  reflectionSlot?: ReflectionSlot
  headerHeight: number
  headerChrome: HeaderChrome
}

/** Featured sellers, and below them chosen posts. */
export function ShopCategoryPage({
  pageKey,
  onSellerPress,
  pagerActive,
  reflectionSlot,
  headerHeight,
  headerChrome,
}: ShopCategoryPageProps) {
  const styles = useStyles()
  const {height} = useWindowDimensions()
  const {content, hasFailed, load} = useShopContent(pageKey)
  const sellers = useWithoutBlocked(content?.heroSellers ?? NO_SELLERS, idOf)
  const {posts, elements, loadMore, refresh: refreshPosts, ...feed} = useFeedPosts(SPOTLIGHT)
  const {actions, overlays} = useFeedPostActions({
    elements,
    loadMore,
    hasMore: feed.hasNextPage,
    contextKey: pageKey,
  })
  const refresh = useCallback(() => {
    refreshPosts()
    return load()
  }, [refreshPosts, load])
  const reselect = useTabListReselect<PostListHandle>({pagerActive, refresh})
  const list = useCollapsibleHeaderList(headerChrome, headerListId(pageKey))

  if (hasFailed) {
    return (
      <FeedErrorState
        topInset={headerHeight}
        titleKey="shop.loadFailedTitle"
        subtitleKey="shop.loadFailedSubtitle"
        retryKey="common.tryAgain"
        buttonVariant="secondary"
        buttonSize="large"
        // What failed may have taken the posts along.
        onRetry={feed.error ? refresh : load}
      />
    )
  }
  if (!content) return <ShopCategorySkeleton topInset={headerHeight} />

  const isEmpty = posts.length === 0
  const emptySpace = Math.max(0, height - headerHeight - HERO_HEIGHT - BOTTOM_INSET)
  return (
    <>
      <PostList
        {...list}
        {...reselect}
        posts={posts}
        cardProps={actions}
        contextKey={pageKey}
        pagerActive={pagerActive}
        isRefreshing={feed.isPullingToRefresh}
        onRefresh={refresh}
        onEndReached={loadMore}
        endReachedThreshold={1}
        topInset={headerHeight}
        bottomInset={BOTTOM_INSET}
        header={
          <>
            <ShopHero
              sellers={sellers}
              pageKey={pageKey}
              onSellerPress={onSellerPress}
              scrollY={reselect.scrollY}
              reflectionSlot={reflectionSlot}
            />
            {isEmpty && feed.loading ? <LogoSpinner size={32} style={styles.spinner} /> : null}
          </>
        }
        footer={
          isEmpty ? (
            <View style={{minHeight: emptySpace}}>
              {feed.error && !feed.loading ? <FeedErrorState onRetry={refreshPosts} /> : null}
            </View>
          ) : undefined
        }
      />
      {overlays}
    </>
  )
}

const useStyles = createStyles(({spacing}) => ({
  spinner: {alignSelf: 'center', marginVertical: spacing.xl},
}))
