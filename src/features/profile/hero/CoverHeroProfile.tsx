import {memo, useDeferredValue} from 'react'
import {useWindowDimensions, View} from 'react-native'
import Animated, {useDerivedValue} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ImageSource} from '@/data/repositories/records/images'
import {
  SELLER_CARD_NAME_INSET,
  SELLER_CARD_RADIUS,
  SellerCardFrame,
  SellerCardName,
  useLiftedSellerCard,
} from '@/features/community'
import type {ProfileHeroZoom} from '@/platform/routeParams'
import {createStyles} from '@/platform/theme'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {stickyProgressAt} from '../header/collapse'
import type {ProfileHeading} from '../header/profileHeading'
import {useProfileHeader} from '../header/useProfileHeader'
import {type ProfileContent, ProfilePages} from '../ProfilePages'
import type {ProfileBar} from '../top-bar/profileBar'
import {CoverStatusBar} from './CoverStatusBar'
import {
  getHeroContentWidth,
  getHeroHeight,
  getHeroNameWidth,
  HERO_BORDER_RADIUS,
  HERO_CARD_INSET,
  HERO_NAME_LEFT,
} from './heroLayout'
import {HeroRows} from './HeroRows'
import {SharedHeroTransition} from './SharedHeroTransition'
import {useHeldRemoval} from './useHeldRemoval'
import {useHeroNameCenter} from './useHeroNameCenter'
import {useSharedHeroTransition} from './useSharedHeroTransition'
import {VerifiedHeroDecor, VerifiedHeroName} from './VerifiedHeroDecor'
import {VerifiedProfileHero} from './VerifiedProfileHero'
import {VerifiedProfileStickyTopBar} from './VerifiedProfileStickyTopBar'

type CoverHeroProfileProps = {
  zoom: ProfileHeroZoom
  cover: ImageSource
  /** Null until the profile has loaded: the card knows a name. */
  heading: ProfileHeading | null
  content: ProfileContent
  bar: ProfileBar
}

/** A profile that opens out of a seller's card, and closes into it. */
export function CoverHeroProfile({zoom, cover, heading, content, bar}: CoverHeroProfileProps) {
  // News waits for a free moment, and so takes no frame from a card in the air.
  return (
    <FlyingProfile
      zoom={zoom}
      cover={useDeferredValue(cover)}
      heading={useDeferredValue(heading)}
      content={useDeferredValue(content)}
      bar={useDeferredValue(bar)}
    />
  )
}

const FlyingProfile = memo(function FlyingProfile({
  zoom,
  cover,
  heading,
  content,
  bar,
}: CoverHeroProfileProps) {
  const styles = useStyles()
  const {width, height} = useWindowDimensions()
  const barHeight = useSafeAreaInsets().top + HEADER_CONTENT_HEIGHT
  const header = useProfileHeader({top: 0, barHeight})
  const {collapse, minScrollDistance} = header

  const heroRect = {
    x: HERO_CARD_INSET,
    y: HERO_CARD_INSET,
    width: width - 2 * HERO_CARD_INSET,
    height: getHeroHeight(height),
  }
  const card = useLiftedSellerCard(zoom.key)
  const transition = useSharedHeroTransition({
    sourceRect: zoom.rect,
    targetRect: heroRect,
    onStart: card.lift,
  })
  const {nameCenter, measureRows} = useHeroNameCenter(() => transition.ready('label'))

  const isLeaving = useHeldRemoval(onLeft => {
    const shownRect = {...heroRect, y: heroRect.y - collapse.get()}
    transition.close(() => {
      card.putBack()
      onLeft()
    }, shownRect)
  })

  const stickyProgress = useDerivedValue(() => stickyProgressAt(collapse.get(), minScrollDistance))
  // The card lands first; the grids take no frame from it.
  const hasGrids = useDeferredValue(transition.settled)
  const contentWidth = getHeroContentWidth(width)
  const name = heading?.profile.name ?? zoom.name
  const decor = {
    id: bar.profile?.id ?? '',
    name,
    avatar: heading?.profile.avatar ?? null,
    nameCenter,
    children: heading ? <HeroRows {...heading} /> : null,
  }

  return (
    <SharedHeroTransition
      transition={transition}
      picture={cover}
      sourceRadius={SELLER_CARD_RADIUS}
      targetRadius={HERO_BORDER_RADIUS}
      targetSize={heroRect}
      sourceDecor={<SellerCardFrame />}
      targetDecor={<VerifiedHeroDecor {...decor} contentWidth={contentWidth} hideName />}
      label={{
        source: (
          <SellerCardName
            name={zoom.name}
            maxWidth={zoom.rect.width - 2 * SELLER_CARD_NAME_INSET}
          />
        ),
        cardWidth: zoom.rect.width,
        target: <VerifiedHeroName name={name} />,
        targetLeft: HERO_NAME_LEFT,
        targetWidth: getHeroNameWidth(contentWidth),
        targetCenterFromBottom: nameCenter,
      }}
    >
      <View style={styles.page}>
        <ProfilePages
          {...content}
          header={header}
          hasGrids={hasGrids}
          info={
            <Animated.View pointerEvents="box-none" style={transition.targetStyle}>
              <VerifiedProfileHero
                {...decor}
                cover={cover}
                onRowsLayout={event => heading && measureRows(event)}
              />
            </Animated.View>
          }
          bar={
            <Animated.View
              pointerEvents="box-none"
              style={[styles.bar, {height: barHeight}, transition.chromeStyle]}
            >
              <VerifiedProfileStickyTopBar
                progress={stickyProgress}
                title={heading?.profile.name ?? ''}
                leftKind={bar.isMyProfile && !bar.hasWayBack ? 'share' : 'back'}
                onBackPress={bar.hasWayBack ? bar.onBackPress : bar.onSharePress}
                showSearch={heading !== null && !bar.isLocked}
                onSearchPress={bar.onSearchPress}
                showMenu={heading !== null}
                menuKind={bar.isMyProfile ? 'settings' : 'more'}
                onMenuPress={bar.onMenuPress}
              />
            </Animated.View>
          }
        />
      </View>
      {transition.settled && !isLeaving ? <CoverStatusBar progress={stickyProgress} /> : null}
    </SharedHeroTransition>
  )
})

const useStyles = createStyles(({colors}) => ({
  page: {flex: 1, backgroundColor: colors.background},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 30},
}))
