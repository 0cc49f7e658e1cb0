import {memo, type ReactNode, useDeferredValue} from 'react'
import {useWindowDimensions, View} from 'react-native'
import Animated, {useAnimatedStyle} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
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
import {useProfileHeader} from '../header/useProfileHeader'
import {type ProfileContent, ProfilePages} from '../ProfilePages'
import {
  getHeroContentWidth,
  getHeroHeight,
  getHeroNameWidth,
  HERO_BORDER_RADIUS,
  HERO_CARD_INSET,
  HERO_NAME_LEFT,
} from './heroLayout'
import {SharedHeroTransition} from './SharedHeroTransition'
import {useHeldRemoval} from './useHeldRemoval'
import {useHeroNameCenter} from './useHeroNameCenter'
import {useSharedHeroTransition} from './useSharedHeroTransition'
import {type HeroProfile, VerifiedHeroDecor, VerifiedHeroName} from './VerifiedHeroDecor'
import {VerifiedProfileHero} from './VerifiedProfileHero'

type CoverHeroProfileProps = {
  zoom: ProfileHeroZoom
  /** Until the profile has loaded, what the card knows of it. */
  hero: HeroProfile
  content: ProfileContent
  /** The hero's rows below the name. */
  rows: ReactNode
  /** The buttons over the cover. */
  bar: ReactNode
}

/** A profile that opens out of a seller's card, and closes into it. */
export const CoverHeroProfile = memo(function CoverHeroProfile({
  zoom,
  hero,
  content,
  rows,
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

  useHeldRemoval(onLeft => {
    const shownRect = {...heroRect, y: heroRect.y - collapse.get()}
    transition.close(() => {
      card.putBack()
      onLeft()
    }, shownRect)
  })

  const barStyle = useAnimatedStyle(() => ({
    opacity: stickyProgressAt(collapse.get(), minScrollDistance),
  }))
  // The card lands first; the grids take no frame from it.
  const hasGrids = useDeferredValue(transition.settled)
  const decor = {profile: hero, nameCenter, children: rows}
  const contentWidth = getHeroContentWidth(width)

  return (
    <SharedHeroTransition
      transition={transition}
      picture={zoom.cover}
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
        target: <VerifiedHeroName name={hero.name} />,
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
              <VerifiedProfileHero {...decor} cover={zoom.cover} onRowsLayout={measureRows} />
            </Animated.View>
          }
        />
        <Animated.View
          pointerEvents="box-none"
          style={[styles.bar, {height: barHeight}, transition.chromeStyle]}
        >
          <Animated.View style={[styles.barBack, barStyle]} />
          {bar}
        </Animated.View>
      </View>
    </SharedHeroTransition>
  )
})

const useStyles = createStyles(({colors, spacing}) => ({
  page: {flex: 1, backgroundColor: colors.background},
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'flex-end',
    paddingHorizontal: spacing.md,
  },
  barBack: {
    position: 'absolute',
    inset: 0,
    backgroundColor: colors.background,
    pointerEvents: 'none',
  },
}))
