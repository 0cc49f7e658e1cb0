import type {ImageProps} from 'expo-image'
import type {JSXElementConstructor} from 'react'
import type {KeyedImage} from '@/platform/pictures/imageCache'

export type ImageViewComponent = JSXElementConstructor<
  Omit<ImageProps, 'source'> & {source: KeyedImage | number | undefined}
>
