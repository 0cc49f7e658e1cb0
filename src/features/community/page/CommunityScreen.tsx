import {useLayoutEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ChannelSort} from '@/data/operations/posts'
import type {ScreenProps} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {CoverStatusBar, VerifiedProfileStickyTopBar} from '@/ui/cover'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {communityKey} from '../communityKey'
import {FeedPostList} from '../posts/FeedPostList'
import {CommunityBelowHero} from './CommunityBelowHero'
import {CommunityHero} from './CommunityHero'
import {CommunityHeroSkeleton} from './HeroCard'
import {OwnerMenu} from './OwnerMenu'
import {useCommunity} from './useCommunity'
import {useCommunityMembership} from './useCommunityMembership'
import {useHeroBar} from './useHeroBar'

/** One community: what it is, and what people show there. */
export function CommunityScreen({navigation, route}: ScreenProps<'CommunityDetail'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {communityId, name} = route.params
  const barHeight = useSafeAreaInsets().top + HEADER_CONTENT_HEIGHT
  const {community, isLoading, hasFailed, replace, reload, retry} = useCommunity(communityId)
  const {isPending, toggle} = useCommunityMembership(replace)
  const [sort, setSort] = useState<ChannelSort>('RECOMMENDED')
  const [isMenuOpen, setMenuOpen] = useState(false)
  const {progress, followScroll, heroPresence, setHeroHeight} = useHeroBar(barHeight)
  useHideDynamicBar()

  const openPage = useOpenPage()
  const key = communityKey(communityId)

  return (
    <View style={styles.page}>
      {/* Before the list that it floats over, since it is read first. */}
      <VerifiedProfileStickyTopBar
        progress={progress}
        title={community?.name ?? name}
        showSearch={false}
        showMenu={community?.viewerIsOwner ?? false}
        onBackPress={navigation.goBack}
        onMenuPress={() => setMenuOpen(true)}
      />
      {isLoading ? (
        <>
          <HeroPresence value={heroPresence} />
          <CommunityHeroSkeleton />
        </>
      ) : null}
      {isLoading || community ? null : (
        <View style={[styles.absence, {marginTop: barHeight + 40}]}>
          <Text style={styles.notFound}>{t('community.notFound')}</Text>
          {hasFailed ? (
            <Button fitContent size="regular" text={t('common.retry')} onPress={retry} />
          ) : null}
        </View>
      )}
      {community ? (
        <FeedPostList
          source={{kind: 'channel', channel: key, sort}}
          contextKey={key}
          pagerActive
          scrollHandler={followScroll}
          hideCommunity
          onRefresh={reload}
          emptyText={t('community.empty')}
          header={
            <>
              <HeroPresence value={heroPresence} />
              <CommunityHero
                community={community}
                isPending={isPending}
                onAction={() => (community.viewerIsOwner ? setMenuOpen(true) : toggle(community))}
                onOwnerPress={userId => openPage(Routes.PROFILE, {userId})}
                onHeight={setHeroHeight}
              />
              <CommunityBelowHero rules={community.rules} sort={sort} onSort={setSort} />
            </>
          }
        />
      ) : null}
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
  absence: {gap: spacing.md, paddingHorizontal: spacing.xl},
  notFound: {...typography.regular, textAlign: 'center', color: colors.tertiary},
}))
