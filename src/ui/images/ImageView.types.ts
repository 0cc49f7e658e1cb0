import type {Image, ImageProps} from 'expo-image'
import type {JSXElementConstructor, Ref} from 'react'
import type {KeyedImage} from '@/platform/pictures/imageCache'

export type ImageViewComponent = JSXElementConstructor<
  Omit<ImageProps, 'source'> & {source: KeyedImage | number | undefined; ref?: Ref<Image>}
>
