import type {SkImage} from '@shopify/react-native-skia'
import type {ImageSource} from '@/data/repositories/records/images'
import type {Size} from '@/platform/geometry'
import {getHexColorFromBlurHash} from '@/platform/pictures/blurHash'
import {CardPlaceholder} from './CardPlaceholder'
import {type CardCanvas, ShareClusterCard} from './ShareClusterCard'
import {useCardTexts} from './useCardTexts'
import {useShareCardImages} from './useShareCardImages'

export type SharedCanvas = {
  /** Of the canvas as it was shown; from `makeNonTextureImage`, as another surface draws it. */
  snapshot: SkImage
  title: string
  /** Without "@". */
  ownerUsername: string
  ownerAvatar: ImageSource | null
  /** Colours the card. */
  blurHash?: string
}

type ShareCanvasCardProps = SharedCanvas & {size: Size; canvasRef: CardCanvas}

export function ShareCanvasCard({
  snapshot,
  title,
  ownerUsername,
  ownerAvatar,
  blurHash,
  ...card
}: ShareCanvasCardProps) {
  const cardImages = useShareCardImages(NO_ELEMENTS, ownerAvatar)
  const texts = useCardTexts(title, ownerUsername)
  // The card could be saved without the owner's face.
  if (!cardImages) return <CardPlaceholder size={card.size} />
  return (
    <ShareClusterCard
      {...card}
      template="branded_fullscreen"
      images={[snapshot]}
      avatarImage={cardImages.avatarImage}
      texts={texts}
      backgroundColor={getHexColorFromBlurHash(blurHash)}
      isActive={false}
    />
  )
}

const NO_ELEMENTS: never[] = []
