import type {SkImage} from '@shopify/react-native-skia'
import type {SharedValue} from 'react-native-reanimated'
import type {Size} from '@/platform/geometry'
import {BrandedOverlays, type Branding, FoundOn, OwnerStack} from './BrandedOverlays'
import {FlipbookImage} from './FlipbookImage'
import {PILL} from './pills'
import {SeededLayers} from './SeededLayers'
import {type ClusterShareTemplate, getCenteredTemplateRects} from './templates'

export type CardContent = Branding & {
  template: ClusterShareTemplate
  images: readonly SkImage[]
}

type CardDrawingProps = CardContent & {card: Size; frame: SharedValue<number>}

/** All that the saved picture shows, but for the colour behind it. */
export function CardDrawing({template, images, frame, card, ...branding}: CardDrawingProps) {
  const wholeCard = {x: 0, y: 0, ...card}

  switch (template) {
    case 'branded_fullscreen':
      return (
        <>
          <FlipbookImage images={images} frame={frame} place={wholeCard} fit="cover" />
          <BrandedOverlays {...branding} card={card} />
        </>
      )
    case 'branded_seeded':
      return (
        <>
          <SeededLayers images={images} frame={frame} card={card} />
          <BrandedOverlays {...branding} card={card} />
        </>
      )
    case 'branded_centered': {
      const {foundOnY, image, ownerY} = getCenteredTemplateRects(card, PILL.height)
      return (
        <>
          <FoundOn texts={branding.texts} centerX={card.width / 2} y={foundOnY} />
          <FlipbookImage images={images} frame={frame} place={image} fit="contain" />
          <OwnerStack {...branding} card={card} y={ownerY} />
        </>
      )
    }
    case 'unbranded_fullscreen':
      return <FlipbookImage images={images} frame={frame} place={wholeCard} fit="cover" />
  }
}
