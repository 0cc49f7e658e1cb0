import {BlurMask, Group, Image, Rect, type SkImage} from '@shopify/react-native-skia'
import {useMemo} from 'react'
import {type SharedValue, useDerivedValue} from 'react-native-reanimated'
import type {Size} from '@/platform/geometry'
import {sizeOf} from './FlipbookImage'
import {
  generateClusterShareLayouts,
  getSeededCardRect,
  getSeededSlotCount,
  isSeededSlotVisible,
  type SeededCardLayout,
} from './seededStack'

type SeededLayersProps = {
  images: readonly SkImage[]
  frame: SharedValue<number>
  card: Size
}

/** Pictures that fall onto each other. */
export function SeededLayers({images, frame, card}: SeededLayersProps) {
  const slotCount = getSeededSlotCount(images.length)
  const layouts = useMemo(() => generateClusterShareLayouts(slotCount), [slotCount])

  return layouts.map((layout, slot) => {
    const image = images[slot % images.length]
    return image ? (
      <SeededLayer
        key={slot}
        slot={slot}
        slotCount={slotCount}
        image={image}
        layout={layout}
        frame={frame}
        card={card}
      />
    ) : null
  })
}

type SeededLayerProps = {
  slot: number
  slotCount: number
  image: SkImage
  layout: SeededCardLayout
  frame: SharedValue<number>
  card: Size
}

function SeededLayer({slot, slotCount, image, layout, frame, card}: SeededLayerProps) {
  const {rect, shadowDy, shadowBlur} = getSeededCardRect(layout, sizeOf(image), card)
  const opacity = useDerivedValue(() => (isSeededSlotVisible(frame.get(), slotCount, slot) ? 1 : 0))

  return (
    <Group opacity={opacity}>
      {/* A blurred rectangle costs nothing while it is hidden, unlike a shadow filter. */}
      <Rect {...rect} y={rect.y + shadowDy} color="rgba(0,0,0,0.3)">
        <BlurMask blur={shadowBlur} style="normal" />
      </Rect>
      <Image image={image} {...rect} fit="cover" />
    </Group>
  )
}
