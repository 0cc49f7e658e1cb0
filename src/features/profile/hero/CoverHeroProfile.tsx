import {memo, useDeferredValue, useState} from 'react'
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
import type {ProfileHeroZoom} from '@/platform/pages/routeParams'
import {createStyles} from '@/platform/theme'
import {
  CoverStatusBar,
  getHeroContentWidth,
  getHeroHeight,
  getHeroNameWidth,
  HERO_BORDER_RADIUS,
  HERO_CARD_INSET,
  HERO_NAME_LEFT,
  stickyProgressAt,
  VerifiedProfileStickyTopBar,
} from '@/ui/cover'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import type {ProfileHeading} from '../header/profileHeading'
import {useProfileHeader} from '../header/useProfileHeader'
import {type ProfileContent, ProfilePages} from '../ProfilePages'
import type {ProfileBar} from '../top-bar/profileBar'
import {HeroRows} from './HeroRows'
import {SharedHeroTransition} from './SharedHeroTransition'
import {useHeldRemoval} from './useHeldRemoval'
import {useHeroRows} from './useHeroRows'
import {useSharedHeroTransition} from './useSharedHeroTransition'
import {VerifiedHeroDecor, VerifiedHeroName} from './VerifiedHeroDecor'
import {VerifiedProfileHero} from './VerifiedProfileHero'

type CoverHeroProfileProps = {
  ownerId: string
  zoom: ProfileHeroZoom
  cover: ImageSource
  /** Null until the profile has loaded: the card knows a name. */
  heading: ProfileHeading | null
  content: ProfileContent
  bar: ProfileBar
}

/** A profile that opens out of a seller's card, and closes into it. */
export function CoverHeroProfile({
  ownerId,
  zoom,
  cover,
  heading,
  content,
  bar,
}: CoverHeroProfileProps) {
  // News waits for a free moment, and so takes no frame from a card in the air.
  return (
    <FlyingProfile
      ownerId={ownerId}
      zoom={zoom}
      cover={useDeferredValue(cover)}
      heading={useDeferredValue(heading)}
      content={useDeferredValue(content)}
      bar={useDeferredValue(bar)}
    />
  )
}

const FlyingProfile = memo(function FlyingProfile({
  ownerId,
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
  const {followRows, ...motion} = useHeroRows(heroRect.height)

  const isLeaving = useHeldRemoval(onLeft => {
    transition.close(() => {
      card.putBack()
      onLeft()
    }, collapse.get())
  })

  const stickyProgress = useDerivedValue(() => stickyProgressAt(collapse.get(), minScrollDistance))
  // The card lands first; the grids take no frame from it.
  const hasGrids = useDeferredValue(transition.settled)
  const [isUnfolded, setUnfolded] = useState<boolean>()
  const name = heading?.profile.name ?? zoom.name
  const rows = heading ? <HeroRows {...heading} onFoldBio={setUnfolded} /> : null
  const decor = {
    id: ownerId,
    name,
    cardName: zoom.name,
    avatar: heading?.profile.avatar ?? null,
    ...motion,
  }

  return (
    <SharedHeroTransition
      transition={transition}
      picture={cover}
      sourceRadius={SELLER_CARD_RADIUS}
      targetRadius={HERO_BORDER_RADIUS}
      targetSize={heroRect}
      sourceDecor={<SellerCardFrame />}
      targetDecor={
        <VerifiedHeroDecor {...decor} hideName>
          {/* These are folded. */}
          {isUnfolded ? null : rows}
        </VerifiedHeroDecor>
      }
      label={{
        source: (
          <SellerCardName
            name={zoom.name}
            maxWidth={zoom.rect.width - 2 * SELLER_CARD_NAME_INSET}
          />
        ),
        cardWidth: zoom.rect.width,
        target: <VerifiedHeroName {...decor} />,
        targetLeft: HERO_NAME_LEFT,
        targetWidth: getHeroNameWidth(getHeroContentWidth(width)),
        targetCenter: motion.nameCenter,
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
                isUnfolded={isUnfolded}
                onLayout={transition.measureTarget}
                onRowsMove={top => heading && followRows(top)}
              >
                {rows}
              </VerifiedProfileHero>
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
                searchButton={bar.searchButton}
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
