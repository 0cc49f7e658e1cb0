import type {Image, ImageProps} from 'expo-image'
import {type Ref, use, useMemo} from 'react'
import {canonicalMediaUrl, mediaUrl, reportMediaError} from '@/data/client/endpoints/mediaEndpoints'
import {cachedSource, type KeyedImage} from '@/platform/pictures/imageCache'
import {bringAgain, useIsArriving} from '@/platform/pictures/pictureArrivals'
import {ImageView} from './ImageView'
import {PicturesHeldContext} from './PicturesHeldContext'

export type AppImageProps = Omit<ImageProps, 'source'> & {
  /** An address, or the number of a picture that ships with the app. */
  source: string | number | KeyedImage | null | undefined
  /** Wins over the key that the source has by itself. */
  cacheKey?: string
  ref?: Ref<Image>
}

/** Shows a picture from wherever the media service can be reached now. */
export function AppImage({
  source,
  cacheKey,
  contentFit = 'fill',
  autoplay = false,
  transition,
  onError,
  ...imageProps
}: AppImageProps) {
  const isHeld = use(PicturesHeldContext)
  const {image, name} = useCurrentSource(source, cacheKey)

  return (
    <ImageView
      source={isHeld ? image : undefined}
      {...imageProps}
      recyclingKey={typeof image === 'number' ? `${image}` : image?.uri}
      contentFit={contentFit}
      autoplay={autoplay}
      transition={imageProps.placeholder ? 0 : transition}
      onError={event => {
        reportMediaError()
        void bringAgain(name)
        onError?.(event)
      }}
    />
  )
}

/** The cache keeps a picture under its first address, whichever origin served it. */
function useCurrentSource(source: AppImageProps['source'], cacheKey?: string) {
  const image = typeof source === 'string' ? {uri: source} : source
  const isAddress = typeof image === 'object' && Boolean(image?.uri)
  const {uri: address, cacheKey: ownKey} = isAddress ? (image as KeyedImage) : {uri: ''}

  const uri = mediaUrl(address)
  const firstUri = canonicalMediaUrl(address)
  const key = cacheKey ?? ownKey ?? (firstUri === uri ? undefined : firstUri)
  const name = typeof image === 'number' ? `${image}` : (key ?? uri)
  const isArriving = useIsArriving(name)
  // Once per picture: a prefetch that ends later must not load it again.
  const addressed = useMemo(
    () => (isArriving ? undefined : cachedSource({uri, cacheKey: key})),
    [isArriving, uri, key],
  )

  const shipped = typeof image === 'number' && !isArriving ? image : undefined
  return {image: isAddress ? addressed : shipped, name}
}
