export {AppImage} from './AppImage'
export {getBlurhashColorStyle} from './blurHashStyle'
export {FADE_IN_NEW} from './fadeInNew'
export {gridThumbnailSource} from './imageAddresses'
export {PicturesHeldContext} from './PicturesHeldContext'
export {prefetch} from './prefetch'
export {
  GRID_PREFETCH_START_INDEX,
  tilePrefetchSource,
  tileThumbCacheKey,
  tileThumbnailPlaceholder,
  uriOfImageSource,
} from './thumbnails'
export {useSteadyPicture} from './useSteadyPicture'
