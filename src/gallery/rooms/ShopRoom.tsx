import {useState} from 'react'
import {useWindowDimensions, View} from 'react-native'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {mocks} from '@/data/mock/pictures'
import {FeaturedSellerCarousel} from '@/features/community/shop/carousel/FeaturedSellerCarousel'
import {
  FEATURED_CARD_MAX_WIDTH,
  FeaturedCollectionCard,
} from '@/features/community/shop/FeaturedCollectionCard'
import {getPagerBlend, mixHex} from '@/features/community/shop/reflection/reflectionColors'
import {
  createReflectionSlot,
  getSlotColor,
  REFLECTION_DISSOLVE_DURATION_MS,
  REFLECTION_TOP_ALPHA,
} from '@/features/community/shop/reflection/reflectionSlot'
import {Pager} from '@/ui/pager'
import {Shelf, Stage} from '../Shelf'

const doNothing = () => {}
const COLORS = ['#8a2f1d', '#3c5a2e', '#264a73', '#c9a227']
const PAGES = [0, 4].map(first =>
  COLORS.map((accentColor, index) => ({
    id: `seller-${first + index}`,
    name: `Seller ${first + index + 1}`,
    cover: mocks[first + index] ?? mocks[0],
    accentColor: first === 0 ? accentColor : COLORS[3 - index],
  })),
)
const COLLECTION = {
  id: 'collection',
  title: 'Lit by Lamps Only',
  username: 'noor.haddad',
  hasVerifiedProfile: true,
  elementCount: 24,
  images: mocks.slice(0, 3),
}

/** Sellers whose colours shine on what lies above them, and a featured collection. */
export function ShopRoom() {
  const {width} = useWindowDimensions()
  const [slots] = useState(() => PAGES.map(() => createReflectionSlot()))
  const offset = useSharedValue(0)

  /** From grey, each time that a page has come. */
  function dissolve(page: number) {
    slots[page]?.dissolveFrom.set('#808080')
    slots[page]?.dissolveProgress.set(0)
    slots[page]?.dissolveProgress.set(withTiming(1, {duration: REFLECTION_DISSOLVE_DURATION_MS}))
  }

  const shine = useAnimatedStyle(() => {
    const {lower, upper, t} = getPagerBlend(offset.get(), width, slots.length)
    const colors = slots.map(slot => getSlotColor(slot))
    return {
      opacity: REFLECTION_TOP_ALPHA * (slots[lower]?.visibility.get() ?? 0),
      backgroundColor: mixHex(colors[lower] ?? '', colors[upper] ?? '', t),
    }
  })

  return (
    <>
      <Shelf label="sellers on two pages">
        <Stage height={240}>
          <Animated.View style={[{height: 60}, shine]} />
          <Pager offset={offset} onPageSelected={dissolve}>
            {PAGES.map((sellers, page) => (
              <View key={page}>
                <FeaturedSellerCarousel
                  sellers={sellers}
                  pageKey={`page-${page}`}
                  reflectionColor={slots[page]?.color}
                  onSellerPress={doNothing}
                />
              </View>
            ))}
          </Pager>
        </Stage>
      </Shelf>
      <Shelf label="featured collection">
        <FeaturedCollectionCard
          collection={COLLECTION}
          cardWidth={FEATURED_CARD_MAX_WIDTH}
          onPress={doNothing}
        />
      </Shelf>
    </>
  )
}
