import type {TextKey} from '@/i18n/texts'
import type {ImageSource} from './images'

export type IntroScatteredImage = {id: string; image: ImageSource}

export type IntroCollection = {id: string; image: ImageSource; title: string; elementCount: number}

/** A highlighted run is drawn as a pill. */
export type IntroCaptionRun = {textKey: TextKey; pill?: boolean}

export type IntroSlide = {
  id: string
  image: ImageSource
  aspectRatio: number
  caption: IntroCaptionRun[]
}

export type IntroContent = {
  flashCut: ImageSource
  scatteredImages: IntroScatteredImage[]
  stackImages: ImageSource[]
  collections: IntroCollection[]
  slides: IntroSlide[]
}
