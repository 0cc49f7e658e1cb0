import {useMemo, useRef} from 'react'
import {StyleSheet, useWindowDimensions, View, type ViewInstance} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated'
import type {HeroSeller} from '@/data/repositories/records/shop'
import type {ProfileHeroZoom} from '@/platform/pages/routeParams'
import {getHeroReflectionColor, REFLECTION_FALLBACK} from '../reflection/reflectionColors'
import {cardCount, fromMiddle} from './endlessRow'
import {FeaturedSellerCard} from './FeaturedSellerCard'
import {getHeroLayout, HERO_CARD_HEIGHT} from './heroLayout'
import {PageDots} from './PageDots'
import {sellerCardKey} from './sellerCards'
import {useEndlessRow} from './useEndlessRow'

type FeaturedSellerCarouselProps = {
  sellers: readonly HeroSeller[]
  /** Of the page, which makes the keys of its cards its own. */
  pageKey: string
  onSellerPress: (seller: HeroSeller, cardKey: string, rect: ProfileHeroZoom['rect']) => void
  /** Is kept at the colour in which the sellers in view shine. */
  reflectionColor?: SharedValue<string>
}

/** Sellers side by side, in a circle: after the last comes the first. */
export function FeaturedSellerCarousel({
  sellers,
  pageKey,
  onSellerPress,
  reflectionColor,
}: FeaturedSellerCarouselProps) {
  const {width: windowWidth} = useWindowDimensions()
  const {cardWidth, stride} = getHeroLayout(windowWidth)
  const isEndless = sellers.length > 1
  const count = cardCount(sellers.length, windowWidth, stride)
  const {place, lastRest, gesture, turn} = useEndlessRow({stride, isEnabled: isEndless})
  const row = useRef<ViewInstance>(null)

  const accentColors = useMemo(
    () => sellers.map(({accentColor}) => accentColor ?? REFLECTION_FALLBACK),
    [sellers],
  )
  useAnimatedReaction(
    () => reflectionColor && getHeroReflectionColor(place.get(), accentColors),
    color => {
      if (color) reflectionColor?.set(color)
    },
    [reflectionColor, accentColors],
  )

  function press(seller: HeroSeller, index: number) {
    const offset = fromMiddle(index, place.get(), count) * stride
    // The card itself still gives way under the finger, so it has not yet the size to fly from.
    row.current?.measureInWindow((x, y, width) =>
      onSellerPress(seller, sellerCardKey(pageKey, seller.id, index), {
        x: x + (width - cardWidth) / 2 + offset,
        y,
        width: cardWidth,
        height: HERO_CARD_HEIGHT,
      }),
    )
  }

  return (
    <View>
      <GestureDetector gesture={gesture}>
        <View ref={row} style={styles.row}>
          {Array.from({length: count}, (_, index) => {
            const seller = sellers[index % sellers.length] as HeroSeller
            const cardKey = sellerCardKey(pageKey, seller.id, index)
            return (
              <FeaturedSellerCard
                key={cardKey}
                seller={seller}
                cardKey={cardKey}
                index={index}
                count={count}
                width={cardWidth}
                stride={stride}
                place={place}
                isInMiddle={fromMiddle(index, lastRest, count) === 0}
                onPress={() => press(seller, index)}
              />
            )
          })}
        </View>
      </GestureDetector>
      {isEndless && <PageDots sellers={sellers} place={place} lastRest={lastRest} onTurn={turn} />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {height: HERO_CARD_HEIGHT, alignItems: 'center', overflow: 'hidden'},
})
