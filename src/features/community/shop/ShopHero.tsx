import type {ComponentProps} from 'react'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'
import {FeaturedSellerCarousel} from './carousel/FeaturedSellerCarousel'
import {
  getHeroScrollScale,
  getHeroScrollVisibility,
  HERO_CAROUSEL_BOTTOM_SPACING,
  HERO_CAROUSEL_TOP_SPACING,
} from './carousel/heroLayout'
import type {ReflectionSlot} from './reflection/reflectionSlot'

type ShopHeroProps = Omit<ComponentProps<typeof FeaturedSellerCarousel>, 'reflectionColor'> & {
  /** Of the list that the sellers head. */
  scrollY: SharedValue<number>
  reflectionSlot?: ReflectionSlot
}

/** The sellers fade and shrink as their list scrolls on. */
export function ShopHero({scrollY, reflectionSlot, ...carousel}: ShopHeroProps) {
  const styles = useStyles()
  const hasSellers = carousel.sellers.length > 0

  const style = useAnimatedStyle(() => {
    const visibility = getHeroScrollVisibility(scrollY.get())
    return {opacity: visibility, transform: [{scale: getHeroScrollScale(visibility)}]}
  })
  const shownVisibility = reflectionSlot?.visibility
  useAnimatedReaction(
    () => (hasSellers ? getHeroScrollVisibility(scrollY.get()) : 0),
    visibility => shownVisibility?.set(visibility),
    [hasSellers, shownVisibility],
  )

  if (!hasSellers) return null
  return (
    <Animated.View style={[styles.hero, style]}>
      <FeaturedSellerCarousel {...carousel} reflectionColor={reflectionSlot?.color} />
    </Animated.View>
  )
}

const useStyles = createStyles(() => ({
  hero: {paddingTop: HERO_CAROUSEL_TOP_SPACING, paddingBottom: HERO_CAROUSEL_BOTTOM_SPACING},
}))
