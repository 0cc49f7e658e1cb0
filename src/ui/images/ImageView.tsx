import {Image} from 'expo-image'
import type {ImageViewComponent} from './ImageView.types'

export const ImageView: ImageViewComponent = Image
