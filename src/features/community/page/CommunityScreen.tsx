import {useCallback, useLayoutEffect, useMemo, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, useWindowDimensions, View} from 'react-native'
import {
  type SharedValue,
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ChannelSort} from '@/data/operations/posts'
import {
  CoverStatusBar,
  getHeroHeight,
  HERO_CARD_INSET,
  VerifiedProfileStickyTopBar,
} from '@/features/profile'
import {elementViewerRouteParams, type ViewerOpening} from '@/features/viewer'
import type {ScreenProps} from '@/platform/navigation'
import {Routes} from '@/platform/routes'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {useOpenPage} from '@/platform/useOpenPage'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {communityKey} from '../communityKey'
import {FeedPostList} from '../posts/FeedPostList'
import {CommunityBelowHero} from './CommunityBelowHero'
import {CommunityHero, CommunityHeroSkeleton} from './CommunityHero'
import {OwnerMenu} from './OwnerMenu'
import {stickyProgressAt} from './stickyProgress'
import {useCommunity} from './useCommunity'
import {useCommunityMembership} from './useCommunityMembership'

/** One community: what it is, and what people show there. */
export function CommunityScreen({navigation, route}: ScreenProps<'CommunityDetail'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {communityId, name} = route.params
  const {height} = useWindowDimensions()
  const barHeight = useSafeAreaInsets().top + HEADER_CONTENT_HEIGHT
  const {community, loading, replace, reload} = useCommunity(communityId)
  const {isPending, toggle} = useCommunityMembership(replace)
  const [sort, setSort] = useState<ChannelSort>('RECOMMENDED')
  const [isMenuOpen, setMenuOpen] = useState(false)
  useHideDynamicBar()

  const [heroHeight, setHeroHeight] = useState(() => getHeroHeight(height))
  const heroPresence = useSharedValue(1)
  const scrollY = useSharedValue(0)
  const followScroll = useAnimatedScrollHandler(event => scrollY.set(event.contentOffset.y))
  const progress = useDerivedValue(() =>
    heroPresence.get() === 0
      ? 1
      : stickyProgressAt(scrollY.get(), HERO_CARD_INSET + heroHeight, barHeight),
  )

  const openPage = useOpenPage()
  const openViewer = useCallback(
    (opening: ViewerOpening) => openPage(Routes.ELEMENTS_VIEWER, elementViewerRouteParams(opening)),
    [openPage],
  )
  const openProfile = useCallback(
    (userId: string) => openPage(Routes.PROFILE, {userId}),
    [openPage],
  )
  const key = communityKey(communityId)
  const source = useMemo(() => ({kind: 'channel', channel: key, sort}) as const, [key, sort])

  return (
    <View style={styles.page}>
      {loading ? (
        <>
          <HeroPresence value={heroPresence} />
          <CommunityHeroSkeleton />
        </>
      ) : null}
      {loading || community ? null : (
        <Text style={[styles.notFound, {marginTop: barHeight + 40}]}>
          {t('community.notFound')}
        </Text>
      )}
      {community ? (
        <FeedPostList
          source={source}
          contextKey={key}
          pagerActive
          scrollHandler={followScroll}
          onOpenViewer={openViewer}
          onOpenProfile={openProfile}
          hideCommunity
          contentKey={community.postCount}
          onRemoved={reload}
          emptyText={t('community.empty')}
          header={
            <>
              <HeroPresence value={heroPresence} />
              <CommunityHero
                community={community}
                isPending={isPending}
                onAction={() => (community.viewerIsOwner ? setMenuOpen(true) : toggle(community))}
                onOwnerPress={openProfile}
                onHeight={setHeroHeight}
              />
              <CommunityBelowHero rules={community.rules} sort={sort} onSort={setSort} />
            </>
          }
        />
      ) : null}
      <VerifiedProfileStickyTopBar
        progress={progress}
        title={community?.name ?? name}
        showSearch={false}
        showMenu={community?.viewerIsOwner ?? false}
        onBackPress={navigation.goBack}
        onMenuPress={() => setMenuOpen(true)}
      />
      <CoverStatusBar progress={progress} />
      <OwnerMenu
        communityId={communityId}
        visible={isMenuOpen}
        onClose={() => setMenuOpen(false)}
      />
    </View>
  )
}

/** Tells whether a hero is there, which the list leaves out when it has failed. */
function HeroPresence({value}: {value: SharedValue<number>}) {
  useLayoutEffect(() => {
    value.set(1)
    return () => value.set(0)
  }, [value])
  return null
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  page: {flex: 1, backgroundColor: colors.background},
  notFound: {
    ...typography.regular,
    paddingHorizontal: spacing.xl,
    textAlign: 'center',
    color: colors.tertiary,
  },
}))
