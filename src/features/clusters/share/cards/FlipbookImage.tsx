import {Group, Image, RoundedRect, rect, rrect, type SkImage} from '@shopify/react-native-skia'
import {type SharedValue, useDerivedValue} from 'react-native-reanimated'
import type {Rect} from '@/platform/geometry'
import {getAspectFitRect} from './templates'

const IMAGE_RADIUS = 4
const EMPTY_COLOR = 'rgba(128,128,128,0.2)'

type FlipbookImageProps = {
  images: readonly SkImage[]
  frame: SharedValue<number>
  place: Rect
  /** "cover" fills the place to its edges, "contain" shows whole pictures with round corners. */
  fit: 'cover' | 'contain'
}

/** One picture after the other, without a fade. */
export function FlipbookImage({images, frame, place, fit}: FlipbookImageProps) {
  if (images.length === 0) return <RoundedRect {...place} r={IMAGE_RADIUS} color={EMPTY_COLOR} />

  return images.map((image, index) => (
    <FlipbookLayer
      // Nothing else tells the pictures apart.
      key={index}
      image={image}
      index={index}
      count={images.length}
      frame={frame}
      place={fit === 'cover' ? place : getAspectFitRect(sizeOf(image), place)}
      hasRoundCorners={fit === 'contain'}
    />
  ))
}

type FlipbookLayerProps = {
  image: SkImage
  index: number
  count: number
  frame: SharedValue<number>
  place: Rect
  hasRoundCorners: boolean
}

function FlipbookLayer({image, index, count, frame, place, hasRoundCorners}: FlipbookLayerProps) {
  const opacity = useDerivedValue(() => (frame.get() % count === index ? 1 : 0))
  const picture = <Image image={image} {...place} fit="cover" opacity={opacity} />
  if (!hasRoundCorners) return picture

  const {x, y, width, height} = place
  const shape = rrect(rect(x, y, width, height), IMAGE_RADIUS, IMAGE_RADIUS)
  return <Group clip={shape}>{picture}</Group>
}

export function sizeOf(image: SkImage) {
  return {width: image.width(), height: image.height()}
}
